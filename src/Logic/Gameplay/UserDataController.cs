using System.Globalization;
using Logic.Persistence;

namespace Logic.Gameplay;

public sealed class UserDataController : BaseController
{
    public UserDataController(UserDataModel userData) { }

    public UserDataModel GetUserDataModel() => throw new NotImplementedException();
    public double GetActivityCount() => throw new NotImplementedException();
    public string GetUniqueId() => throw new NotImplementedException();
    public string GetPasswordHash() => throw new NotImplementedException();
    public void UpdatePrevLoginTime() => throw new NotImplementedException();
    public CultureInfo GetPlayerCultureInfo() => throw new NotImplementedException();
    public string GetLanguage() => throw new NotImplementedException();
    public void RefreshLanguage() => throw new NotImplementedException();
    public void ReportScores() => throw new NotImplementedException();
    public void SetSaveOrigin() => throw new NotImplementedException();
}

/*
 * Lists, loads, stores and deletes cloud saves over HTTP. Creating and updating share UploadAsync,
 * which posts a multipart form built by GetFormData and reads the stored save from the answer; the
 * other calls send plain requests.
 */
using System.Globalization;

namespace TallowmereSdk;

/// <summary>The player's saves on the maker's server.</summary>
public class TallowmereCloudSavesService
{
    private readonly string _url;

    internal TallowmereCloudSavesService(TallowmereConfig config) => _url = config.GetServiceUrl("/cloud-saves");

    public Task<CloudSave?> CreateAsync(CloudSaveInfo info) => UploadAsync(_url, info, null);

    /// <summary>
    /// The form still travels as a POST; "PUT" goes along as a form field that names the method
    /// meant.
    /// </summary>
    public Task<CloudSave?> UpdateAsync(int id, CloudSaveInfo info) => UploadAsync($"{_url}/{id}", info, "PUT");

    /// <summary>Makes a new cloud save when there is none with this id, or when it belongs to somebody else.</summary>
    public async Task<CloudSave?> UpdateOrCreateAsync(int? id, CloudSaveInfo info)
    {
        // Null, 0 and negative ids all go straight to creation, without asking the server.
        if (id is not > 0)
            return await CreateAsync(info);
        try
        {
            // Awaited here rather than returned as a task, or the catch below would miss the
            // failure. Failures other than forbidden or 404 reach the caller, so that a passing
            // network fault doesn't make a second save.
            return await UpdateAsync(id.Value, info);
        }
        catch (TallowmereNetworkException failure) when (failure is TallowmereForbiddenException || failure.Status == 404)
        {
            return await CreateAsync(info);
        }
    }

    public async Task<IReadOnlyList<CloudSave>> GetAllAsync()
    {
        var response = await TallowmereHttpClient.SendJsonAsync("GET", _url);
        return response.GetResult<ResourceCollection<CloudSave>>().Data;
    }

    public async Task<CloudSave?> GetAsync(int id)
    {
        var response = await TallowmereHttpClient.SendJsonAsync("GET", $"{_url}/{id}");
        return response.GetResult<Resource<CloudSave>>().Data;
    }

    public Task DeleteAsync(int id) => TallowmereHttpClient.SendJsonAsync("DELETE", $"{_url}/{id}");

    public async Task<byte[]> DownloadAsync(int id)
    {
        var response = await TallowmereHttpClient.SendJsonAsync("GET", $"{_url}/{id}/file");
        // The answer is the file itself, not JSON, so its bytes are returned unparsed.
        return response.GetRawResult();
    }

    private static async Task<CloudSave?> UploadAsync(string url, CloudSaveInfo info, string? method)
    {
        var response = await TallowmereHttpClient.PostMultipartAsync(url, GetFormData(info, method));
        return response.GetResult<Resource<CloudSave>>().Data;
    }

    private static List<FormSection> GetFormData(CloudSaveInfo info, string? method)
    {
        // Play time is sent in whole seconds, rounded down: 90.9 seconds becomes "90". The
        // invariant culture keeps the text the same on each player's machine.
        List<FormSection> form =
        [
            new("file", info.File, string.IsNullOrEmpty(info.FileName) ? "save.dat" : info.FileName),
            new("play_time", Math.Floor(info.PlayTime.TotalSeconds).ToString(CultureInfo.InvariantCulture)),
        ];
        // Left out when unknown. The "O" format keeps the offset from UTC, so the moment stays
        // exact.
        if (info.StartedPlayingAt is { } start)
            form.Add(new("started_playing_at", start.ToString("O", CultureInfo.InvariantCulture)));
        // A form field holds only text, so the whole map goes into one field as JSON.
        form.Add(new("metadata", Json.Write(info.Metadata)));
        if (method != null)
            form.Add(new("_method", method));
        return form;
    }
}

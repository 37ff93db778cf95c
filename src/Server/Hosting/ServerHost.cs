using System.Text.Encodings.Web;
using System.Text.Json;
using Logic.Machine;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.HttpOverrides;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Microsoft.Extensions.Logging;
using Server.Accounts;
using Server.Data;

namespace Server.Hosting;

/// <summary>
/// A running server, with everything that a test turns: the clock, faults, and the commands that make coupons and the
/// like. Dispose it to stop it; a new one over the same folder goes on where it ended.
/// </summary>
public sealed class ServerHost : IAsyncDisposable
{
    // Only addresses that take whole saves allow more.
    private const int LargestRequest = 64 * 1024;

    // A game that asks for an offer tells all of its purchases in the address.
    private const int LongestRequestLine = 64 * 1024;

    private readonly WebApplication _application;
    private readonly Database _database;

    private ServerHost(ServerOptions options)
    {
        Outbox = new Outbox(options.DataFolder, Clock);
        _database = new Database(Path.Combine(options.DataFolder, "server.db"));
        _application = Build(options);
    }

    public ServerClock Clock { get; } = new();
    public Faults Faults { get; } = new();
    public Outbox Outbox { get; }

    /// <summary>Like "http://127.0.0.1:8787".</summary>
    public string Address { get; private set; } = "";

    public static async Task<ServerHost> StartAsync(ServerOptions options)
    {
        OwnFiles.CreateFolder(options.DataFolder);
        var host = new ServerHost(options);
        try
        {
            await host._application.StartAsync();
        }
        catch (Exception error)
        {
            throw new IOException($"The server cannot listen at {options.Address}: {error.GetBaseException().Message.TrimEnd('.')}. An address is one of this machine's own, and looks like http://127.0.0.1:8787.", error);
        }
        host.Address = host._application.Urls.First();
        host.Outbox.Address = options.PublicAddress.Length > 0 ? options.PublicAddress.TrimEnd('/') : host.Address;
        return host;
    }

    /// <summary>The same commands as on the command line: <c>server.Run("coupon", "WELCOME", "rubies=250")</c>.</summary>
    public string Run(params string[] command) => new Commands(_database, Clock).Run(command);

    public Task WaitForEndAsync() => _application.WaitForShutdownAsync();

    public async ValueTask DisposeAsync()
    {
        // Lets go of nothing before the last request is answered, or has had two seconds for it.
        await _application.StopAsync();
        await _application.DisposeAsync();
        _database.Dispose();
    }

    private WebApplication Build(ServerOptions options)
    {
        var connections = new Connections();
        // Empty: nothing in the environment or the working folder changes how the server behaves.
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().UseUrls(options.Address)
            .ConfigureKestrel(kestrel =>
            {
                kestrel.AddServerHeader = false;
                // Games and proxies need no other protocol, and each has attacks of its own.
                kestrel.ConfigureEndpointDefaults(endpoint =>
                {
                    endpoint.Protocols = HttpProtocols.Http1;
                    endpoint.Use(connections.Limit);
                });
                kestrel.Limits.MaxRequestBodySize = LargestRequest;
                kestrel.Limits.MaxRequestLineSize = LongestRequestLine;
            });
        builder.Logging.AddSimpleConsole(console => console.TimestampFormat = "yyyy-MM-dd HH:mm:ss zzz ").SetMinimumLevel(options.Log);
        // Each player who goes away in the middle of a request would fill a page. What fails in an answer, RefusalWriter tells.
        builder.Logging.AddFilter("Microsoft.AspNetCore.Server.Kestrel", LogLevel.Critical);
        // Whoever starts the server hears why it doesn't.
        builder.Logging.AddFilter("Microsoft.Extensions.Hosting", LogLevel.None);
        builder.Services.AddRoutingCore();
        builder.Services.Configure<HostOptions>(host => host.ShutdownTimeout = TimeSpan.FromSeconds(2));
        builder.Services.Configure<RouteHandlerOptions>(routes => routes.ThrowOnBadRequest = true);
        builder.Services.Configure<FormOptions>(form =>
        {
            form.ValueLengthLimit = LargestRequest;
            form.ValueCountLimit = 32;
        });
        // Only a proxy on this machine is believed, which is how this works unless told otherwise.
        builder.Services.Configure<ForwardedHeadersOptions>(proxy => proxy.ForwardedHeaders = ForwardedHeaders.XForwardedFor);
        builder.Services.ConfigureHttpJsonOptions(json =>
        {
            json.SerializerOptions.AllowDuplicateProperties = false;
            json.SerializerOptions.RespectNullableAnnotations = true;
            json.SerializerOptions.PropertyNamingPolicy = JsonNamingPolicy.SnakeCaseLower;
            // Names and messages of players stay readable, whatever their script.
            json.SerializerOptions.Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping;
        });

        var application = builder.Build();
        var throttle = new Throttle(Clock);
        application.UseForwardedHeaders();
        application.Use(Page.Protect);
        application.Use(Faults.Handle);
        application.Use(new RefusalWriter(application.Logger, throttle).Handle);
        application.Use(throttle.Handle);
        application.UseRouting();
        Routes.Map(application, _database, Clock, throttle, Outbox, options);
        return application;
    }
}

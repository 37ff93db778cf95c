# What the game and the .NET SDK need: sourced by ./play and ./test.
# Window and sound libraries are opened by name while the game runs; fonts are found by their family names.
game_packages=(
    ca-certificates "libssl3t64|libssl3" libfontconfig1 "libicu72|libicu74|libicu76|libicu78|libicu70"
    libgl1 libgl1-mesa-dri libegl1
    libx11-6 libxext6 libxcursor1 libxi6 libxfixes3 libxrandr2 libxss1 libxkbcommon0 libwayland-client0
    libdecor-0-0 "libdecor-0-plugin-1-cairo|libdecor-0-plugin-1-gtk"
    "libasound2t64|libasound2"
    fonts-noto-core fonts-noto-cjk fonts-noto-color-emoji
)
# Benchmarks are started with xvfb-run, which needs xauth.
test_packages=(xvfb xauth xdotool openbox)

require_sdk() {
    # Asked before its own culture library (libicu) is there; global.json in the project's folder names the version.
    (cd "$root" && DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1 dotnet --version >/dev/null 2>&1) && return
    echo "Vellmoor needs the .NET 10 SDK: https://dotnet.microsoft.com/download" >&2
    exit 1
}

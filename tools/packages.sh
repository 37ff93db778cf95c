# What the game needs beside the .NET SDK: sourced by ./play and ./test.
# Window and sound libraries are opened by name while the game runs; fonts are found by their family names.
game_packages=(
    libfontconfig1 "libicu72|libicu74|libicu76|libicu70"
    libgl1 libgl1-mesa-dri libegl1
    libx11-6 libxext6 libxcursor1 libxi6 libxfixes3 libxrandr2 libxss1 libxkbcommon0 libwayland-client0
    "libasound2t64|libasound2"
    fonts-noto-core fonts-noto-cjk fonts-noto-color-emoji
)
test_packages=(xvfb xauth xdotool openbox)

require_sdk() {
    command -v dotnet >/dev/null && dotnet --version >/dev/null 2>&1 && return
    echo "Vellmoor needs the .NET 10 SDK: https://dotnet.microsoft.com/download" >&2
    exit 1
}

#!/usr/bin/env bash
# Installs what the game needs beside the .NET SDK on Debian and its kin, if it is missing.
# "setup.sh play" also brings what a window with sound and all fifteen languages needs.
set -euo pipefail

needed=(libicu-dev libfontconfig1)
if [ "${1:-}" = play ]; then
  needed+=(libgl1 libegl1 libx11-6 libxext6 libxcursor1 libxi6 libxrandr2 libxss1 libxkbcommon0 libasound2 fonts-wqy-zenhei)
fi

command -v dpkg-query >/dev/null || exit 0
missing=()
for package in "${needed[@]}"; do
  dpkg-query -W -f='${Status}' "$package" 2>/dev/null | grep -q 'install ok' || missing+=("$package")
done
[ ${#missing[@]} -gt 0 ] || exit 0

as_root=()
[ "$(id -u)" = 0 ] || as_root=(sudo)
echo "Installing ${missing[*]}" >&2
"${as_root[@]}" apt-get update -qq
DEBIAN_FRONTEND=noninteractive "${as_root[@]}" apt-get install -y -qq --no-install-recommends "${missing[@]}" >/dev/null

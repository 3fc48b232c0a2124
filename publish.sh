#!/usr/bin/env bash
# Makes a game to hand over, with all that it needs, in out/SYSTEM, and prints the path of its program. Nothing is done when nothing has changed.
# usage: publish.sh [win-x64 | osx-arm64 | linux-x64 | ...]; without a name, for this machine
set -euo pipefail
cd "$(dirname "$0")"
case "$(uname -sm)" in
  Darwin*arm64) here=osx-arm64 ;;
  Darwin*) here=osx-x64 ;;
  *aarch64) here=linux-arm64 ;;
  *) here=linux-x64 ;;
esac
system=${1:-$here}
folder=out/$system
made=out/$system.made
case "$system" in
  osx*) program=Benchside.app/Contents/MacOS/benchside ;;
  win*) program=Benchside.exe ;;
  *) program=benchside ;;
esac

changed() { find src content tools/Content tools/Tables ./*.props ./*.targets publish.sh \( -name bin -o -name obj \) -prune -o -type f -newer "$made" -print -quit; }
if [ ! -f "$made" ] || [ -n "$(changed)" ]; then
  mkdir -p out
  touch "$made.new"
  rm -rf "$folder"
  dotnet publish src/Game -r "$system" -p:HandOver="$PWD/$folder" --nologo -v quiet -clp:NoSummary >&2
  # Only a Mac can seal an app, which counts as damaged without it once it was downloaded.
  case "$system" in osx*) ! command -v codesign >/dev/null || codesign --force --sign - "$folder/Benchside.app" >&2 ;; esac
  mv "$made.new" "$made"
fi
echo "$PWD/$folder/$program"

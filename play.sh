#!/usr/bin/env bash
# Builds and starts the game. Arguments go to it.
set -euo pipefail
cd "$(dirname "$0")"
./setup.sh play
exec dotnet run -c Release --project src/Game -- "$@"

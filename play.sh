#!/usr/bin/env bash
# Builds the game if something has changed, and starts it. Arguments go to it.
set -euo pipefail
cd "$(dirname "$0")"
./setup.sh play
game=$(./publish.sh)
exec "$game" "$@"

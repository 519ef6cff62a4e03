#!/bin/bash
# Turns the sentences in this folder's lists into speech, as assets/sounds/LIST/LANGUAGE.ogg. For some languages only:
# speak.sh Danish Dutch. Needs espeak-ng and sox.
cd "$(dirname "$0")" || exit 1
for list in *.txt; do
  folder=../../assets/sounds/${list%.txt}
  mkdir -p "$folder"
  grep -v '^#' "$list" | while IFS='|' read -r language voice words; do
    [[ $# = 0 || " $* " = *" $language "* ]] || continue
    espeak-ng -v "$voice+f4" -p 72 -s 135 -a 70 --stdout "$words" </dev/null |
      sox -t wav - -r 48000 -C 4 "$folder/$language.ogg" silence 1 0.01 0.3% reverse silence 1 0.01 0.3% reverse \
        highpass 140 lowpass 7000 pad 0.02 0.1 reverb 12 norm -4 || exit 1
  done
done

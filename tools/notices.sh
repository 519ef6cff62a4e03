# Notices for tools/build.sh. If the game is started from the desktop's menu, there is no terminal, so they appear in a window.

in_terminal=yes
[ -t 0 ] || [ -t 1 ] || [ -t 2 ] || [ -n "${CI:-}" ] || [ -z "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ] || in_terminal=

# notice NAME prints this notice from tools/notices.txt, in the language that the game will use.
notice() {
  local languages=${LC_ALL:-${LC_MESSAGES:-${LANG:-C}}} language text IFS=:
  case $languages in
    C | C.* | POSIX) languages=en ;;
    *) languages=${LANGUAGE:-$languages} ;;  # can be a list, with the preferred language first
  esac
  for language in $languages en; do
    case $language in
      zh_TW* | zh_HK* | zh_MO*) language=zh_TW ;;
      nn | nn_* | no | no_*) language=nb ;;
      C | C.* | POSIX) language=en ;;
      *) language=${language%%[!a-z]*} ;;
    esac
    text=$(sed -n "s/^$1 $language: //p" tools/notices.txt)
    [ -z "$text" ] || break
  done
  echo "$text"
}

# show info|error TEXT ENGLISH shows the text in a window, and never returns. ENGLISH is for windows that can't show all letters of TEXT.
show() {
  local text
  export LC_ALL=C.UTF-8  # exists on all systems. In the locale C, the programs below may refuse letters such as é
  if command -v zenity; then exec zenity --"$1" --no-markup --width=420 --title=Vesk --text="$2"; fi
  if command -v kdialog; then exec kdialog --title Vesk --"${1/info/msgbox}" "$2"; fi
  command -v notify-send && notify-send -t 60000 Vesk "$2" && exit  # fails if no desktop shows notifications
  command -v xmessage && [ -n "${DISPLAY:-}" ] || exit 2
  text=$(iconv -f UTF-8 -t LATIN1//TRANSLIT <<<"$2")  # the letters that xmessage knows. All others become "?"
  [ "$(tr -cd '?' <<<"$text")" = "$(tr -cd '?' <<<"$2")" ] || text=$3
  exec xmessage -center -title Vesk "$(fold -s -w 70 <<<"$text")"
}

# meanwhile NOTICE SECONDS COMMAND... runs the command. If it takes longer than SECONDS, a window shows the notice.
meanwhile() {
  local text english code window= seconds=$2
  text=$(notice "$1") english=$(LC_ALL=C notice "$1")
  shift 2
  if [ -z "$in_terminal" ]; then
    (sleep "$seconds" && show info "$text" "$english") >/dev/null 2>&1 9>&- &
    window=$!
  fi
  "$@"
  code=$?
  [ -z "$window" ] || { kill "$window"; wait "$window"; } 2>/dev/null
  return $code
}

# complain NOTICE TEXT shows the notice and the text in a window or, if there is a terminal, prints them.
complain() {
  local text english
  text=$(notice "$1")$'\n\n'$2 english=$(LC_ALL=C notice "$1")$'\n\n'$2
  if [ -n "$in_terminal" ]; then echo "$text" >&2
  else (show error "$text" "$english") >/dev/null 2>&1 9>&-
  fi
}

fail() {
  echo "$*" >&2
  [ -n "$in_terminal" ] || complain fail "$*"
  exit 1
}

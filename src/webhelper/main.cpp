// Shows a web page for the game. This is a program of its own, so that the game continues whatever a page does. It reads commands
// from standard input, writes answers to standard output, and draws into the memory behind file descriptor 3.
// engine/web/WebPageHost.h lists the commands and answers.
#include <gtk/gtk.h>
#include <signal.h>
#include <sys/mman.h>
#include <sys/socket.h>
#include <sys/stat.h>
#include <unistd.h>
#include <webkit2/webkit2.h>

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <filesystem>
#include <functional>
#include <map>
#include <string>
#include <utility>
#include <vector>

#include "engine/data/Numbers.h"
#include "engine/web/WebPageLines.h"

namespace {

/// Replaces the last "/" in a user agent such as "Browser/1.0/our-app" by a space. The browser allows only one "/" for each
/// product.
std::string AgentToSend(std::string agent) {
  // Looks only at the last product: "A/1 Browser/1.0/our-app" becomes "A/1 Browser/1.0 our-app".
  // With a single "/" both searches find the same one, and nothing changes. Without a space, npos
  // + 1 wraps around to 0, the start of the text.
  const size_t product = agent.rfind(' ') + 1, first = agent.find('/', product), last = agent.rfind('/');
  if (first != agent.npos && first != last) agent[last] = ' ';
  return agent;
}

using engine::WebPageFrame;
using engine::WebPageLine;
using Words = std::vector<std::string>;

// Links with this scheme are never opened. OnDecidePolicy passes them to the game as messages.
constexpr const char* MessageScheme = "vesk://";
// Limits both the wait for the previous process and the time this one takes to leave. The two
// belong together, so that a new process waits as long as an old one may need.
constexpr unsigned MostSecondsToLeave = 10;

GtkWidget* window = nullptr;
WebKitWebView* view = nullptr;
struct {
  GtkWidget *frame = nullptr, *list = nullptr;  // the open list of a selection field, drawn over the page
  WebKitOptionMenu* menu = nullptr;             // the browser's data for this list; null while none is open
} choices;
// Set by "size" for the page, and used by ChoiceOf for the rows of the list.
double zoom = 1;
int clearing = 0;                  // number of unfinished deletions of cookies and caches
bool isLeaving = false;
std::filesystem::path pagesFolder;  // contains the game's own pages; all other files are refused
// Stays null if descriptor 3 can't be mapped. Then nothing is drawn, but the commands still work.
WebPageFrame* frame = nullptr;
size_t frameBytes = 0;
// The `Planned` flags are true while a timer is waiting, so that many events lead to one call.
bool isDrawingPlanned = false, isHistoryPlanned = false, hasContextMenu = true;
/// What the browser's next events belong to. The game only hears those of a `Page`. `Failed`, `Cancelled`: the end of a page that
/// wasn't loaded. `Words`: the error page after `Failed`.
enum class Loading { Page, Failed, Cancelled, Words } loading = Loading::Page;
// The browser's error page has the address of the page that failed. OnLoadChanged recognizes it by
// this.
std::string failedUrl;

// Sends one line to the game. `send` may take only a part of it, so the loop goes on with the
// rest. It works only on a socket, which standard output must therefore be. Without MSG_NOSIGNAL,
// a signal would end this process when the game is gone, even during a deletion of cookies.
void Say(const Words& words) {
  const std::string line = WebPageLine::Write(words) + "\n";
  for (size_t at = 0; at < line.size();) {
    const ssize_t written = send(STDOUT_FILENO, line.data() + at, line.size() - at, MSG_NOSIGNAL);
    if (written <= 0) return;  // the game has ended; OnInput notices that, too
    at += written;
  }
}

// Some of the browser's functions return null, from which no std::string may be made.
std::string Text(const char* text) { return text ? text : ""; }

gboolean Draw(gpointer) {
  // Cleared first, so that later damage plans a new drawing even if this one returns early.
  isDrawingPlanned = false;
  cairo_surface_t* shown = gtk_offscreen_window_get_surface(GTK_OFFSCREEN_WINDOW(window));
  if (!shown || !frame) return G_SOURCE_REMOVE;
  const int width = gtk_widget_get_allocated_width(GTK_WIDGET(view)), height = gtk_widget_get_allocated_height(GTK_WIDGET(view));
  // A picture that doesn't fit into the memory is skipped. One of 800 x 600 needs 1,920,000 bytes
  // after the header.
  if (sizeof(WebPageFrame) + size_t(width) * height * 4 > frameBytes) return G_SOURCE_REMOVE;
  // The window's surface need not be an image in memory, so it is painted into one whose bytes can
  // be read.
  cairo_surface_t* copy = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, width, height);
  cairo_t* cairo = cairo_create(copy);
  cairo_set_source_surface(cairo, shown, 0, 0);
  cairo_paint(cairo);
  cairo_destroy(cairo);
  cairo_surface_flush(copy);
  const unsigned char* from = cairo_image_surface_get_data(copy);
  // Rows of the copy may have padding at their end, while those in the frame follow each other
  // without gaps.
  const int stride = cairo_image_surface_get_stride(copy);
  unsigned char* to = frame->pixels;
  for (int y = 0; y < height; ++y)
    for (const unsigned char* at = from + size_t(y) * stride, *end = at + size_t(width) * 4; at < end; at += 4, to += 4) {
      // On a little-endian machine, cairo stores blue, green, red, alpha. The frame gets red,
      // green, blue and full alpha: 10, 20, 30 becomes 30, 20, 10, 255.
      to[0] = at[2], to[1] = at[1], to[2] = at[0], to[3] = 255;
    }
  cairo_surface_destroy(copy);
  // Set before the message, so that the game finds the size that belongs to these pixels.
  frame->width = width, frame->height = height;
  Say({"frame"});
  return G_SOURCE_REMOVE;
}

gboolean OnDamage(GtkWidget*, GdkEvent*, gpointer) {
  // The first damage plans a drawing in 33 ms, and further damage until then is included in it.
  // This limits the program to about 30 pictures per second.
  if (!std::exchange(isDrawingPlanned, true)) g_timeout_add(33, &Draw, nullptr);
  return FALSE;
}

gboolean ReportHistory(gpointer) {
  isHistoryPlanned = false;
  GList* before = webkit_back_forward_list_get_back_list(webkit_web_view_get_back_forward_list(view));
  Say({"history", std::to_string(g_list_length(before)), webkit_web_view_can_go_forward(view) ? "1" : "0"});
  // Only the list itself belongs to the caller, not its items.
  g_list_free(before);
  return G_SOURCE_REMOVE;
}

/// Reports changes of the page's history, but at most every 20 ms.
void ReportHistorySoon() {
  if (!std::exchange(isHistoryPlanned, true)) g_timeout_add(20, &ReportHistory, nullptr);
}

// Returns 0 if the page has no response.
int StatusCode() {
  auto* resource = webkit_web_view_get_main_resource(view);
  auto* response = resource ? webkit_web_resource_get_response(resource) : nullptr;
  return response ? webkit_uri_response_get_status_code(response) : 0;
}

// Reports the start and end of normal pages. After a failure, the end of the failed page turns
// `Failed` into `Words`, and the end of the error page turns `Words` into `Page`. A cancelled page
// has no error page, so its end leads straight back to `Page`.
void OnLoadChanged(WebKitWebView*, WebKitLoadEvent event, gpointer) {
  const std::string url = Text(webkit_web_view_get_uri(view));
  const bool isEnd = event == WEBKIT_LOAD_FINISHED;
  if (loading == Loading::Words && url != failedUrl) loading = Loading::Page;  // not the error page, which has `failedUrl`
  if (loading != Loading::Page) {
    if (isEnd) loading = loading == Loading::Failed ? Loading::Words : Loading::Page;
  } else if (event == WEBKIT_LOAD_STARTED) {
    Say({"started", url});
  } else if (isEnd) {
    Say({"finished", std::to_string(StatusCode()), url});
  }
  ReportHistorySoon();
}

gboolean OnLoadFailed(WebKitWebView*, WebKitLoadEvent, char* url, GError* error, gpointer) {
  // Comes from a load that a policy decision stopped, as OnDecidePolicy does. That is no failure
  // for the game, and TRUE keeps the error page away.
  if (g_error_matches(error, WEBKIT_POLICY_ERROR, WEBKIT_POLICY_ERROR_FRAME_LOAD_INTERRUPTED_BY_POLICY_CHANGE)) return TRUE;
  const bool isCancelled = g_error_matches(error, WEBKIT_NETWORK_ERROR, WEBKIT_NETWORK_ERROR_CANCELLED);
  if (loading != Loading::Words) Say({"failed", std::to_string(error->code), Text(url)});
  // Set before FALSE is returned, which lets the browser show its error page. The events that
  // follow must find the new state.
  loading = isCancelled ? Loading::Cancelled : Loading::Failed;
  failedUrl = Text(url);
  return FALSE;
}

/// True for web pages and for files in the folder of the game's own pages. Links and ".." in a file's path are resolved first.
bool MayShow(const std::string& url) {
  if (url.starts_with("https://") || url.starts_with("http://") || url == "about:blank") return true;
  char* host = nullptr;
  // The query and fragment aren't part of a file's name, so they are cut off. The result is null
  // for anything but a valid file address, which refuses all other schemes.
  char* file = g_filename_from_uri(url.substr(0, url.find_first_of("?#")).c_str(), &host, nullptr);
  std::error_code error;
  // If the file doesn't exist, `canonical` returns an empty path, which is refused below. So is an
  // address that names a host.
  const auto found = file && !host ? std::filesystem::canonical(file, error) : "";
  g_free(file);
  g_free(host);
  // Compares whole parts of the paths, not letters: "/game/pages/a.html" is inside "/game/pages",
  // but "/game/pages2/a.html" isn't. An empty folder would match every path, so it is ruled out
  // first.
  return !pagesFolder.empty() && std::ranges::mismatch(pagesFolder, found).in1 == pagesFolder.end();
}

// Returning FALSE leaves the decision to the browser, which goes on with the page. TRUE means that
// it was made here.
gboolean OnDecidePolicy(WebKitWebView*, WebKitPolicyDecision* decision, WebKitPolicyDecisionType type, gpointer) {
  if (type == WEBKIT_POLICY_DECISION_TYPE_RESPONSE) {
    if (webkit_response_policy_decision_is_mime_type_supported(WEBKIT_RESPONSE_POLICY_DECISION(decision))) return FALSE;
    webkit_policy_decision_ignore(decision);  // this would be a download
    return TRUE;
  }
  auto* action = webkit_navigation_policy_decision_get_navigation_action(WEBKIT_NAVIGATION_POLICY_DECISION(decision));
  const std::string url = Text(webkit_uri_request_get_uri(webkit_navigation_action_get_request(action)));
  // Messages must be sorted out before MayShow, which would refuse their scheme. A link for a new
  // window is loaded into the only view instead. All cases except the plain navigation end with
  // `ignore`.
  if (url.starts_with(MessageScheme)) Say({"message", url});
  else if (!MayShow(url)) Say({"refused", url});
  else if (type == WEBKIT_POLICY_DECISION_TYPE_NEW_WINDOW_ACTION) webkit_web_view_load_uri(view, url.c_str());
  else return FALSE;
  webkit_policy_decision_ignore(decision);
  return TRUE;
}

gboolean Refuse(WebKitWebView*, WebKitPermissionRequest* request, gpointer) {
  webkit_permission_request_deny(request);
  return TRUE;
}
// The following functions answer the browser's dialogs. Otherwise these would open in windows beside the game, and the page would
// wait for them.
gboolean OnDialog(WebKitWebView*, WebKitScriptDialog* dialog, gpointer) {
  // Answers a page's question with no, but agrees to leaving a page, as the page could otherwise
  // hold the game there.
  const auto kind = webkit_script_dialog_get_dialog_type(dialog);
  if (kind == WEBKIT_SCRIPT_DIALOG_CONFIRM || kind == WEBKIT_SCRIPT_DIALOG_BEFORE_UNLOAD_CONFIRM)
    webkit_script_dialog_confirm_set_confirmed(dialog, kind == WEBKIT_SCRIPT_DIALOG_BEFORE_UNLOAD_CONFIRM);
  return TRUE;
}
// TRUE tells the browser that printing is taken care of, so it opens no dialog.
gboolean OnPrint(WebKitWebView*, WebKitPrintOperation*, gpointer) { return TRUE; }
gboolean OnFileChooser(WebKitWebView*, WebKitFileChooserRequest* request, gpointer) {
  webkit_file_chooser_request_cancel(request);
  return TRUE;
}
gboolean OnLogin(WebKitWebView*, WebKitAuthenticationRequest* request, gpointer) {
  webkit_authentication_request_cancel(request);
  return TRUE;
}
/// Cancels a download when the browser asks for a file name. In some versions, cancelling it earlier ends the browser's network
/// process.
gboolean OnDownloadAsks(WebKitDownload* download, char*, gpointer) {
  webkit_download_cancel(download);
  return TRUE;
}
void OnDownload(WebKitWebContext*, WebKitDownload* download, gpointer) {
  g_signal_connect(download, "decide-destination", G_CALLBACK(&OnDownloadAsks), nullptr);
}
// TRUE suppresses the menu, hence the negation.
gboolean OnContextMenu(WebKitWebView*, WebKitContextMenu*, GdkEvent*, WebKitHitTestResult*, gpointer) { return !hasContextMenu; }
void OnProcessEnded(WebKitWebView*, WebKitWebProcessTerminationReason, gpointer) {
  // No more events come from the ended process. Without this, the next page could be taken for the
  // rest of a failed one.
  loading = Loading::Page;
  Say({"failed", "-1", Text(webkit_web_view_get_uri(view))});
}

void OnClose(WebKitWebView*, gpointer) { Say({"closed"}); }

// The browser would show the choices of a selection field in a window somewhere on the desktop. The following functions draw them
// over the page instead.
void HideChoices() {
  // Emptying `choices.menu` first makes a second call harmless. The handler is disconnected
  // because closing the menu emits "close", which would call this function again. The unref
  // belongs to the ref in OnChoices.
  if (auto* menu = std::exchange(choices.menu, nullptr)) {
    Say({"choices", "0"});
    g_signal_handlers_disconnect_by_func(menu, gpointer(&HideChoices), nullptr);
    webkit_option_menu_close(menu);
    g_object_unref(menu);
  }
  gtk_widget_hide(choices.frame);
  gtk_container_foreach(GTK_CONTAINER(choices.list), [](GtkWidget* row, gpointer) { gtk_widget_destroy(row); }, nullptr);
}

GtkWidget* ChoiceOf(WebKitOptionMenuItem* item) {
  GtkWidget* label = gtk_label_new(webkit_option_menu_item_get_label(item));
  PangoAttrList* look = pango_attr_list_new();
  pango_attr_list_insert(look, pango_attr_scale_new(zoom));
  // Headings are bold and never greyed out, although they can't be chosen. TapChoices takes care
  // of that.
  const bool isHeading = webkit_option_menu_item_is_group_label(item);
  if (isHeading || webkit_option_menu_item_is_selected(item)) pango_attr_list_insert(look, pango_attr_weight_new(PANGO_WEIGHT_BOLD));
  gtk_label_set_attributes(GTK_LABEL(label), look);
  // The label keeps its own reference to the list, which owns the attributes in it.
  pango_attr_list_unref(look);
  gtk_label_set_xalign(GTK_LABEL(label), 0);
  g_object_set(label, "margin", int(8 * zoom), nullptr);
  gtk_widget_set_sensitive(label, isHeading || webkit_option_menu_item_is_enabled(item));
  return label;
}

gboolean OnChoices(WebKitWebView*, WebKitOptionMenu* menu, GdkEvent*, GdkRectangle* field, gpointer) {
  HideChoices();
  // The reference keeps the menu alive after this function, as TapChoices needs it later.
  choices.menu = WEBKIT_OPTION_MENU(g_object_ref(menu));
  g_signal_connect(menu, "close", G_CALLBACK(&HideChoices), nullptr);
  // Each row is appended, so its index is also the index of its item. TapChoices relies on this.
  for (guint i = 0; i < webkit_option_menu_get_n_items(menu); ++i)
    gtk_list_box_insert(GTK_LIST_BOX(choices.list), ChoiceOf(webkit_option_menu_get_item(menu, i)), -1);
  gtk_widget_show_all(choices.list);
  gtk_widget_show(choices.frame);
  int wanted = 0, wide = 0;
  gtk_widget_get_preferred_height(choices.list, nullptr, &wanted);
  gtk_widget_get_preferred_width(choices.list, nullptr, &wide);
  // The list opens above the field only if it doesn't fit below and there is more room above.
  const int above = field->y, below = gtk_widget_get_allocated_height(GTK_WIDGET(view)) - field->y - field->height;
  // In a view 400 high, a field at 300 with a height of 20 has 80 below and 300 above. A list of
  // 200 therefore goes up, with a height of 202 and a top margin of 98.
  const bool goesUp = below < wanted && above > below;
  const int height = std::min(wanted + 2, goesUp ? above : below), width = std::max(field->width, wide + 2);
  gtk_widget_set_size_request(choices.frame, width, height);
  // Moves the list to the left until it ends inside the view, but not beyond the left edge, even
  // if it is too wide.
  gtk_widget_set_margin_start(choices.frame, std::max(0, std::min(field->x, gtk_widget_get_allocated_width(GTK_WIDGET(view)) - width)));
  gtk_widget_set_margin_top(choices.frame, goesUp ? field->y - height : field->y + field->height);
  Say({"choices", "1"});
  return TRUE;
}

/// Sets `index` to the choice at this spot of the page, or to -1 if there is none. Returns false if no list is open.
bool FindChoice(double x, double y, int& index) {
  if (!choices.menu) return false;
  int inFrameX = 0, inFrameY = 0, inListX = 0, inListY = 0;
  // The frame stays in place and tells whether the spot is inside. The list moves when it is
  // scrolled, so the row must be looked up in the list's own coordinates.
  gtk_widget_translate_coordinates(GTK_WIDGET(view), choices.frame, int(x), int(y), &inFrameX, &inFrameY);
  gtk_widget_translate_coordinates(GTK_WIDGET(view), choices.list, int(x), int(y), &inListX, &inListY);
  const bool isInside = inFrameX >= 0 && inFrameY >= 0 && inFrameX < gtk_widget_get_allocated_width(choices.frame) && inFrameY < gtk_widget_get_allocated_height(choices.frame);
  GtkListBoxRow* row = isInside ? gtk_list_box_get_row_at_y(GTK_LIST_BOX(choices.list), inListY) : nullptr;
  index = row ? gtk_list_box_row_get_index(row) : -1;
  return true;
}

/// Selects the choice at this spot, or closes the list if there is none. Returns false if no list was open.
bool TapChoices(double x, double y) {
  int index = -1;
  if (!FindChoice(x, y, index)) return false;
  if (index >= 0) {
    auto* item = webkit_option_menu_get_item(choices.menu, index);
    // A heading or a disabled choice uses up the tap, but leaves the list open.
    if (webkit_option_menu_item_is_group_label(item) || !webkit_option_menu_item_is_enabled(item)) return true;
    webkit_option_menu_activate_item(choices.menu, index);
  }
  // Must come after the activation, as it gives up the menu.
  HideChoices();
  return true;
}

bool ScrollChoices(double x, double y, double turns) {
  int index = -1;
  // Returning false lets the "scroll" command scroll the page instead.
  if (!FindChoice(x, y, index) || index < 0) return false;
  GtkAdjustment* place = gtk_scrolled_window_get_vadjustment(GTK_SCROLLED_WINDOW(choices.frame));
  // Uses the same step as GTK's own scrolled windows: one turn moves a list with a visible height
  // of 125 by 25 pixels. The adjustment keeps the value in its range.
  gtk_adjustment_set_value(place, gtk_adjustment_get_value(place) + turns * std::pow(gtk_adjustment_get_page_size(place), 2.0 / 3));
  return true;
}

gboolean OnColors(WebKitWebView*, WebKitColorChooserRequest* request, gpointer) {
  webkit_color_chooser_request_cancel(request);
  return TRUE;
}

GdkEvent* NewEvent(GdkEventType type, bool isKey = false) {
  GdkEvent* event = gdk_event_new(type);
  // The event releases its window when it is freed, so it needs a reference of its own.
  event->any.window = GDK_WINDOW(g_object_ref(gtk_widget_get_window(GTK_WIDGET(view))));
  GdkSeat* seat = gdk_display_get_default_seat(gdk_display_get_default());
  gdk_event_set_device(event, isKey ? gdk_seat_get_keyboard(seat) : gdk_seat_get_pointer(seat));
  return event;
}
void Send(GdkEvent* event) {
  // GTK doesn't take the event over, so it must be freed afterwards.
  gtk_main_do_event(event);
  gdk_event_free(event);
}

void Point(GdkEventType type, double x, double y) {
  GdkEvent* event = NewEvent(type);
  // Motion and button events have different fields in the same union, so the position must go into
  // those of the right type.
  if (type == GDK_MOTION_NOTIFY) event->motion.x = x, event->motion.y = y;
  else event->button.x = x, event->button.y = y, event->button.button = 1;
  Send(event);
}

void Scroll(double x, double y, double byX, double byY) {
  GdkEvent* event = NewEvent(GDK_SCROLL);
  event->scroll.x = x, event->scroll.y = y;
  // Only smooth scrolling uses the two deltas, which may be fractions of a turn.
  event->scroll.direction = GDK_SCROLL_SMOOTH;
  event->scroll.delta_x = byX, event->scroll.delta_y = byY;
  Send(event);
}

void PressKey(const std::string& name) {
  const guint value = gdk_keyval_from_name(name.c_str());
  GdkKeymapKey* keys = nullptr;
  int count = 0;
  // Finds a physical key for this symbol. If the keyboard layout has none, `count` is 0 and the
  // event carries the symbol alone.
  gdk_keymap_get_entries_for_keyval(gdk_keymap_get_for_display(gdk_display_get_default()), value, &keys, &count);
  for (auto type : {GDK_KEY_PRESS, GDK_KEY_RELEASE}) {
    GdkEvent* event = NewEvent(type, true);
    event->key.keyval = value;
    if (count) event->key.hardware_keycode = keys[0].keycode;
    Send(event);
  }
  g_free(keys);
}

void OnScriptDone(GObject*, GAsyncResult* result, gpointer data) {
  // `data` is the copy of the id that the "script" command made. It is freed here, before the
  // first return.
  const std::string id = static_cast<char*>(data);
  g_free(data);
  GError* error = nullptr;
  JSCValue* value = webkit_web_view_evaluate_javascript_finish(view, result, &error);
  if (!value) {
    Say({"result", id, "1", error ? Text(error->message) : ""});
    return g_clear_error(&error);
  }
  // Without this, undefined and null would arrive as words.
  char* text = jsc_value_is_undefined(value) || jsc_value_is_null(value) ? g_strdup("") : jsc_value_to_string(value);
  Say({"result", id, "0", Text(text)});
  g_free(text);
  g_object_unref(value);
}

void OnCleared(GObject* data, GAsyncResult* result, gpointer) {
  // Errors are ignored, as the count must fall in any case. Otherwise Leave would wait in vain
  // until its alarm.
  webkit_website_data_manager_clear_finish(WEBKIT_WEBSITE_DATA_MANAGER(data), result, nullptr);
  if (--clearing == 0 && isLeaving) gtk_main_quit();
}

void Clear(WebKitWebsiteDataTypes what) {
  // Counted before the deletion starts, so that Leave waits for it. The time span 0 below means
  // data of any age.
  ++clearing;
  webkit_website_data_manager_clear(webkit_web_view_get_website_data_manager(view), what, 0, nullptr, &OnCleared, nullptr);
}

/// Waits up to 10 seconds for the previous process of this program to end, as it may still be deleting cookies and caches.
void WaitForPreviousHelper(pid_t process) {
  // Signal 0 only tests whether the process exists. 500 tries of 20 ms make 10 seconds. An id of 0
  // or less skips the wait, as it would address a group of processes.
  for (int tries = MostSecondsToLeave * 50; process > 0 && kill(process, 0) == 0 && tries; --tries) usleep(20000);
}

/// Ends this program as soon as cookies and caches are deleted, but after 10 seconds at the latest.
void Leave() {
  isLeaving = true;
  // The alarm's signal ends the process even if the main loop hangs.
  alarm(MostSecondsToLeave);
  if (clearing == 0) gtk_main_quit();
}

// Text that isn't a number counts as 0.
double Number(const std::string& text) { return engine::Numbers::Read<double>(text).value_or(0); }

// Maps each command to the number of its arguments and its action. OnInput checks the number
// first, so an action may read `w[1]` and the following words without a test. `w[0]` is the
// command itself.
const std::map<std::string, std::pair<size_t, std::function<void(const Words&)>>>& Commands() {
  static const std::map<std::string, std::pair<size_t, std::function<void(const Words&)>>> all{
      {"load", {1, [](auto& w) { if (MayShow(w[1])) webkit_web_view_load_uri(view, w[1].c_str()); else Say({"failed", "0", w[1]}); }}},
      {"reload", {0, [](auto&) { webkit_web_view_reload(view); }}},
      {"back", {0, [](auto&) { webkit_web_view_go_back(view), ReportHistorySoon(); }}},
      {"forward", {0, [](auto&) { webkit_web_view_go_forward(view), ReportHistorySoon(); }}},
      {"unchoose", {0, [](auto&) { HideChoices(); }}},
      {"agent", {1, [](auto& w) { webkit_settings_set_user_agent(webkit_web_view_get_settings(view), AgentToSend(w[1]).c_str()); }}},
      {"size", {3, [](auto& w) {
         // This limits each side alone. Draw checks whether the whole area fits into the memory.
         const int width = std::clamp(int(Number(w[1])), 16, WebPageFrame::MostPixels), height = std::clamp(int(Number(w[2])), 16, WebPageFrame::MostPixels);
         gtk_widget_set_size_request(GTK_WIDGET(view), width, height);
         gtk_window_resize(GTK_WINDOW(window), width, height);
         webkit_web_view_set_zoom_level(view, zoom = std::clamp(Number(w[3]), 0.25, 8.0));
         // An open list was placed and scaled for the old size.
         HideChoices();
       }}},
      {"tap", {2, [](auto& w) {
         const double x = Number(w[1]), y = Number(w[2]);
         // A tap while a list is open doesn't reach the page, even if it is beside the list.
         if (TapChoices(x, y)) return;
         // The pointer moves there first, so that the page sees it arrive before the press.
         for (auto type : {GDK_MOTION_NOTIFY, GDK_BUTTON_PRESS, GDK_BUTTON_RELEASE}) Point(type, x, y);
       }}},
      {"scroll", {4, [](auto& w) {
         if (!ScrollChoices(Number(w[1]), Number(w[2]), Number(w[4]))) Scroll(Number(w[1]), Number(w[2]), Number(w[3]), Number(w[4]));
       }}},
      {"type", {1, [](auto& w) { webkit_web_view_execute_editing_command_with_argument(view, "InsertText", w[1].c_str()); }}},
      {"key", {1, [](auto& w) { PressKey(w[1]); }}},
      {"menu", {1, [](auto& w) { hasContextMenu = w[1] == "1"; }}},
      {"cookies", {0, [](auto&) { Clear(WEBKIT_WEBSITE_DATA_COOKIES); }}},
      {"cache", {0, [](auto&) { Clear(WebKitWebsiteDataTypes(WEBKIT_WEBSITE_DATA_MEMORY_CACHE | WEBKIT_WEBSITE_DATA_DISK_CACHE)); }}},
      {"inspect", {0, [](auto&) { webkit_settings_set_enable_developer_extras(webkit_web_view_get_settings(view), TRUE); }}},
      {"script", {2, [](auto& w) {
         // The script ends after this function has returned, so the id is copied for OnScriptDone.
         webkit_web_view_evaluate_javascript(view, w[2].c_str(), -1, nullptr, nullptr, nullptr, &OnScriptDone, g_strdup(w[1].c_str()));
       }}}};
  return all;
}

gboolean OnInput(GIOChannel* channel, GIOCondition, gpointer) {
  gchar* line = nullptr;
  gsize length = 0;
  const GIOStatus status = g_io_channel_read_line(channel, &line, &length, nullptr, nullptr);
  // The game has ended or closed the input. FALSE removes this watch, so Leave runs only once.
  if (status == G_IO_STATUS_EOF || status == G_IO_STATUS_ERROR) {
    Leave();
    return FALSE;
  }
  if (!line) return TRUE;
  const Words words = WebPageLine::Read(line);
  g_free(line);
  const auto command = words.empty() ? Commands().end() : Commands().find(words[0]);
  // Ignores unknown commands and those with a wrong number of words: "tap" needs three, itself and
  // two coordinates.
  if (command != Commands().end() && words.size() == command->second.first + 1) command->second.second(words);
  return TRUE;
}

}  // namespace

int main(int count, char** arguments) {
  if (count != 4) return std::fputs("This program shows web pages for the game, which starts it by itself.\n", stderr), 2;
  // Must happen before the browser opens its data folder, where the previous process may still be
  // at work.
  WaitForPreviousHelper(std::atoi(arguments[3]));
  setenv("WEBKIT_DISABLE_COMPOSITING_MODE", "1", 1);  // otherwise nothing is drawn without a visible window
  if (!gtk_init_check(nullptr, nullptr)) return 3;    // no display
  std::error_code error;
  // MayShow compares resolved paths, so the folder must be resolved, too. If that fails, the path
  // is empty and all files are refused.
  pagesFolder = std::filesystem::canonical(arguments[1], error);
  struct stat memory {};
  if (fstat(3, &memory) == 0 && memory.st_size > 0) {
    frameBytes = memory.st_size;
    void* mapped = mmap(nullptr, frameBytes, PROT_READ | PROT_WRITE, MAP_SHARED, 3, 0);
    if (mapped != MAP_FAILED) frame = static_cast<WebPageFrame*>(mapped);
  }
  auto* data = webkit_website_data_manager_new("base-data-directory", arguments[2], "base-cache-directory", arguments[2], nullptr);
  auto* context = webkit_web_context_new_with_website_data_manager(data);
  // Without a file, the browser would keep cookies only in memory.
  webkit_cookie_manager_set_persistent_storage(webkit_website_data_manager_get_cookie_manager(data), (std::string(arguments[2]) + "/cookies").c_str(),
                                               WEBKIT_COOKIE_PERSISTENT_STORAGE_SQLITE);
  g_signal_connect(context, "download-started", G_CALLBACK(&OnDownload), nullptr);
  view = WEBKIT_WEB_VIEW(webkit_web_view_new_with_context(context));
  auto* settings = webkit_web_view_get_settings(view);
  webkit_settings_set_javascript_can_open_windows_automatically(settings, FALSE);
  webkit_settings_set_allow_modal_dialogs(settings, FALSE);
  webkit_settings_set_media_playback_requires_user_gesture(settings, TRUE);
  window = gtk_offscreen_window_new();
  // The list lies over the page in the same window, so that Draw gets both in one picture.
  GtkWidget* layers = gtk_overlay_new();
  gtk_container_add(GTK_CONTAINER(window), layers);
  gtk_container_add(GTK_CONTAINER(layers), GTK_WIDGET(view));
  choices.frame = gtk_scrolled_window_new(nullptr, nullptr);
  choices.list = gtk_list_box_new();
  gtk_scrolled_window_set_policy(GTK_SCROLLED_WINDOW(choices.frame), GTK_POLICY_NEVER, GTK_POLICY_AUTOMATIC);
  gtk_scrolled_window_set_shadow_type(GTK_SCROLLED_WINDOW(choices.frame), GTK_SHADOW_ETCHED_IN);
  gtk_container_add(GTK_CONTAINER(choices.frame), choices.list);
  // With this alignment, the margins set in OnChoices count from the top left corner of the view.
  gtk_widget_set_halign(choices.frame, GTK_ALIGN_START);
  gtk_widget_set_valign(choices.frame, GTK_ALIGN_START);
  // Keeps gtk_widget_show_all from showing the empty list at the start.
  gtk_widget_set_no_show_all(choices.frame, TRUE);
  gtk_overlay_add_overlay(GTK_OVERLAY(layers), choices.frame);
  g_signal_connect(window, "damage-event", G_CALLBACK(&OnDamage), nullptr);
  g_signal_connect(webkit_web_view_get_back_forward_list(view), "changed", G_CALLBACK(&ReportHistorySoon), nullptr);
  g_signal_connect(view, "load-changed", G_CALLBACK(&OnLoadChanged), nullptr);
  g_signal_connect(view, "load-failed", G_CALLBACK(&OnLoadFailed), nullptr);
  g_signal_connect(view, "decide-policy", G_CALLBACK(&OnDecidePolicy), nullptr);
  g_signal_connect(view, "permission-request", G_CALLBACK(&Refuse), nullptr);
  g_signal_connect(view, "script-dialog", G_CALLBACK(&OnDialog), nullptr);
  g_signal_connect(view, "close", G_CALLBACK(&OnClose), nullptr);
  g_signal_connect(view, "show-option-menu", G_CALLBACK(&OnChoices), nullptr);
  g_signal_connect(view, "run-color-chooser", G_CALLBACK(&OnColors), nullptr);
  g_signal_connect(view, "print", G_CALLBACK(&OnPrint), nullptr);
  g_signal_connect(view, "run-file-chooser", G_CALLBACK(&OnFileChooser), nullptr);
  g_signal_connect(view, "authenticate", G_CALLBACK(&OnLogin), nullptr);
  g_signal_connect(view, "context-menu", G_CALLBACK(&OnContextMenu), nullptr);
  g_signal_connect(view, "web-process-terminated", G_CALLBACK(&OnProcessEnded), nullptr);
  gtk_widget_show_all(window);
  Say({"agent", Text(webkit_settings_get_user_agent(settings))});
  GIOChannel* input = g_io_channel_unix_new(STDIN_FILENO);
  // Added last, so that the first command finds the view and the window complete.
  g_io_add_watch(input, GIOCondition(G_IO_IN | G_IO_HUP), &OnInput, nullptr);
  gtk_main();
  // Skips destructors and exit handlers. The main loop ends only through Leave, which waits for
  // the deletions.
  std::_Exit(0);  // ends quickly, as the next process of this program may be waiting
}

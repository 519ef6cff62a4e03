/*
 * Opens action sheets and a popup from the values in a form, and offers the user's newest pictures
 * in a third dialog. The answers arrive in callbacks: those of the form's dialogs write to
 * userResponseField, and that of the picture dialog writes to the log.
 */
#include "devtools/examples/QXNativeUtilityDemo.h"

#include <algorithm>
#include <filesystem>

#include "QXBase/popups/QXNativeActionSheet.h"
#include "engine/data/Log.h"
#include "engine/data/Numbers.h"
#include "engine/platform/Platform.h"
#include "engine/ui/Controls.h"

namespace QX::NativeUtilities {
namespace {

constexpr size_t MostPictures = 6;

/// Returns the files of the user's newest pictures.
std::vector<std::string> Gallery() {
  namespace fs = std::filesystem;
  std::vector<fs::path> files;
  std::error_code ignored;
  // With the error code, a folder that cannot be opened gives an empty walk instead of an
  // exception.
  for (auto& entry : fs::recursive_directory_iterator(Platform::Current().PicturesFolder(), fs::directory_options::skip_permission_denied, ignored)) {
    const auto ending = entry.path().extension();
    if (ending == ".png" || ending == ".jpg" || ending == ".jpeg") files.push_back(entry.path());
  }
  // Sorts by time of last change, latest first. A file whose time cannot be read gets the smallest
  // time and so ends up last.
  std::ranges::sort(files, std::greater{}, [&](auto& file) { return fs::last_write_time(file, ignored); });
  // Must follow the sort, as it keeps the front of the list.
  if (files.size() > MostPictures) files.resize(MostPictures);
  return {files.begin(), files.end()};
}

}  // namespace

using ActionSheet::QXNativeActionSheet;
using Self = QXNativeUtilityDemo;

void Self::Describe(Description& d) {
  Component::Describe(d);
  d("amountField", amountField)("titleField", titleField)("messageField", messageField)("cancelToggle", cancelToggle);
  d("userResponseField", userResponseField)("options", options);
  d("ShowActionSheet", &Self::ShowActionSheet)("ShowPopup", &Self::ShowPopup)("ShowImagePicker", &Self::ShowImagePicker);
}

// Used by the action sheet and the popup. The picture dialog passes "Cancel" whatever the toggle
// says.
std::string Self::CancelText() const { return cancelToggle->IsOn() ? "Cancel" : ""; }

void Self::ShowActionSheet() {
  constexpr int most = 100;
  // Text that is not a number becomes -1, so the range check below rejects it together with
  // negative amounts. Amounts from 0 to 100 pass.
  const int count = engine::Numbers::Read<int>(amountField->Text()).value_or(-1);
  if (count < 0 || count > most) return;
  options.clear();
  for (int i = 0; i < count; ++i) options.push_back("Option " + std::to_string(i));
  // The callback looks the choice up in the options member, so index 2 shows "User selected:
  // Option 2". A negative index means cancelled. The Ref is tested because the component may be
  // gone by then.
  QXNativeActionSheet::ShowActionSheet(titleField->Text(), messageField->Text(), CancelText(), options, [self = Ref(this)](int index) {
    if (self) self->userResponseField->text = index < 0 ? "User cancelled" : "User selected: " + self->options.at(size_t(index));
  });
}

void Self::ShowPopup() {
  if (amountField->Text().empty()) return;
  Popup::QXNativePopup::ShowPopup(titleField->Text(), messageField->Text(), "ok", CancelText(), [self = Ref(this)](int answer) {
    // An answer other than zero counts as accepted.
    if (self) self->userResponseField->text = answer ? "User Accepted" : "User Cancelled";
  });
}

void Self::ShowImagePicker() {
  const auto pictures = Gallery();
  if (pictures.empty()) return Log::Info("There are no pictures in " + Platform::Current().PicturesFolder());
  std::vector<std::string> names;
  // Shows bare file names in the order of the paths, so an index into the names also fits
  // pictures.
  for (auto& file : pictures) names.push_back(std::filesystem::path(file).filename());
  // Captures a copy of the paths, as the local list ends with this method.
  QXNativeActionSheet::ShowActionSheet("", "", "Cancel", names, [pictures](int index) {
    if (index >= 0) Log::Error("Selected image : " + pictures.at(size_t(index)));
  });
}

}  // namespace QX::NativeUtilities

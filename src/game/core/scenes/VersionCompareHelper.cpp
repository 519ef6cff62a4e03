/*
 * Reads the leading numbers of two version texts into equally long lists and compares the lists
 * element by element, so a later number counts only when the earlier ones are equal. If either
 * text can't be read, the answer is false.
 */
#include "game/core/scenes/VersionCompareHelper.h"

#include <cctype>
#include <charconv>

#include "engine/data/Log.h"

namespace QX::Vesk::Core {

bool VersionCompareHelper::LowerThanLiveVersion(const std::string& currentVersion, const std::string& liveVersion) const {
  std::vector<int> current, live;
  return GetVersionNumber(currentVersion, 2, current) && GetVersionNumber(liveVersion, 2, live) && current < live;
}

bool VersionCompareHelper::GetVersionNumber(const std::string& version, int numberCount, std::vector<int>& numberArray) const {
  numberArray.assign(numberCount, 0);
  // The added point closes the last number as well: "1.10" becomes "1.10.", and both numbers end
  // at a point.
  const std::string text = version + ".";
  size_t from = 0;
  for (int i = 0; i < numberCount && from < text.size(); ++i) {
    // The digits right before each point are a number. Other characters are ignored.
    const size_t point = text.find('.', from);
    size_t start = point;
    while (start > from && std::isdigit(static_cast<unsigned char>(text[start - 1]))) --start;
    // Fails if no digit stands right before the point, as in "1..2", or if the number is too large
    // for an int.
    if (std::from_chars(&text[start], &text[point], numberArray[i]).ec != std::errc()) {
      Log::Info("Error parsing version number: " + version);
      return false;
    }
    from = point + 1;
  }
  return true;
}

}  // namespace QX::Vesk::Core

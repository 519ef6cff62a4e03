/*
 * Asks a multiplication question in a platform message and tells the caller whether the right
 * answer was chosen. If killParentsLock is set, the caller gets true without a question.
 */
#include "QXBase/QXParentsLockManager.h"

#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLanguageManager.h"
#include "engine/math/Random.h"
#include "engine/platform/Platform.h"

namespace QX::Base {

void QXParentsLockManager::Initialize() {
  QXBase::Instance().RuntimeCoreData.parentsLockInformationData.apiVersion = "1";
}

void QXParentsLockManager::Show(std::function<void(bool)> outcome, const std::string&) {
  if (visible) return;
  if (QXBase::Instance().RuntimeCoreData.baseInformationData.killParentsLock) {
    if (outcome) outcome(true);
    return;
  }
  visible = true;
  const int a = Random::Range(6, 10), b = Random::Range(6, 10), right = Random::Range(0, 3);
  std::vector<std::string> answers;
  // The answers lie `a` apart, with the product at index `right`. For a = 7, b = 8 and right = 1
  // they are 49, 56 and 63. As `a` isn't zero, no two are equal.
  for (int i = 0; i < 3; ++i) answers.push_back(std::to_string(a * b + (i - right) * a));
  const auto localized = [](const char* text) { return QXBaseLanguageManager::Instance().GetModuleLocalizedText("QXBase", text); };
  answers.push_back(localized("Cancel"));  // closing the window counts as the last button, which must never be the right one
  Platform::Current().ShowMessage(localized("For grown-ups"), std::to_string(a) + " × " + std::to_string(b) + " = ?", answers,
                                  [outcome, right](int chosen) {
    // Reset before the callback, so that the callback can ask again.
    visible = false;
    if (outcome) outcome(chosen == right);
  });
}

}  // namespace QX::Base

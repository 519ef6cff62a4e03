#include "QXBase/QXParentsLockManager.h"

#include "QXBase/QXBase.h"
#include "engine/math/Random.h"
#include "engine/platform/Platform.h"

namespace QX::Base {

void QXParentsLockManager::Initialize() {
  QXBase::Instance().RuntimeCoreData.parentsLockInformationData.apiVersion = "1";
}

void QXParentsLockManager::Show(std::function<void(bool)> outcome, const std::string&) {
  if (visible) return;
  visible = true;
  const int a = Random::Range(6, 10), b = Random::Range(6, 10), right = Random::Range(0, 3);
  std::vector<std::string> answers;
  for (int i = 0; i < 3; ++i) answers.push_back(std::to_string(a * b + (i - right) * a));
  Platform::Current().ShowMessage("For grown-ups", std::to_string(a) + " × " + std::to_string(b) + " = ?", answers,
                                  [outcome, right](int chosen) {
    visible = false;
    if (outcome) outcome(chosen == right);
  });
}

}  // namespace QX::Base

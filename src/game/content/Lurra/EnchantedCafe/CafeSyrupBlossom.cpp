#include "game/content/Lurra/EnchantedCafe/CafeSyrupBlossom.h"

namespace QX::Vesk::Lurra {

void CafeSyrupBlossom::Describe(Description& d) {
  Component::Describe(d);
  d("flavor", flavor)("syrup", syrup)("pourTime", pourTime)("Pour", &CafeSyrupBlossom::Pour);
}

void CafeSyrupBlossom::Pour() {
  if (!syrup) return;
  syrup->SetHolder(this);
  syrup->Owner().SetActive(true);
  InvokeHelper::CancelInvoke(end);
  end = InvokeHelper::Invoke(this, &CafeSyrupBlossom::Stop, pourTime);
}

void CafeSyrupBlossom::Stop() {
  if (syrup) syrup->Owner().SetActive(false);
}

void CafeSyrupBlossom::OnHolderContactBegin(IVeskTriggerHolder* contactHolder) {
  if (auto* ball = dynamic_cast<CafeIcecreamBall*>(contactHolder)) ball->SetFlavor(flavor);
}

}  // namespace QX::Vesk::Lurra

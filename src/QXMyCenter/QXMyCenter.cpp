#include "QXMyCenter/QXMyCenter.h"

namespace QX::MyCenter {

void QXMyCenter::ShowMyCenter() {}
void QXMyCenter::HideMyCenter() {}
void QXMyCenter::HideMyCenterInstantly() {}

}  // namespace QX::MyCenter

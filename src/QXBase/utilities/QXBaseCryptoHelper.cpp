/*
 * Computes the MD5 digest of a text with GLib.
 */
#include "QXBase/utilities/QXBaseCryptoHelper.h"

#include <glib.h>

#include <memory>

namespace QX::Base {

std::string QXBaseCryptoHelper::MD5Hash(const std::string& text) {
  // GLib allocates the digits, so g_free must release them after they are copied into the result.
  const std::unique_ptr<char, void (*)(void*)> digits(
      g_compute_checksum_for_data(G_CHECKSUM_MD5, reinterpret_cast<const guchar*>(text.data()), text.size()), &g_free);
  return digits.get();
}

}  // namespace QX::Base

#pragma once
#include <string>

#include "common/NamedEnum.h"
#include "common/Prelude.h"

namespace QX::Base {

NAMED_ENUM(PopupConfigurationType, Default, Custom)

/// The picture above a message: the maker's mascots Brollo and Pobble in several poses.
NAMED_ENUM(HeaderIcons, None, Brollo_Jolly, Brollo_Smile, Brollo_Wave, Brollo_PointAt, Brollo_Pobble_Wave, Pobble_Annoyed,
           Pobble_Happy, Pobble_RedHat, Pobble_Smile)

/// The texts and the look of one message. Each message has its own PopupID.
class QXGenericPopupBaseConfiguration {
 public:
  long long PopupID = NextPopupID();
  std::string MessageText;      ///< may contain links, see UIClickableText
  std::string RightButtonText;
  std::string LeftButtonText;   ///< if empty, there is only the right button
  /// Swaps the buttons' places and colours, so that LeftButtonText looks like the normal choice. For questions whose right button
  /// deletes something.
  bool IsLeftPreferred = false;
  std::string WatermarkText;    ///< small code for the maker's support, such as an error number
  bool IsScalable = false;      ///< true: the message is as high as its text; false: it has a fixed size
  bool IsTransparent = false;   ///< true: the cover behind the message is more transparent

  virtual ~QXGenericPopupBaseConfiguration() = default;
  virtual PopupConfigurationType ConfigurationType() const = 0;
  void EnableMaxCameraDepth() { useMaxCameraDepth = true; }  ///< shows the message in front of all other messages and screens
  bool UseMaxCameraDepth() const { return useMaxCameraDepth; }

 protected:
  QXGenericPopupBaseConfiguration(std::string message, std::string right, std::string left, std::string watermark, bool scalable,
                                  bool transparent)
      : MessageText(std::move(message)), RightButtonText(std::move(right)), LeftButtonText(std::move(left)),
        WatermarkText(std::move(watermark)), IsScalable(scalable), IsTransparent(transparent) {}

 private:
  /// Returns the current time in units of 100 ns, but never the same number twice.
  static long long NextPopupID();
  bool useMaxCameraDepth = false;
};

class QXGenericPopupConfiguration : public QXGenericPopupBaseConfiguration {
 public:
  HeaderIcons HeaderIcon;
  QXGenericPopupConfiguration(std::string message, std::string right, HeaderIcons icon, std::string watermark, bool scalable,
                              bool transparent)
      : QXGenericPopupConfiguration(std::move(message), std::move(right), "", icon, std::move(watermark), scalable, transparent) {}
  QXGenericPopupConfiguration(std::string message, std::string right, std::string left, HeaderIcons icon, std::string watermark,
                              bool scalable, bool transparent)
      : QXGenericPopupBaseConfiguration(std::move(message), std::move(right), std::move(left), std::move(watermark), scalable, transparent),
        HeaderIcon(icon) {}
  PopupConfigurationType ConfigurationType() const override { return PopupConfigurationType::Default; }
};

/// A message with its own header instead of a mascot.
class QXGenericPopupCustomConfiguration : public QXGenericPopupBaseConfiguration {
 public:
  std::string CustomHeaderIconResourcesPath;  ///< name of the template that is shown as the header
  QXGenericPopupCustomConfiguration(std::string message, std::string right, std::string icon, std::string watermark, bool scalable,
                                    bool transparent)
      : QXGenericPopupCustomConfiguration(std::move(message), std::move(right), "", std::move(icon), std::move(watermark), scalable, transparent) {}
  QXGenericPopupCustomConfiguration(std::string message, std::string right, std::string left, std::string icon, std::string watermark,
                                    bool scalable, bool transparent)
      : QXGenericPopupBaseConfiguration(std::move(message), std::move(right), std::move(left), std::move(watermark), scalable, transparent),
        CustomHeaderIconResourcesPath(std::move(icon)) {}
  PopupConfigurationType ConfigurationType() const override { return PopupConfigurationType::Custom; }
};

}  // namespace QX::Base

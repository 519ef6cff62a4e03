#pragma once
#include <string>

#include "common/NamedEnum.h"
#include "common/Prelude.h"

namespace QX::Base {

NAMED_ENUM(PopupConfigurationType, Default, Custom)

/// Which of the maker's friends brings the message.
NAMED_ENUM(HeaderIcons, None, Brollo_Jolly, Brollo_Smile, Brollo_Wave, Brollo_PointAt, Brollo_Pobble_Wave, Pobble_Annoyed,
           Pobble_Happy, Pobble_RedHat, Pobble_Smile)

/// One message as it is asked for. Each gets a number of its own.
class QXGenericPopupBaseConfiguration {
 public:
  long long PopupID = NextPopupID();
  std::string MessageText;      ///< may hold links, see UIClickableText
  std::string RightButtonText;
  std::string LeftButtonText;   ///< empty: there is only the right button
  bool LeftInvites = false;     ///< where the right one deletes: the two change places, and so their colours
  std::string WatermarkText;    ///< small, for whoever helps the grown-ups
  bool IsScalable = false;      ///< as high as its text, or always the same size
  bool IsTransparent = false;   ///< how much is seen of what lies behind

  virtual ~QXGenericPopupBaseConfiguration() = default;
  virtual PopupConfigurationType ConfigurationType() const = 0;
  void EnableMaxCameraDepth() { useMaxCameraDepth = true; }  ///< over everything else
  bool UseMaxCameraDepth() const { return useMaxCameraDepth; }

 protected:
  QXGenericPopupBaseConfiguration(std::string message, std::string right, std::string left, std::string watermark, bool scalable,
                                  bool transparent)
      : MessageText(std::move(message)), RightButtonText(std::move(right)), LeftButtonText(std::move(left)),
        WatermarkText(std::move(watermark)), IsScalable(scalable), IsTransparent(transparent) {}

 private:
  /// The time in ticks of 100 ns, but never the same twice.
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

/// With a header of the asker's own.
class QXGenericPopupCustomConfiguration : public QXGenericPopupBaseConfiguration {
 public:
  std::string CustomHeaderIconResourcesPath;  ///< a template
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

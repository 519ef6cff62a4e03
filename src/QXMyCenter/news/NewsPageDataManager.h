#pragma once
#include <string>

#include "QXBase/web/WebQuestion.h"
#include "QXMyCenter/QXMyCenterData.h"
#include "engine/objects/Event.h"

namespace QX::MyCenter {

/// Loads the icon and the sticker of a news page, from the cache or from the web.
class NewsPageDataRequestProcessor {
 public:
  static constexpr const char *Classname = "NewsPageDataRequestProcessor", *moduleKey = "QXMyCenter";
  /// Called with the page's icon and its sticker, which may be empty. Raised again if the sticker arrives later.
  Event<SharedBytes, SharedBytes> OnNewsPageIconAndPromptIconRequestComplete;
  void HandleRequestNewsPageIconAndStickerIcon(const QXMyCenterNewsPageSingleData& page);
  void Forget();  ///< drops loaded pictures, and stops running requests
  const SharedBytes& GetNewsPageIconBytes() const { return newsPageIcon.bytes; }
  const SharedBytes& GetStickerIconBytes() const { return stickerIcon.bytes; }

 private:
  struct Icon { SharedBytes bytes; WebQuestion request; };
  void RequestIcon(Icon& icon, const std::string& iconUrl, const std::string& fileName);
  void SetBytes(Icon& icon, const SharedBytes& bytes);
  void CheckIfComplete();
  Icon newsPageIcon, stickerIcon;
};

/// Chooses the news page to show. Each time the backend sends its list, the next page is chosen.
class NewsPageDataManager {
 public:
  static constexpr const char *ClassName = "NewsPageDataManager", *NewsPageOrderIndexKey = "NewsPageOrderIndexKey";
  Event<SharedBytes, SharedBytes> OnNewsPageIconAndStickerIconLoaded;
  Event<> OnNoNews;
  void Initialize();
  void ApplyBackendData(QXMyCenterNewsPageData data);
  void LoadNewsPageIconAndStickerIconFromCache();
  bool GetNewsPageParentsLockOnEnter() const { return Page().parentsLockOnEnter; }
  bool NewsPageShouldHideAfterVisit() const { return Page().hideAfterVisit; }
  const std::string& GetNewsPageWebsiteUrl() const { return Page().websiteUrl; }
  bool GetNewsPageStickerStatus() const { return Page().stickerEnable; }
  const std::string& GetNewsPageStickerTitle() const { return Page().stickerTitle; }
  const std::string& GetNewsPageSpeechBubbleText() const { return Page().speechBubbleText; }

 private:
  const QXMyCenterNewsPageSingleData& Page() const;
  NewsPageDataRequestProcessor dataRequestProcessor;
  QXMyCenterNewsPageData newsPageData;
  int newsPageOrderIndex = 0;
};

}  // namespace QX::MyCenter

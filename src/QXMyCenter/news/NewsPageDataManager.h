#pragma once
#include <string>

#include "QXBase/web/WebQuestion.h"
#include "QXMyCenter/QXMyCenterData.h"
#include "engine/objects/Event.h"

namespace QX::MyCenter {

/// Fetches the two pictures of a news page, from the cache where they are.
class NewsPageDataRequestProcessor {
 public:
  static constexpr const char *Classname = "NewsPageDataRequestProcessor", *moduleKey = "QXMyCenter";
  /// The page's icon, and the sticker's picture or nothing. It may come once for each.
  Event<SharedBytes, SharedBytes> OnNewsPageIconAndPromptIconRequestComplete;
  void HandleRequestNewsPageIconAndStickerIcon(const QXMyCenterNewsPageSingleData& page);
  void Forget();  ///< what was fetched and what is still on its way
  const SharedBytes& GetNewsPageIconBytes() const { return newsPageIcon.bytes; }
  const SharedBytes& GetStickerIconBytes() const { return stickerIcon.bytes; }

 private:
  struct Icon { SharedBytes bytes; WebQuestion request; };
  void RequestIcon(Icon& icon, const std::string& iconUrl, const std::string& fileName);
  void SetBytes(Icon& icon, const SharedBytes& bytes);
  void CheckIfComplete();
  Icon newsPageIcon, stickerIcon;
};

/// Chooses the page to promote: the next one of the list with each answer of the backend, from run to run.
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

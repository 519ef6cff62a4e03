/*
 * Chooses one news page from the backend's list and gets its pictures from the cache or the web.
 * ApplyBackendData filters the list, moves on an index kept in Preferences and hands the chosen
 * page to the processor. Once the page icon has bytes, the processor raises its event, which
 * Initialize has tied to the manager's own event, so Initialize must run before data is applied.
 * An empty list leads to OnNoNews instead.
 */
#include "QXMyCenter/news/NewsPageDataManager.h"

#include <algorithm>

#include "QXBase/caching/QXBaseCacher.h"
#include "QXBase/ui/DownloadedPicture.h"
#include "QXMyCenter/QXMyCenterLogger.h"
#include "engine/data/Preferences.h"

namespace QX::MyCenter {

using Processor = NewsPageDataRequestProcessor;
using Manager = NewsPageDataManager;

// An empty address skips just that picture; the other one is still requested.
void Processor::HandleRequestNewsPageIconAndStickerIcon(const QXMyCenterNewsPageSingleData& page) {
  const auto request = [&](Icon& icon, const std::string& url, const char* what) {
    if (url.empty()) return QXMyCenterLogger::LogError(Classname, std::string(what) + " URL is null, please check backend-data!");
    RequestIcon(icon, url, QXBaseCacher::FileNameFor(url));
  };
  request(newsPageIcon, page.iconUrl, "News Page Icon");
  if (page.stickerEnable) request(stickerIcon, page.stickerImageUrl, "News Page Sticker Icon");
}

void Processor::RequestIcon(Icon& icon, const std::string& iconUrl, const std::string& fileName) {
  // Ends a request still running for this icon, so that a picture of an earlier page can't arrive
  // after the new one.
  icon.request.Stop();
  if (QXBaseCacher::Instance().IsCached(moduleKey, fileName)) {
    QXMyCenterLogger::Log(Classname, "Reading from cache for " + fileName + " Icon image.");
    QXBaseCacher::Instance().ReadFromCache(moduleKey, fileName, [this, &icon](auto& bytes) { if (bytes) SetBytes(icon, *bytes); });
    return CheckIfComplete();
  }
  // Copies fileName because the answer may come after this method has returned, while icon refers
  // to a member of the processor.
  icon.request.Ask(QXWebRequest::PictureRequestConfiguration(iconUrl), [this, &icon, fileName](const QXWebRequestResponseData& response) {
    // An answer that isn't a picture is refused before it reaches the cache, where it would be
    // found again next time.
    if (response.HasError || !IsPicture(response.BinaryData()))
      return QXMyCenterLogger::Log(Classname, fileName + " Icon Request failed with code: " + std::to_string(response.ResponseCode));
    QXMyCenterLogger::Log(Classname, fileName + " Icon has been downloaded");
    QXBaseCacher::Instance().WriteInBackground(moduleKey, fileName, response.BinaryData());
    SetBytes(icon, response.BinaryData());
  });
}

// Stops each request before clearing its bytes, as a late answer could fill them again.
void Processor::Forget() {
  for (Icon* icon : {&newsPageIcon, &stickerIcon}) {
    icon->request.Stop();
    icon->bytes = {};
  }
}

void Processor::SetBytes(Icon& icon, const SharedBytes& bytes) {
  icon.bytes = bytes;
  CheckIfComplete();
}
// A sticker that arrives before the page icon raises nothing and is handed over with the icon.
// Listeners must bear repeats: a cache hit leads here from SetBytes and again from RequestIcon.
void Processor::CheckIfComplete() {
  if (!newsPageIcon.bytes.Empty()) OnNewsPageIconAndPromptIconRequestComplete(newsPageIcon.bytes, stickerIcon.bytes);
}

void Manager::Initialize() {
  dataRequestProcessor.OnNewsPageIconAndPromptIconRequestComplete.Add(&OnNewsPageIconAndStickerIconLoaded, &Event<SharedBytes, SharedBytes>::Raise);
}

void Manager::ApplyBackendData(QXMyCenterNewsPageData data) {
  newsPageData = std::move(data);
  auto& pages = newsPageData.newsPageList;
  const std::vector<std::string> installedApps;  // always empty, as the device can't list its apps
  std::string found = "Found installed apps : \n";
  for (auto& app : installedApps) found += app + "\n ";
  QXMyCenterLogger::Log(ClassName, found);
  std::erase_if(pages, [&](auto& page) {
    const auto isInstalled = [&](auto& app) { return std::ranges::find(installedApps, app) != installedApps.end(); };
    // A page is dropped only if all its listed apps are installed. The check for an empty list is
    // needed because all_of is true for an empty range and would drop pages without conditions.
    return !page.excludeBasedOnInstalledApps.empty() && std::ranges::all_of(page.excludeBasedOnInstalledApps, isInstalled);
  });
  const int count = static_cast<int>(pages.size());
  if (Preferences::Has(NewsPageOrderIndexKey)) {
    const int next = Preferences::GetInt(NewsPageOrderIndexKey);
    // The list may have become shorter since the index was stored. With 3 pages, a stored 2 shows
    // page 2 and stores 3; next time 3 is out of range, so page 0 is shown and 1 is stored.
    newsPageOrderIndex = next >= 0 && next < count ? next : 0;
  }
  QXMyCenterLogger::Log(ClassName, "NewsPage index to show : " + std::to_string(newsPageOrderIndex));
  Preferences::Set(NewsPageOrderIndexKey, newsPageOrderIndex + 1);
  if (count == 0) {
    // Comes before OnNoNews, so that no late picture brings the news button back.
    dataRequestProcessor.Forget();
    OnNoNews();
  }
  if (newsPageOrderIndex < count) dataRequestProcessor.HandleRequestNewsPageIconAndStickerIcon(pages[newsPageOrderIndex]);
}

// Reads no file: it raises the event with the bytes the processor already holds, for a UI created
// after they arrived.
void Manager::LoadNewsPageIconAndStickerIconFromCache() {
  OnNewsPageIconAndStickerIconLoaded(dataRequestProcessor.GetNewsPageIconBytes(), dataRequestProcessor.GetStickerIconBytes());
}

// The reference may point into newsPageData, so it holds only until ApplyBackendData replaces the
// list. Copy what is needed for longer.
const QXMyCenterNewsPageSingleData& Manager::Page() const {
  // Returned if there is no page. Its default values still require the gate for grown-ups.
  static const QXMyCenterNewsPageSingleData none;
  const auto& pages = newsPageData.newsPageList;
  return newsPageOrderIndex < static_cast<int>(pages.size()) ? pages[newsPageOrderIndex] : none;
}

}  // namespace QX::MyCenter

/*
 * Runs a download with its own time limit: the constructor sends the request, and isDone adds up
 * game time, sends again when an attempt takes too long, and finally gives up.
 */
#include "common/behaviours/ExtendedWWW.h"

#include "engine/data/Http.h"
#include "engine/time/Time.h"

namespace QXCommon {

ExtendedWWW::ExtendedWWW(std::string url) : url(std::move(url)) { Send(); }
ExtendedWWW::~ExtendedWWW() { www->Abort(); }

void ExtendedWWW::Send() {
  www = HttpRequest::Get(url);
  www->timeout = 0;  // no limit for the request itself: isDone counts the time
  Http::Send(www);
}

const std::string& ExtendedWWW::Bytes() const { return www->response; }

bool ExtendedWWW::isDone() {
  timeSpent += Time::Delta();
  if (www->done) {
    // An answer that reports an error also ends the download; only silence leads to another
    // attempt.
    if (error.empty()) error = www->error;
    return true;
  }
  if (timeSpent <= timeOut) return false;
  www->Abort();
  // The first attempt isn't a retry, so the default values allow nine attempts of 3 seconds each.
  if (retries >= maxRetries) {
    error = "Timed out";
    return true;
  }
  timeSpent = 0;
  ++retries;
  Send();
  return false;
}

}  // namespace QXCommon

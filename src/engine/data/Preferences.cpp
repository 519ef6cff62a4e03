/*
 * Keeps the settings in memory as one JSON object, which the first access loads from the
 * platform's data folder. Getters read from that object and return the caller's fallback if there
 * is no usable value. Put and Delete change it and mark the store as changed, and Flush then
 * writes the whole object to the file.
 */
#include "engine/data/Preferences.h"

#include <cmath>
#include <optional>

#include "engine/data/Files.h"
#include "engine/data/Json.h"
#include "engine/data/Log.h"
#include "engine/platform/Platform.h"

namespace engine {
namespace {

struct Store {
  std::string file;
  Json values = Json::Object();
  bool changed = false;
};
std::optional<Store> store;

Store& Open() {
  if (store) return *store;
  // Creates the store before reading, so a missing file leaves an empty object and isn't looked
  // for again until Unload.
  store.emplace();
  store->file = Platform::Current().DataFolder() + "preferences.json";
  const auto text = Files::Read(store->file);
  if (!text) return *store;
  std::string error = "the file contains no JSON object";
  if (auto json = Json::Parse(*text, &error); json && json->IsObject()) {
    store->values = std::move(*json);
  } else {
    Log::Error(store->file + ": " + error + "; a copy is kept as preferences.json.broken");
    // Without this copy, the next Flush after a change would overwrite the broken text.
    Files::Write(store->file + ".broken", *text);
  }
  return *store;
}

void Put(std::string_view key, Json value) {
  auto& s = Open();
  const Json* old = s.values.Find(key);
  // Setting an equal value doesn't mark the store, which spares Flush a write.
  if (old && *old == value) return;
  s.values.Set(std::string(key), std::move(value));
  s.changed = true;
}

}  // namespace

int Preferences::GetInt(std::string_view key, int fallback) { return Open().values[key].Int(fallback); }
float Preferences::GetFloat(std::string_view key, float fallback) {
  return static_cast<float>(Open().values[key].Number(fallback));
}
std::string Preferences::GetText(std::string_view key, std::string_view fallback) {
  return Open().values[key].Text(fallback);
}
void Preferences::Set(std::string_view key, int value) { Put(key, value); }
void Preferences::Set(std::string_view key, float value) {
  if (std::isfinite(value)) Put(key, value);
  else Log::Error("preference " + std::string(key) + ": an infinite number or NaN can't be stored");
}
void Preferences::Set(std::string_view key, std::string_view value) { Put(key, std::string(value)); }
bool Preferences::Has(std::string_view key) { return Open().values.Has(key); }

void Preferences::Delete(std::string_view key) {
  if (!Has(key)) return;
  // Has has opened the store, so `store` isn't empty here.
  store->values.Remove(key);
  store->changed = true;
}

bool Preferences::Flush() {
  if (!store || !store->changed) return true;
  // If writing fails, `changed` stays true and a later Flush tries again.
  if (!Files::Write(store->file, store->values.Write())) return false;
  store->changed = false;
  return true;
}

void Preferences::Unload() { store.reset(); }

}  // namespace engine

/*
 * Subscribes at the start and writes one remote text to the log at each update; it changes
 * nothing.
 */
#include "game/core/world/RemoteSettingsTest.h"

#include "engine/data/Log.h"
#include "game/core/scenes/RemoteValues.h"

namespace QX::Vesk::Core {

void RemoteSettingsTest::Start() { RemoteValues::OnUpdated.AddOnce(this, &RemoteSettingsTest::OnUpdated); }

void RemoteSettingsTest::OnUpdated() { Log::Info(RemoteValues::GetText("VeskSeason")); }

}  // namespace QX::Vesk::Core

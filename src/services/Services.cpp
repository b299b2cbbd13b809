#include "services/Services.h"

#include <algorithm>
#include <array>
#include <stdexcept>

#include "engine/Log.h"
#include "services/LocalAdvertising.h"
#include "services/LocalAnalytics.h"
#include "services/LocalNotifications.h"
#include "services/LocalPushMessaging.h"
#include "services/LocalRemoteConfiguration.h"
#include "services/LocalReview.h"
#include "services/LocalScreen.h"
#include "services/LocalServiceCore.h"
#include "services/LocalStore.h"

namespace services {

namespace {

Services* current = nullptr;

constexpr float kLate = 20;

constexpr std::array kServices{"ads",       "store",         "remote", "core", "dependencies",
                               "analytics", "notifications", "review", "push"};

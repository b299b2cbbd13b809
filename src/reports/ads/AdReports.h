#pragma once

namespace services {
enum class AdFormat;
struct AdInfo;
}  // namespace services

namespace game {

/// Tells all analytics services what one piece of advertising earned.
void ReportAdRevenue(services::AdFormat format, const services::AdInfo& ad);

/// Tells that advertising was wanted, and whether there was any.
void ReportAdWatch(const char* countName, int count, const char* type);

}  // namespace game

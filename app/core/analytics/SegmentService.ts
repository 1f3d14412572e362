import type { AnalyticsClient } from '@/platform/analytics/types';

class SegmentAnalyticsService {
  client: AnalyticsClient | undefined;

  initAdvertisingId() {}
}

export const SegmentService = new SegmentAnalyticsService();

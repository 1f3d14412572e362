import { SegmentService } from '@/core/analytics/SegmentService';
import { config } from '@/core/config';
import { Logger } from '@/core/logging/Logger';
import { attribution } from '@/platform/attribution';
import type { InstallConversion } from '@/platform/attribution/types';

function trackFirstLaunch(conversion: InstallConversion) {
  // The flag comes as a boolean or as its text.
  if (String(conversion.is_first_launch) !== 'true') return;
  SegmentService.trackInstallAttributed({ ...conversion, once: true });
}

/** Starts install attribution and then, however that went, product analytics. */
export async function setupAppsflyer() {
  const started = await attribution
    .start({
      devKey: config.APPSFLYER_DEV_KEY,
      appId: config.APP_STORE_ID,
      onInstallConversion: trackFirstLaunch,
    })
    .catch((error) => Logger.ddReport(error));

  SegmentService.init();
  if (started) SegmentService.addAppsFlyer();
  SegmentService.updateUserListener();
}

/*
 * Puts the question to the user and passes the answer on. Facebook is told whether tracking is
 * granted, attribution the reverse: whether the advertising ID is disabled. A throw on the way
 * skips the remaining steps and ends in the log.
 */
import { Logger } from '@/core/logging/Logger';
import { attribution } from '@/platform/attribution';
import { facebook } from '@/platform/facebook';
import { trackingConsent } from '@/platform/trackingConsent';
import { SegmentService } from './SegmentService';

/** Asks the user and tells every service that tracks. Never rejects. */
export async function askForTrackingConsent() {
  try {
    const { granted } = await trackingConsent.request();
    facebook.setAdvertiserTrackingEnabled(granted);
    attribution.setAdvertisingIdDisabled(!granted);
    if (granted) SegmentService.initAdvertisingId();
  } catch (error) {
    Logger.ddReport({
      name: 'ATT Consent Error',
      message: `There was an error after requesting ATT permissions \n ${error}`,
    });
  }
}

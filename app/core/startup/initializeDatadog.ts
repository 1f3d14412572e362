/*
 * Starts monitoring, then adds the device's id and the running CodePush update as attributes. Both
 * additions wait for the start, and each catches its own failure and logs a warning, so neither
 * can stop the other or the startup.
 */
import { config, isProduction } from '@/core/config';
import { hasIgnorableErrorMessage } from '@/core/logging/hasIgnorableErrorMessage';
import { device } from '@/platform/device';
import { monitoring } from '@/platform/monitoring';
import { updates } from '@/platform/updates';

/**
 * Null drops the event; one whose message is not ignorable passes unchanged.
 */
const datadogErrorEventMapper = <Event extends { message: string }>(event: Event) =>
  hasIgnorableErrorMessage(event.message) ? null : event;

async function addDeviceId() {
  try {
    await monitoring.addAttributes({ deviceId: await device.uniqueId() });
  } catch (error) {
    monitoring.log('warn', 'Failed to set deviceId global attribute', { error: String(error) });
  }
}

async function addRunningUpdate() {
  try {
    const update = await updates.runningUpdate();
    // Running the embedded bundle is a normal state: it is logged as info, and no attributes are
    // set.
    if (!update) return monitoring.log('info', 'No CodePush update installed (running embedded bundle)');

    const attributes = {
      codepush_label: update.label,
      codepush_app_version: update.appVersion,
      codepush_description: update.description,
      codepush_is_first_run: update.isFirstRun,
    };
    await monitoring.addAttributes(attributes);
    monitoring.log('info', 'CodePush attributes set', attributes);
  } catch (error) {
    monitoring.log('warn', 'Failed to get CodePush metadata', { error: String(error) });
  }
}

/** Rejects when monitoring itself cannot start. */
export async function initializeDatadog() {
  const webDomain = config.WEB_URL_US.match(/^https?:\/\/(?:www\.)?([^/:]+)/)?.[1];

  await monitoring.initialize({
    clientToken: config.DD_CLIENT_TOKEN,
    applicationId: config.DD_RUM_APPLICATION_ID,
    environment: isProduction ? 'production' : 'staging',
    sessionSampleRate: isProduction ? 45 : 100,
    firstPartyHosts: webDomain ? [webDomain] : [],
    errorEventMapper: datadogErrorEventMapper,
  });
  await addDeviceId();
  await addRunningUpdate();
}

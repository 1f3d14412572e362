import { logSwitchedOff } from '@/platform/logSwitchedOff';
import { createViewTracker } from './createViewTracker';
import type { Monitoring, MonitoringSettings } from './types';
import { withoutSecrets } from './withoutSecrets';

type Kit = typeof import('@datadog/mobile-react-native');

let starting: Promise<Kit> | undefined;

async function start(settings: MonitoringSettings) {
  const kit: Kit = require('@datadog/mobile-react-native');
  // Every request is reported through this call; the kit's own mapper cannot change an address.
  const { startResource } = kit.DdRum;
  kit.DdRum.startResource = (key, method, address, ...rest) =>
    startResource(key, method, withoutSecrets(address), ...rest);

  await kit.DdSdkReactNative.initialize(
    new kit.CoreConfiguration(settings.clientToken, settings.environment, kit.TrackingConsent.GRANTED, {
      site: 'US1',
      verbosity: kit.SdkVerbosity.WARN,
      logsConfiguration: {},
      rumConfiguration: {
        applicationId: settings.applicationId,
        trackInteractions: true,
        // Else it calls a press by the control's label, and some labels tell of people.
        actionNameAttribute: 'monitored-as',
        trackResources: true,
        // Expo's `fetch` is native, and does not go through the XMLHttpRequest that the kit watches anyway.
        trackFetchResources: true,
        trackErrors: true,
        nativeCrashReportEnabled: true,
        sessionSampleRate: settings.sessionSampleRate,
        firstPartyHosts: settings.firstPartyHosts.map((match) => ({
          match,
          propagatorTypes: [kit.PropagatorType.DATADOG],
        })),
        errorEventMapper: settings.errorEventMapper,
      },
    }),
  );
  return kit;
}

/** Waits for a start that is under way. A failure is dropped: there is nowhere left to report it. */
async function send(call: (kit: Kit) => Promise<void>) {
  await starting?.then(call).catch(() => {});
}

export const monitoring: Monitoring = {
  async initialize(settings) {
    if (!settings.clientToken || !settings.applicationId) {
      return logSwitchedOff('Monitoring', 'Datadog client token and application id');
    }
    starting ??= start(settings);
    await starting;
  },
  async addAttributes(attributes) {
    await (await starting)?.DdSdkReactNative.addAttributes(attributes);
  },
  setUser: (user) => send((kit) => kit.DdSdkReactNative.setUserInfo(user)),
  clearUser: () => send((kit) => kit.DdSdkReactNative.clearUserInfo()),
  log: (level, message, attributes) => send((kit) => kit.DdLogs[level](message, attributes)),
  reportError: ({ message, kind, stack }) => send((kit) => kit.DdLogs.error(message, kind, '', stack)),
  // The kit takes only its own five sources, so ours travels as an attribute.
  trackError: (error, source, attributes) =>
    send((kit) =>
      kit.DdRum.addError(error.message, kit.ErrorSource.SOURCE, error.stack ?? '', {
        ...attributes,
        error_source: source,
      }),
    ),
  trackAction: (name, attributes) =>
    send((kit) => kit.DdRum.addAction(kit.RumActionType.CUSTOM, name, attributes)),
  trackViews: createViewTracker((key, name) => send((kit) => kit.DdRum.startView(key, name))),
};

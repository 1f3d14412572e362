import { init } from 'korvane';
import { LogBox } from 'react-native';
import { awsWafTokenRef } from '@/core/graphql/clientRef';
import { LinkHandler } from '@/core/links/LinkHandler';
import { localeStore } from '@/core/localization/localeStore';
import { Logger } from '@/core/logging/Logger';
import { initPusher } from '@/core/realtime/initPusher';
import { initFacebook } from '@/core/startup/initFacebook';
import { initializeDatadog } from '@/core/startup/initializeDatadog';
import { setupAppsflyer } from '@/core/startup/setupAppsflyer';
import { readStoredCopiesAhead } from '@/core/stores/storedCopies';
import { isZendeskNetworkError, zendeskService } from '@/core/zendeskService';
import { firewall } from '@/platform/firewall';
import { googleSignIn } from '@/platform/googleSignIn';
import { localNotifications } from '@/platform/localNotifications';
import { push } from '@/platform/push';
import { splash } from '@/platform/splash';
import { uncaughtErrors } from '@/platform/uncaughtErrors';
import { whenInFront } from '@/platform/whenInFront';
import { fillSlots } from './fillSlots';
import { startPushesAtSignIn } from './runReadySequence';
import { fetchScriptsAhead } from './scripts/fetchScriptsAhead';

/** Starts what lives as long as the process. Nothing is waited for: each service goes on by itself. */
export function startServices() {
  splash.hold();
  // The first component waits for the fonts, which by then are on their way.
  init().catch(() => {});
  void fetchScriptsAhead();
  fillSlots();
  readStoredCopiesAhead();
  googleSignIn.configure();
  firewall.onTokenReady(({ token, error }) => {
    if (error) Logger.ddReport({ name: 'AWS WAF TOKEN ERROR', message: error });
    else if (token) awsWafTokenRef.token = token;
  });
  initializeDatadog()
    .catch(() => {})
    .then(installGlobalErrorHandlers);
  // A push also starts the process, without a screen: that is no visit, and needs no live connection.
  whenInFront(() => {
    void setupAppsflyer();
    initPusher();
  });
  void localeStore.getState().initialize();
  initFacebook();
  LinkHandler.setPreInitializationListener(
    localNotifications.onForegroundEvent(LinkHandler.addPreInitializationNotification),
  );
  LinkHandler.keepEarlyLinks();
  push.ignoreBackgroundMessages();
  startPushesAtSignIn();
  LogBox.ignoreAllLogs();
  zendeskService.initialize().catch(logSupportChatFailure);
}

const REPORT_NAMES = { exception: 'Uncaught error', rejection: 'Unhandled promise rejection' };

function installGlobalErrorHandlers() {
  uncaughtErrors.listen((error, origin) => {
    // Anything can be thrown, and a report without a message would be dropped.
    const { message, stack } = Object(error) as Partial<Error>;
    Logger.ddReport({
      name: REPORT_NAMES[origin],
      message: message || (typeof error === 'string' && error) || REPORT_NAMES[origin],
      stacktrace: stack,
    });
  });
}

// Only for whoever watches the device's console: support chat starts again when it is opened.
function logSupportChatFailure(error: unknown) {
  if (isZendeskNetworkError(error)) {
    console.warn('Zendesk initialization skipped due to network issues - will retry when needed');
  } else {
    console.error('Zendesk failed to initialize at startup', error);
  }
}

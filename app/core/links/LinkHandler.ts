import { config } from '@/core/config';
import { UTM_PARAMS_KEY } from '@/core/constants';
import { clientRef } from '@/core/graphql/clientRef';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { whereabouts } from '@/core/navigation/whereabouts';
import { deviceTokenContext, updateDeviceTokenMutation } from '@/core/notifications/deviceTokenMutations';
import { forgetFormerPushes, inPushTurn, removePushTokens } from '@/core/notifications/formerPushes';
import { getAccessToken } from '@/core/session/accessToken';
import { getGhostUserStatus } from '@/core/session/ghostUser';
import type { RootNavigationRef } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import { links } from '@/platform/links';
import { localNotifications } from '@/platform/localNotifications';
import type { LocalNotificationEvent } from '@/platform/localNotifications/types';
import { push } from '@/platform/push';
import { storage } from '@/platform/storage';
import { checkNilOrEmpty } from './checkNilOrEmpty';
import { isForeign, tellForeign } from './foreignLink';
import { handleLinkUrl, LinkType, withoutCampaign } from './handleLinkUrl';
import { beginLink } from './latestLink';
import { openLink } from './openLink';
import { holdLinksAfterEachSignIn, signInForLink, whenLinksCanOpen } from './signInForLink';

/** The push token that the server last accepted. */
const TOKEN_KEY = 'fcmToken';
const PAYMENT_RETURN_HOSTS = ['safepay', 'stripe-redirect'];

type Unsubscribe = () => void;
type WithNavigation = { navigation?: RootNavigationRef | null };

/** Turns links and presses on notifications into navigation, and tells the server where to send pushes. */
export class LinkHandler {
  static navigation: RootNavigationRef | null = null;
  static foregroundListener: Unsubscribe | null = null;
  static preInitializationListener: Unsubscribe | null = null;
  static preInitializationNotifications: LocalNotificationEvent[] = [];
  static universalLinkListener: { remove: Unsubscribe } | null = null;
  static pendingDeepLink: string | null = null;
  static isProcessingPendingDeepLink = false;
  static authBootstrapComplete = false;

  static init({ navigation }: { navigation: RootNavigationRef }) {
    LinkHandler.navigation = navigation;
  }

  /** Keeps one link, the latest, until the sign-in check has finished. */
  static storePendingDeepLink(url: string | null | undefined) {
    if (!isForTheApp(url)) return;
    LinkHandler.pendingDeepLink = url;
    if (LinkHandler.authBootstrapComplete) void LinkHandler.processPendingDeepLink();
  }

  /**
   * Until `initListeners` takes over, a link that is pressed while the app starts waits like the one that started it.
   */
  static keepEarlyLinks() {
    LinkHandler.universalLinkListener = { remove: links.onLink(LinkHandler.storePendingDeepLink) };
  }

  static markAuthBootstrapComplete() {
    if (!LinkHandler.authBootstrapComplete) holdLinksAfterEachSignIn();
    LinkHandler.authBootstrapComplete = true;
  }

  /** With nothing pending this opens the link that started the app, however often it has been opened. */
  static async processPendingDeepLink() {
    if (LinkHandler.isProcessingPendingDeepLink) return;
    LinkHandler.isProcessingPendingDeepLink = true;
    const pending = LinkHandler.pendingDeepLink;
    LinkHandler.pendingDeepLink = null;
    try {
      const url = pending ?? (await links.getInitialLink().catch(report('Reading the initial link failed')));
      if (isForTheApp(url)) await LinkHandler.handleLink({ data: { url } });
    } finally {
      LinkHandler.isProcessingPendingDeepLink = false;
      if (LinkHandler.pendingDeepLink) void LinkHandler.processPendingDeepLink();
    }
  }

  /**
   * Opens what the link names: at once, or as soon as its screen would stay, unless another link has come by then.
   * Never rejects.
   */
  static async handleLink({ data }: { data?: { url?: string } }) {
    if (typeof data?.url !== 'string') return;
    const link = handleLinkUrl(data.url);
    // A campaign keeps its credit until another one brings the person back.
    if (checkNilOrEmpty(link.utmParams)) {
      storage
        .setItem(UTM_PARAMS_KEY, JSON.stringify(link.utmParams))
        .catch(report('Storing the campaign failed'));
    }
    if (link.type === LinkType.Empty) return;

    const isOutdated = beginLink();
    const isAllowed = () => !link.requiresAuth || userStore.getState().user !== null;
    async function open() {
      await whenLinksCanOpen();
      if (isOutdated() || !isAllowed()) return;
      await openLink(link, isOutdated).catch(report(`Opening a ${LinkType[link.type]} link failed`));
    }

    // The sign-in check's screen would land on top of the link's.
    await whereabouts.when(whereabouts.hasFirstScreen);
    if (isForeign(data.url, link.params)) {
      if (!isOutdated()) tellForeign();
    } else if (isAllowed()) await open();
    // A sign-in takes its time, and must not hold up other links.
    else if (!isOutdated()) void signInForLink().then(open);
  }

  /**
   * Registers this phone for the signed-in user's pushes, where they are allowed; with `unlessKnown`, only if the
   * server hasn't accepted its token yet. Never rejects.
   */
  static handleDeviceToken({ unlessKnown = false } = {}) {
    return inPushTurn('Handle device token error', async () => {
      if (await getGhostUserStatus()) return;
      if ((await LinkHandler.checkPermission()) === 'authorized')
        await LinkHandler._updateDeviceToken(unlessKnown);
    });
  }

  static _clearListeners() {
    LinkHandler._clearNotificationListeners();
    LinkHandler.universalLinkListener?.remove();
    LinkHandler.universalLinkListener = null;
  }

  private static _clearNotificationListeners() {
    LinkHandler.foregroundListener?.();
    LinkHandler.preInitializationListener?.();
    LinkHandler.foregroundListener = null;
    LinkHandler.preInitializationListener = null;
  }

  static addPreInitializationNotification(event: LocalNotificationEvent) {
    LinkHandler.preInitializationNotifications.push(event);
  }

  static setPreInitializationListener(unsubscribe: Unsubscribe) {
    LinkHandler.preInitializationListener = unsubscribe;
  }

  static _handleForegroundEvent({ type, detail }: LocalNotificationEvent) {
    if (type === 'press') void LinkHandler.handleLink({ data: detail.notification?.data });
  }

  static _handlePreInitializationNotifications() {
    if (!LinkHandler.navigation) return;
    for (const event of LinkHandler.preInitializationNotifications.splice(0)) {
      LinkHandler._handleForegroundEvent(event);
    }
  }

  static async initNotifications() {
    LinkHandler._clearNotificationListeners();
    LinkHandler.foregroundListener = localNotifications.onForegroundEvent(LinkHandler._handleForegroundEvent);
    LinkHandler._handlePreInitializationNotifications();
  }

  static setNavigation({ navigation }: WithNavigation = {}) {
    if (navigation) LinkHandler.init({ navigation });
    LinkHandler._handlePreInitializationNotifications();
  }

  static async initListeners({ navigation }: WithNavigation = {}) {
    try {
      LinkHandler.setNavigation({ navigation });
      LinkHandler._clearListeners();
      // A press that comes before `initNotifications` must not be lost.
      LinkHandler.setPreInitializationListener(
        localNotifications.onForegroundEvent(LinkHandler.addPreInitializationNotification),
      );
      LinkHandler.universalLinkListener = {
        remove: links.onLink((url) => {
          if (isForTheApp(url)) void LinkHandler.handleLink({ data: { url } });
        }),
      };
    } catch (error) {
      Logger.error('Init link listeners error', error);
    }
  }

  static checkPermission() {
    return push.checkPermission();
  }

  static async _setToken(token: string) {
    await storage.setItem(TOKEN_KEY, token).catch(report('Storing the push token failed'));
  }

  /** Asked anew each time: where Braze receives the pushes, nobody tells us that the token has changed. */
  static async _getToken() {
    return (await push.getToken().catch(report('Getting the push token failed'))) ?? readRegisteredToken();
  }

  static async _updateDeviceToken(unlessKnown = false) {
    const hasSignedOut = watchSession();
    const token = await LinkHandler._getToken();
    if (unlessKnown && token === (await readRegisteredToken())) return;
    // The push service can take its time, and the request would go out in the name of whoever is there by then.
    if (hasSignedOut()) throw new Error('The session ended before the push token came.');
    const { client } = clientRef;
    if (!client || !token) throw new Error('There is no push token, or no client to send it with.');
    await client.mutate({
      mutation: updateDeviceTokenMutation,
      variables: { device_token: token },
      context: deviceTokenContext,
    });
    await LinkHandler._setToken(token);
    await forgetFormerPushes();
  }

  /**
   * For whoever signs out, which need not wait: without a connection the server hears of it at the next start.
   * Never rejects.
   */
  static removeDeviceToken() {
    // Read before the sign-out forgets them.
    const session = Promise.all([getAccessToken(), getGhostUserStatus()]);
    return inPushTurn('Remove device token error', async () => {
      const [token, isGhost] = await session;
      if (!token || isGhost) return;
      // The current one too: the server may have taken it without its answer reaching us.
      const pushTokens = [await readRegisteredToken(), await LinkHandler._getToken()].filter(
        (each) => each !== null,
      );
      await storage.removeItem(TOKEN_KEY).catch(report('Forgetting the push token failed'));
      await removePushTokens({ ...token, pushTokens: [...new Set(pushTokens)] });
    });
  }
}

/** Attribution links and the way back from a bank's page belong to their own kits. */
function isForTheApp(url: unknown): url is string {
  if (typeof url !== 'string' || url === '' || withoutCampaign(url).includes('onelink')) return false;
  return !PAYMENT_RETURN_HOSTS.some((host) => url.startsWith(`${config.URL_SCHEME}://${host}`));
}

const readRegisteredToken = () => storage.getItem(TOKEN_KEY).catch(report('Reading the push token failed'));

const report = (message: string) => (error: unknown) => {
  Logger.ddReport({ name: 'LinkHandler', message, stacktrace: error });
  return null;
};

import { network } from '@/platform/network';
import { secureStore } from '@/platform/secureStore';
import { supportChat } from '@/platform/supportChat';
import { config } from './config';
import { delay } from './delay';
import { Logger } from './logging/Logger';
import { userStore } from './stores/userStore';

const PRE_WAIT_MS = 3000;
const MISSING_KEY = 'Zendesk channel key is missing';
/** Whose conversation the kit holds, empty for a visitor's. A sign-out without a connection can't end it. */
const OWNER_KEY = 'support-chat-owner';
const UNKNOWN_HOST = /Unable to resolve host|UnknownHostException/;
/** For the user, who can mend this themselves. */
export const NO_CONNECTION =
  'Unable to connect to support. Please check your internet connection and try again.';

const messageOf = (error: unknown) => String((error as Partial<Error> | undefined)?.message);

export const isZendeskNetworkError = (error: unknown) =>
  UNKNOWN_HOST.test(messageOf(error)) || messageOf(error).includes('No network connectivity');

class ZendeskService {
  private isInitialized = false;
  private initializationPromise: Promise<void> | null = null;
  private readonly maxRetryAttempts = 3;
  private ending: Promise<void> = Promise.resolve();

  /** Callers share one chain of attempts; after a failed one, the next call starts afresh. */
  initialize() {
    this.initializationPromise ??= this.performInitialization().catch((error) => {
      this.initializationPromise = null;
      throw error;
    });
    return this.initializationPromise;
  }

  async openMessagingView() {
    try {
      if (!this.isInitialized) {
        Logger.info('Zendesk not initialized, attempting to initialize now');
        await this.initialize();
      }
      await this.ending;
      await this.takeOver();
      await supportChat.openMessagingView();
    } catch (error) {
      Logger.error('Error opening Zendesk messaging view:', error);
      throw isZendeskNetworkError(error) ? new Error(NO_CONNECTION) : error;
    }
  }

  /** For a sign-out: the next person on this phone must not read the last one's conversation. Never rejects. */
  async endSession() {
    // A kit that has not started can't, and `takeOver` makes up for it.
    if (!this.isInitialized) return;
    this.ending = this.forgetConversation().catch((error) =>
      Logger.error('Error ending the Zendesk session:', error),
    );
    await this.ending;
  }

  isReady() {
    return this.isInitialized;
  }

  reset() {
    this.isInitialized = false;
    this.initializationPromise = null;
  }

  private async forgetConversation() {
    await supportChat.logout();
    await secureStore.removeItem(OWNER_KEY);
  }

  private async takeOver() {
    const owner = String(userStore.getState().user?.id ?? '');
    const former = await secureStore.getItem(OWNER_KEY).catch(() => null);
    // A visitor who signs in goes on with their own conversation.
    if (former && former !== owner) await this.forgetConversation();
    await secureStore.setItem(OWNER_KEY, owner).catch(() => {});
  }

  private async checkNetworkConnectivity() {
    try {
      return await network.reachesInternet();
    } catch (error) {
      Logger.error('Error checking network connectivity:', error);
      return false;
    }
  }

  private async performInitialization(attempt = 1): Promise<void> {
    try {
      if (!(await this.checkNetworkConnectivity())) throw new Error('No network connectivity available');

      const channelKey = config.ZENDESK_ANDROID_CHANNEL;
      if (!channelKey && supportChat.needsChannelKey) {
        Logger.error(MISSING_KEY);
        throw new Error(MISSING_KEY);
      }

      await delay(PRE_WAIT_MS);
      await supportChat.initialize({ channelKey });
      this.isInitialized = true;
      Logger.info('Zendesk initialized successfully');
    } catch (error) {
      Logger.error('Error initializing Zendesk:', error);
      if (isZendeskNetworkError(error)) {
        Logger.warn('Network connectivity issue - not retrying Zendesk initialization');
        throw error;
      }
      // No build gets its key later, and whoever has asked for the chat waits for an answer.
      if (messageOf(error) === MISSING_KEY) throw error;
      if (attempt >= this.maxRetryAttempts) {
        Logger.error('Zendesk initialization failed after maximum retry attempts');
        throw error;
      }
      const pause = 2 ** attempt * 1000;
      Logger.info(`Retrying Zendesk in ${pause} ms (attempt ${attempt + 1} of ${this.maxRetryAttempts})`);
      await delay(pause);
      return this.performInitialization(attempt + 1);
    }
  }
}

export const zendeskService = new ZendeskService();

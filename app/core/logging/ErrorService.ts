import { TIME_SHOW_ALERT } from '@/core/constants';
import { systemAlert } from '@/platform/systemAlert';
import { getErrorMessage, UNAUTHENTICATED } from './getErrorMessage';
import { Logger } from './Logger';

type Context = {
  /** Resolves to "ok" when a fresh access token was obtained. */
  refreshToken(navigation: unknown): Promise<unknown>;
};

type Handling = {
  error: unknown;
  /** Tries again, after the token was refreshed. */
  callback?(): void;
  showAlert?: boolean;
  navigation?: unknown;
  onNotSuccess?(): void;
  /** Runs first in every case, to end a loading state for one. */
  setStateCallback?(): void;
  customErrorMessage?: string;
};

let context: Context | undefined;

/** What a screen does with an error that it has no better answer to. */
export const ErrorService = {
  init(options: { context: Context }) {
    context = options.context;
  },

  async handleError(handling: Handling) {
    Logger.error(handling.error);
    const text = getErrorMessage(handling.error);
    if (text === UNAUTHENTICATED) return retryWithFreshToken(handling).catch(Logger.error);

    handling.setStateCallback?.();
    const title = handling.customErrorMessage || text || 'Something went wrong.';
    if (handling.showAlert && title !== 'Network error')
      setTimeout(() => systemAlert.show(title), TIME_SHOW_ALERT);
  },
};

async function retryWithFreshToken({ setStateCallback, navigation, callback, onNotSuccess }: Handling) {
  setStateCallback?.();
  if ((await context?.refreshToken(navigation)) === 'ok') callback?.();
  else onNotSuccess?.();
}

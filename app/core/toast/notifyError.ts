import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { hasIgnorableErrorMessage } from '@/core/logging/hasIgnorableErrorMessage';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { showToast } from './showToast';
import { ToastTypes } from './ToastTypes';
import { UNANSWERED, UNCERTAIN } from './tellRefusal';

const VISIBLE_MS = 3000;

/** The server's words, where it has refused. */
function reasonOf(error: unknown) {
  if (error instanceof Error && !isServerRefusal(error)) return UNANSWERED;
  const { message } = (error ?? {}) as { message?: unknown };
  return typeof message === 'string' && message ? message : undefined;
}

/** For a failure that its screen tells. */
export function reportError(name: string, error: unknown, variables: object) {
  Logger.error(error);
  if (hasIgnorableErrorMessage((error as { message?: unknown } | undefined)?.message)) return;
  Logger.ddReport({ name, message: `Error ${toLogJson(error)}. Variables ${toLogJson(variables)}` });
}

/** Tells the host that something was not done, and reports why. `error` is what was thrown, or the server's refusal. */
export function notifyError(text: string, name: string, error: unknown, variables: object = {}) {
  const reason = reasonOf(error);
  const text2 = reason && !text.includes(reason) ? reason : undefined;
  showToast({ type: ToastTypes.API_ERROR, text1: text, text2, visibilityTime: VISIBLE_MS });
  reportError(name, error, variables);
}

/** The same for a change, which may have been made all the same if its answer got lost. */
export function notifyUnsaved(text: string, name: string, error: unknown, variables: object = {}) {
  if (!(error instanceof Error && mayStillHappen(error))) return notifyError(text, name, error, variables);
  showToast({ type: ToastTypes.API_ERROR, text1: UNCERTAIN });
  reportError(name, error, variables);
}

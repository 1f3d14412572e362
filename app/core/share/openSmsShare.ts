import { Logger } from '@/core/logging/Logger';
import { shareTargets } from '@/platform/share';

type Options = {
  /** Where the phone has no app for texts, or it does not open. */
  onFallback?(): unknown;
};

/** Writes a text message to nobody yet. */
export async function openSmsShare(text: string, { onFallback }: Options = {}) {
  try {
    const { success, message } = await shareTargets.textMessage({ recipient: '', message: text });
    // Without a reason, the person just went back.
    if (success || !message) return;
  } catch (error) {
    Logger.error(error);
  }
  await onFallback?.();
}

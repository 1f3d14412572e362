import { Logger } from '@/core/logging/Logger';
import { shareTargets } from '@/platform/share';

type Options = {
  /** Where the phone has no app for texts, or it does not open. */
  onFallback?(): unknown;
};

/** Writes a text message to nobody yet. */
export async function openSmsShare(text: string, { onFallback }: Options = {}) {
  try {
    const { success } = await shareTargets.textMessage({ recipient: '', message: text });
    if (success) return;
  } catch (error) {
    Logger.error(error);
  }
  await onFallback?.();
}

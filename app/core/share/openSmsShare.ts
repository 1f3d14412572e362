import { Logger } from '@/core/logging/Logger';
import { links } from '@/platform/links';

type Options = {
  /** Where the phone has no app for texts, or it does not open. */
  onFallback?(): unknown;
};

/** Writes a text message to nobody yet. */
export async function openSmsShare(text: string, { onFallback }: Options = {}) {
  try {
    const address = `sms:?body=${encodeURIComponent(text)}`;
    if (await links.canOpen(address)) return await links.open(address);
  } catch (error) {
    Logger.error(error);
  }
  await onFallback?.();
}

import { Logger } from '@/core/logging/Logger';
import { links } from '@/platform/links';

/** Opens an address outside the app, if the phone has something for it. */
export async function openIfPossible(address: string) {
  try {
    if (await links.canOpen(address)) await links.open(address);
  } catch (error) {
    Logger.error(error);
  }
}

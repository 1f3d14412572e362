import { Logger } from '@/core/logging/Logger';
import { links } from '@/platform/links';

/** Opens an address outside the app. False if the phone has nothing for it. */
export async function openIfPossible(address: string): Promise<boolean> {
  try {
    if (!(await links.canOpen(address))) return false;
    await links.open(address);
    return true;
  } catch (error) {
    Logger.error(error);
    return false;
  }
}

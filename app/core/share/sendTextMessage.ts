import { Logger } from '@/core/logging/Logger';
import { showError } from '@/core/toast/showError';
import { shareTargets } from '@/platform/share';
import type { TextMessage } from '@/platform/share/types';
import { systemAlert } from '@/platform/systemAlert';

/** Hands a text to the phone's app for them. Gives whether it took it; else the person has heard why. */
export async function sendTextMessage(text: TextMessage): Promise<boolean> {
  try {
    const { success, message } = await shareTargets.textMessage(text);
    // Whoever just goes back needs no alert that says so.
    if (!success && message) systemAlert.show('', message);
    return success;
  } catch {
    // In the phone's own words the numbers could stand.
    Logger.ddReport(new Error('No text message could be opened.'));
    showError('Your text message could not be opened. Please try again.');
    return false;
  }
}

import { Logger } from '@/core/logging/Logger';
import { showError } from '@/core/toast/showError';
import { shareTargets } from '@/platform/share';
import type { TextMessage } from '@/platform/share/types';
import { systemAlert } from '@/platform/systemAlert';

/**
 * Opens the phone's app for texts, with this one written in it. False where that failed; the person has then read
 * why. Whether the text was sent, the phone doesn't tell.
 */
export async function sendTextMessage(text: TextMessage): Promise<boolean> {
  try {
    const { success, message } = await shareTargets.textMessage(text);
    if (message) systemAlert.show('', message);
    return success;
  } catch {
    // Not the phone's own error, which may contain the recipients' numbers.
    Logger.ddReport(new Error('No text message could be opened.'));
    showError('Your text message could not be opened. Please try again.');
    return false;
  }
}

/*
 * Copies a link to the clipboard and tells the outcome in a toast; a failed copy is logged rather
 * than thrown, so callers need not catch it.
 */
import { Logger } from '@/core/logging/Logger';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { clipboard } from '@/platform/clipboard';

export async function copyLink(link: string, success = 'Link copied') {
  try {
    await clipboard.copy(link);
    showToast({ type: ToastTypes.SUCCESS, text1: success, position: 'bottom' });
  } catch (error) {
    Logger.error(error);
    showToast({ type: ToastTypes.ERROR, text1: 'Could not copy the link', position: 'bottom' });
  }
}

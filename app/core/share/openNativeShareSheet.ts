import { Logger } from '@/core/logging/Logger';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { shareSheet } from '@/platform/share';
import type { ShareContent } from '@/platform/share/types';

type Options = ShareContent & {
  /** Shows the phone's own message where it could not share. */
  showErrorToast?: boolean;
  /** Runs just before the sheet opens. */
  onBeforeShare?(): void;
};

/** Offers something to the phone's other apps. Gives nothing where the sheet could not be opened. */
export async function openNativeShareSheet({
  message,
  url,
  type,
  failOnCancel = false,
  showErrorToast = false,
  onBeforeShare,
}: Options) {
  try {
    onBeforeShare?.();
    const result = await shareSheet.open({
      ...(message !== undefined && { message }),
      ...(url !== undefined && { url }),
      ...(type !== undefined && { type }),
      failOnCancel,
    });
    if (showErrorToast && !result.success && result.message) {
      showToast({ type: ToastTypes.ERROR, text1: result.message });
    }
    return result;
  } catch (error) {
    Logger.error(error);
  }
}

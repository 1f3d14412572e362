import { Logger } from '@/core/logging/Logger';
import { shareSheet } from '@/platform/share';
import type { ShareResult } from '@/platform/share/types';

type Options = { message?: string; onSuccess?(): void; onError?(result: ShareResult): void };

/** Shares a text through the phone's sheet. One that cannot be opened calls neither callback. */
export async function doShareLink({ message = '', onSuccess, onError }: Options) {
  let result: ShareResult;
  try {
    result = await shareSheet.open({ message });
  } catch (error) {
    Logger.error(error);
    return;
  }
  if (result.success) onSuccess?.();
  else onError?.(result);
}

import { showError } from '@/core/toast/showError';
import type { ShareResult } from '@/platform/share/types';
import { openNativeShareSheet } from './openNativeShareSheet';

type Options = { message?: string; onSuccess?(): void; onError?(result: ShareResult): void };

/** Shares a text through the phone's sheet. One that cannot be opened is told here, and calls neither callback. */
export async function doShareLink({ message = '', onSuccess, onError }: Options) {
  const result = await openNativeShareSheet({ message });
  if (!result) showError('Your link could not be shared. Please try again.');
  else if (result.success) onSuccess?.();
  else onError?.(result);
}

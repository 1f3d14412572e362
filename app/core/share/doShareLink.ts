import type { ShareResult } from '@/platform/share/types';
import { openNativeShareSheet } from './openNativeShareSheet';

type Options = { message?: string; onSuccess?(): void; onError?(result: ShareResult): void };

/** Shares a text through the phone's sheet. One that cannot be opened calls neither callback. */
export async function doShareLink({ message = '', onSuccess, onError }: Options) {
  const result = await openNativeShareSheet({ message });
  if (result?.success) onSuccess?.();
  else if (result) onError?.(result);
}

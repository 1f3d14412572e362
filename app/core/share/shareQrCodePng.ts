import { Logger } from '@/core/logging/Logger';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { files } from '@/platform/files';
import { openNativeShareSheet } from './openNativeShareSheet';
import { keepFile, removeLater } from './removeLater';

type Options = {
  /** With or without the head of a `data:` address. */
  base64Png: string;
  /** The file's name, as the other app may show it. */
  cacheBasename: string;
  /** Where there is no picture. */
  onFallback?(): unknown;
  errorToastText?: string;
};

export async function shareQrCodePng({
  base64Png,
  cacheBasename,
  onFallback,
  errorToastText = 'Could not share QR code',
}: Options) {
  const base64 = base64Png.replace(/^data:image\/\w+;base64,/, '');
  if (!base64) {
    await onFallback?.();
    return;
  }

  const path = `${files.cachesFolder}/${cacheBasename}`;
  keepFile(path);
  try {
    await files.writeBase64(path, base64);
    const result = await openNativeShareSheet({ url: `file://${path}`, type: 'image/png' });
    if (!result) throw new Error('The share sheet could not be opened.');
  } catch (error) {
    Logger.error(error);
    showToast({ type: ToastTypes.ERROR, text1: errorToastText, position: 'bottom' });
  }
  removeLater(path);
}

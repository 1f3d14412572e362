/*
 * Downloads the sign into the cache folder and hands that file to the gallery. Success, a declined
 * save and an error each end in their own message to the host.
 */
import { handleImagePickerError } from '@/components/image/handleImagePickerError';
import { config } from '@/core/config';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { Logger } from '@/core/logging/Logger';
import { files } from '@/platform/files';
import { gallery } from '@/platform/gallery';
import { systemAlert } from '@/platform/systemAlert';

const SIGN_URL = `${config.LAGUNEX_STATIC_BASE_URL}listing-management/paper-sign.png`;

/** Puts the sign to print into the phone's gallery, and tells the host how it went. Never rejects. */
export async function savePaperSign() {
  try {
    const path = `${files.cachesFolder}/paper-sign.png`;
    const { status } = await files.download(SIGN_URL, path);
    // An answer such as 404 is turned into an error here, so it is logged and reported below and
    // the file never reaches the gallery.
    if (status !== 200) throw new Error(`Download failed with status: ${status}`);

    // A false result is treated as missing permission and skips the error log.
    if (await gallery.save(path)) systemAlert.show('Success', 'Image saved to your gallery!');
    else handleImagePickerError({ code: 'E_NO_LIBRARY_PERMISSION' });
  } catch (error) {
    Logger.ddReport({
      name: 'onboarding-welcome-kit',
      message: `Failed to download image ${SIGN_URL}: ${getErrorMessage(error)}`,
      stacktrace: error instanceof Error ? error.stack : undefined,
    });
    systemAlert.show('Error', 'Failed to download image. Please try again.');
  }
}

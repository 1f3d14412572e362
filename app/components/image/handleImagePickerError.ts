/*
 * Sorts a picker failure by its `code` into silence, a permission alert with a way to the
 * settings, or a general alert with the error's own message.
 */
import { device } from '@/platform/device';
import { systemAlert } from '@/platform/systemAlert';

type PickerError = { code?: string; message?: string };

/** Takes whatever the photo picker threw, and tells the user unless they cancelled. */
export function handleImagePickerError(error: unknown) {
  // Null and undefined become an empty object, because destructuring them would throw. They then
  // fall to the default case with an empty message.
  const { code, message = '' } = (error ?? {}) as PickerError;

  switch (code) {
    case 'E_PICKER_CANCELLED':
      return;
    case 'E_NO_CAMERA_PERMISSION':
      return askToEnable('Camera');
    case 'E_NO_LIBRARY_PERMISSION':
      return askToEnable('Photos');
    default:
      return systemAlert.show('Something went wrong', message, [{ text: 'OK' }]);
  }
}

function askToEnable(kind: string) {
  systemAlert.show(
    `Enable ${kind} permissions`,
    `You need to enable Lagunex to access your ${kind} in device settings.`,
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Open settings', onPress: () => void device.openAppSettings() },
    ],
  );
}

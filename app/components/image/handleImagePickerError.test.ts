/*
 * Runs the handler against the platform simulator and reads back the alerts it recorded. One table
 * covers the two permission codes, whose alerts lead to the app settings; the other sets a cancel
 * against an ordinary error and a bare `undefined`. The reset before each case lets the exact call
 * counts hold.
 */
import { simulator } from '@/platform/simulator';
import type { ShownAlert } from '@/platform/systemAlert/types';
import { handleImagePickerError } from './handleImagePickerError';

const alerts = () => simulator.calls('systemAlert').map(({ details }) => details as ShownAlert);

beforeEach(simulator.reset);

test.each([
  ['E_NO_CAMERA_PERMISSION', 'Camera'],
  ['E_NO_LIBRARY_PERMISSION', 'Photos'],
])('%s leads to the settings', (code, kind) => {
  handleImagePickerError({ code });
  expect(alerts()).toMatchObject([
    {
      title: `Enable ${kind} permissions`,
      message: `You need to enable Lagunex to access your ${kind} in device settings.`,
      buttons: [{ text: 'Cancel' }, { text: 'Open settings' }],
    },
  ]);

  // The settings open on a press alone. A missing button would be skipped by the optional chain
  // and leave no call to count.
  alerts()[0]?.buttons[1]?.onPress?.();
  expect(simulator.calls('device', 'openAppSettings')).toHaveLength(1);
});

test.each([
  [{ code: 'E_PICKER_CANCELLED' }, []],
  [new Error('No space left'), [{ title: 'Something went wrong', message: 'No space left' }]],
  [undefined, [{ title: 'Something went wrong', message: '' }]],
])('only a cancel stays silent: %p', (error, expected) => {
  handleImagePickerError(error);
  expect(alerts()).toMatchObject(expected);
});

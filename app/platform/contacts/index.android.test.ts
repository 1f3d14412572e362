/*
 * Plays a permission request by somebody who has refused before, with the native module, the app's
 * own alert and the system's question replaced by fakes. "Allow" has to reach Android once, and
 * "No" has to end the request before it gets there.
 */
import { PermissionsAndroid, TurboModuleRegistry } from 'react-native';
import { systemAlert } from '@/platform/systemAlert';
import { contacts } from './index.android';

jest.mock('expo-contacts', () => ({ Contact: {}, ContactField: {} }));

const rationale = {
  title: 'Contacts',
  message: 'For invites.',
  buttonPositive: 'Allow',
  buttonNegative: 'No',
};

test.each([
  ['Allow', 'blocked', 1],
  ['No', 'denied', 0],
])(
  'who has refused before, and now answers "%s", is asked by Android accordingly',
  async (choice, expected, times) => {
    jest
      .spyOn(TurboModuleRegistry, 'get')
      .mockReturnValue({ shouldShowRequestPermissionRationale: async () => true } as never);
    jest.spyOn(systemAlert, 'show').mockImplementation((_title, _message, buttons) => {
      buttons?.find(({ text }) => text === choice)?.onPress?.();
    });
    const ask = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('never_ask_again');
    // The spy may be the one from the row before, whose single call would spoil the 0 expected for
    // "No".
    ask.mockClear();

    expect(await contacts.requestPermission(rationale)).toBe(expected);
    expect(ask).toHaveBeenCalledTimes(times);
  },
);

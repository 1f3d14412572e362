/*
 * Sends the phone to the background and back in one zone after another, and checks the name that
 * the device then gives. The steps build on each other, because the module keeps the latest zone
 * from one to the next.
 */
import { getCalendars } from 'expo-localization';
import { AppState } from 'react-native';

jest.mock('expo-localization', () => ({
  ...jest.requireActual('expo-localization'),
  getCalendars: jest.fn(() => [{ timeZone: 'America/New_York' }]),
}));

test('the zone has a name once the phone comes back from another one', () => {
  // Loading the module reads New York as the first zone and adds the app state listener, which the
  // next line takes from the mock's last call.
  const { device }: typeof import('./index.android') = require('./index.android');
  const [, onChange] = jest.mocked(AppState.addEventListener).mock.lastCall ?? [];
  const redraw = jest.fn();
  device.onTimeZoneChange(redraw);
  const comeBackIn = (timeZone: string | null) => {
    jest.mocked(getCalendars).mockReturnValue([{ timeZone } as ReturnType<typeof getCalendars>[0]]);
    onChange?.('background');
    onChange?.('active');
    return device.timeZone();
  };

  expect(comeBackIn('America/New_York')).toBeUndefined();
  expect(redraw).not.toHaveBeenCalled();
  expect(comeBackIn('Asia/Tokyo')).toBe('Asia/Tokyo');
  expect(redraw).toHaveBeenCalledTimes(1);
  // Names that no formatter takes.
  expect(comeBackIn('Atlantis/Deep_End')).toBe('Asia/Tokyo');
  expect(comeBackIn(null)).toBe('Asia/Tokyo');
  // The engine's clocks may be a mixture by now.
  expect(comeBackIn('America/New_York')).toBe('America/New_York');
});

/*
 * Moves a simulated phone to another zone while a hook is mounted, then checks that the hook, the
 * formatters and the device clock all follow. One fixed instant serves throughout, so only the
 * zone can change the results.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Localization } from '@/core/localization/Localization';
import { simulator } from '@/platform/simulator';
import { DateTimeFormats } from './DateTimeFormats';
import { readDeviceClock, useToday } from './deviceClock';
import { formatInZone } from './formatInZone';
import { DEVICE_ZONE, getInstantInZone } from './zones';

afterEach(() => {
  jest.useRealTimers();
  simulator.set({ timeZone: undefined });
});

test('after a flight the days and times are those of the new place', () => {
  const now = new Date('2027-07-02T20:30:00Z');
  jest.useFakeTimers({ now, doNotFake: ['queueMicrotask', 'nextTick'] });
  const { result: today } = renderHook(() => useToday(DEVICE_ZONE));
  expect(today.current).toBe('2027-07-02');

  // The new zone must be set before the event, because `useToday` reads the day again when it is
  // notified.
  act(() => {
    simulator.set({ timeZone: 'Pacific/Kiritimati' });
    simulator.emit('timeZoneChange', undefined);
  });

  // Kiritimati is 14 hours ahead of UTC, so 20:30 on July 2 is 10:30 on July 3 there.
  expect(today.current).toBe('2027-07-03');
  expect(formatInZone(+now, undefined, DateTimeFormats.HOUR_24)).toBe('10:30 AM');
  expect(getInstantInZone(Date.UTC(2027, 6, 3, 10, 30), undefined)).toBe(+now);
  expect(Localization('US').formatDate(now, { dateStyle: 'short' })).toBe('7/3/27');
  const clock = readDeviceClock();
  expect([clock.getDate(), clock.getHours(), clock.getMinutes()]).toEqual([3, 10, 30]);
});

/*
 * Checks that month names fit our day numbers on phones that ignore the requested calendar.
 */
import { simulator } from '@/platform/simulator';
import { formatInZone } from './formatInZone';

afterEach(() => {
  jest.restoreAllMocks();
  simulator.set({ language: undefined });
});

test.each([
  ['fa-IR', 'Tuesday, December 29'],
  ['ar-SA-u-ca-islamic-umalqura', 'Tuesday, December 29'],
  ['th-TH', 'วันอังคาร, ธันวาคม 29'],
  ['es-MX', 'martes, diciembre 29'],
])('a phone that keeps to the calendar of %s names the right month', (language, text) => {
  // Kept from before the spy, which would otherwise call itself.
  const { DateTimeFormat } = Intl;
  // Dropping `calendar` leaves the language's own one in force. Persian and Islamic months fall
  // back to English names; the Thai calendar shares our months and keeps its own.
  jest
    .spyOn(Intl, 'DateTimeFormat')
    .mockImplementation((tag, options) => DateTimeFormat(tag, { ...options, calendar: undefined }));
  simulator.set({ language });
  expect(formatInZone(Date.UTC(2026, 11, 29), 'UTC', 'cccc, LLLL d')).toBe(text);
});

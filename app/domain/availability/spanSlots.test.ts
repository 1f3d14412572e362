/*
 * Checks how free half hours become spans that can be booked: which starts fit a length, what a
 * span tells of its clock times, and how long the longest run is. A helper builds slots of one day
 * and one offset from clock times; the cases in which the offset changes spell out their own.
 */
import { getAvailableSpanDurations, getMaxAvailableSpanHours, spanSlots } from './spanSlots';

/** Half hours from each start, as "HH:mm" of one day. */
const slots = (...starts: string[]) =>
  starts.map((start) => {
    const [hour = 0, minute = 0] = start.split(':').map(Number);
    const end = minute ? `${String(hour + 1).padStart(2, '0')}:00` : `${start.slice(0, 2)}:30`;
    // The slot from 23:30 ends at 24:00, which is written as midnight of the next day.
    const at = (time: string) =>
      time === '24:00' ? '2025-07-06T00:00:00-07:00' : `2025-07-05T${time}:00-07:00`;
    return { start: at(start), end: at(end) };
  });

const MORNING = slots('10:00', '10:30', '11:00', '12:00');

// A length of 1.25 hours rounds up to three half hours, which only 10:00 has ahead of it. The gap
// before 12:00 keeps two hours from fitting.
test.each([
  [1, ['10:00 AM to 11:00 AM', '10:30 AM to 11:30 AM']],
  [1.25, ['10:00 AM to 11:30 AM']],
  [0.5, ['10:00 AM to 10:30 AM', '10:30 AM to 11:00 AM', '11:00 AM to 11:30 AM', '12:00 PM to 12:30 PM']],
  [2, []],
])('a booking of %d hours fits where no gap lies in it', (hours, spans) => {
  expect(spanSlots(MORNING, hours).map(({ startTime, endTime }) => `${startTime} to ${endTime}`)).toEqual(
    spans,
  );
});

test('a span tells its hours on the listing’s clock, up to midnight', () => {
  // Midnight reads as 0 but counts as 24 when it is an end, so endNumber stays above startNumber.
  expect(spanSlots(slots('22:30', '23:00', '23:30'), 1.5)).toEqual([
    {
      start: '2025-07-05T22:30:00-07:00',
      end: '2025-07-06T00:00:00.000-07:00',
      startTime: '10:30 PM',
      endTime: '12:00 AM',
      duration: 1.5,
      period: 'night',
      startNumber: 22.5,
      endNumber: 24,
    },
  ]);
});

test('its start decides the part of the day', () => {
  const starts = slots('00:00', '04:30', '05:00', '11:30', '12:00', '16:30', '17:00');
  expect(spanSlots(starts, 0.5).map(({ period }) => period)).toEqual([
    'night',
    'night',
    'morning',
    'morning',
    'afternoon',
    'afternoon',
    'night',
  ]);
});

test('one moment in two offsets parts a run', () => {
  // It starts at the very moment the slot from 10:00 ends, 10:30 at -07:00, yet its clock shows
  // 11:30, so the two do not join.
  const moved = { start: '2025-07-05T11:30:00-06:00', end: '2025-07-05T12:00:00-06:00' };
  expect(getMaxAvailableSpanHours(slots('10:00', '10:30'))).toBe(1);
  expect(getMaxAvailableSpanHours([...slots('10:00'), moved])).toBe(0.5);
});

test('no booking begins or ends in the second of two equal hours', () => {
  // 1:00 and 1:30 come at -04 and again at -05. Two hours from 00:30 would end at the second 1:30,
  // and a start at the second 1:00 is refused, so only the first 1:00 and 1:30 remain.
  const night = ['00:30-04', '01:00-04', '01:30-04', '01:00-05', '01:30-05', '02:00-05', '02:30-05'];
  const iso = (time: string) => `2031-11-02T${time.slice(0, 5)}:00${time.slice(5)}:00`;
  const halfHours = night.map((time, index) => ({
    start: iso(time),
    end: iso(night[index + 1] ?? '03:00-05'),
  }));
  const spans = spanSlots(halfHours, 2).map(({ startTime, endTime }) => `${startTime} to ${endTime}`);
  expect(spans).toEqual(['1:00 AM to 2:00 AM', '1:30 AM to 2:30 AM']);
});

test('the longest run counts, wherever it lies', () => {
  expect(getMaxAvailableSpanHours(slots('08:00', '09:00', '09:30', '10:00', '12:00'))).toBe(1.5);
  expect(getMaxAvailableSpanHours([])).toBe(0);
  // Both ends are included: (3.5 - 2) * 2 + 1 makes four lengths.
  expect(getAvailableSpanDurations(2, 3.5)).toEqual([2, 2.5, 3, 3.5]);
});

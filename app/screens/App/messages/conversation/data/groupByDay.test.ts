/*
 * Checks how messages are put into days: where the host's reminder goes, which day objects are
 * reused, and what a change of time zone does. Each test makes its own grouping, as that remembers
 * its last answer.
 */
import { simulator } from '@/platform/simulator';
import type { MessageEntity } from '@/screens/App/messages/records/messageEntity';
import { createDayGrouping } from './groupByDay';

/**
 * Grouping reads only createdAt, and outline only the id, so the cast leaves out the rest.
 */
const write = (id: number, createdAt: string) => ({ id: String(id), createdAt }) as MessageEntity;

const outline = (days: ReturnType<ReturnType<typeof createDayGrouping>>) =>
  days.map(({ key, data }) => [key, ...data.map(({ id }) => id)]);

// Noon, so that the days are the same in every zone where somebody runs this.
const june20 = write(1, '2027-06-20T12:00:00.000Z');
/**
 * Written with a space and no zone, unlike the one above, so both forms are covered.
 */
const june21 = write(2, '2027-06-21 12:00:00');

test("a host's oldest day ends with the reminder, from the first moment of that day", () => {
  const groupByDay = createDayGrouping();
  const days = groupByDay([june21, june20], true);
  expect(outline(days)).toEqual([
    ['Jun 21, 2027', '2'],
    ['Jun 20, 2027', '1', 'circumvention-msg'],
  ]);
  const reminder = new Date(days[1]?.data[1]?.createdAt ?? '');
  expect([reminder.getDate(), reminder.getHours(), reminder.getMinutes()]).toEqual([20, 0, 0]);
  expect(outline(groupByDay([june21, june20]))).toEqual([
    ['Jun 21, 2027', '2'],
    ['Jun 20, 2027', '1'],
  ]);
  // Without messages there is no oldest day to hold a reminder.
  expect(groupByDay([], true)).toEqual([]);
});

test('a new message leaves the other days, and with them their rows, as they are', () => {
  const groupByDay = createDayGrouping();
  const [, before] = groupByDay([june21, june20], true);
  const [today, after] = groupByDay([write(3, '2027-06-21 12:01:00'), june21, june20], true);
  expect(today?.data).toHaveLength(2);
  // toBe compares identity: an equal copy would fail, though its contents matched.
  expect(after).toBe(before);
});

test('after a flight the days are those of the new place', () => {
  const groupByDay = createDayGrouping();
  groupByDay([june20], true);
  // At UTC+14, noon UTC on June 20 is 02:00 on June 21.
  const timeZone = 'Pacific/Kiritimati';
  simulator.set({ timeZone });
  const [day] = groupByDay([june20], true, timeZone);
  // Reset before the expectations, so that a failing one cannot leave the zone set for later
  // tests.
  simulator.set({ timeZone: undefined });
  expect(day?.key).toBe('Jun 21, 2027');
  expect(day?.data[1]?.createdAt).toBe('2027-06-21T00:00:00+14:00');
});

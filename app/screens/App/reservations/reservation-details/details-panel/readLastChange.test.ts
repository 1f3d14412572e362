/*
 * Checks readLastChange one difference at a time. Each row changes what the booking had before and
 * names the single flag that should turn true, or none.
 */
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { readLastChange } from './readLastChange';

type Before = NonNullable<Reservation['last_change_request']>;

const booking = {
  start_datetime_utc: '2031-06-10 15:00:00',
  end_datetime_utc: '2031-06-10 17:00:00',
  adult_guests: 2,
  children_guests: 1,
  infant_guests: 0,
  pet_guests: 0,
  current_premium_amenities: [{ id: '9' }, { id: '10' }] as Reservation['current_premium_amenities'],
};
/**
 * The same two instants as in the booking, but in ISO notation, so a comparison of the bare
 * strings would wrongly find a move. The nulls stand for what the change didn't name.
 */
const before = {
  start_datetime: '2031-06-10T15:00:00.000Z',
  end_datetime: '2031-06-10T17:00:00.000Z',
  adult_guests: null,
  children_guests: null,
  infant_guests: null,
  pet_guests: null,
  premium_amenities: null,
};
const party = { adult_guests: 2, children_guests: 1, infant_guests: 0, pet_guests: 0 };

test.each<[changed: string, Partial<Record<keyof Before, unknown>>]>([
  ['', {}],
  ['dateTimeChanged', { end_datetime: '2031-06-10T18:00:00.000Z' }],
  ['', { start_datetime: null, end_datetime: null }],
  ['', party],
  ['', { adult_guests: 2 }],
  ['guestsChanged', { ...party, pet_guests: 1 }],
  ['', { premium_amenities: [{ id: '10' }, { id: '9' }] }],
  ['amenitiesChanged', { premium_amenities: [] }],
])('%s since it had %j', (changed, changes) => {
  const last_change_request = { ...before, ...changes } as Before;
  const flags = Object.entries(readLastChange({ ...booking, last_change_request }));
  // A single true flag joins to "guestsChanged,true" and none to an empty string. A second true
  // flag would lengthen the text and fail the row.
  expect(flags.filter(([, isChanged]) => isChanged).join()).toBe(changed && `${changed},true`);
});

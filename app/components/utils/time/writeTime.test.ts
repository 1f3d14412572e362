/*
 * Checks the writers of days and times against the tables in which each form's key is its own
 * expected output. One fixed instant matches all those keys, so a pattern that drifts from its key
 * fails. The other tests cover the region's order, the phone's language and input that is no time.
 */
import { simulator } from '@/platform/simulator';
import {
  DAY_FORMS,
  REGION_FORMS,
  TIME_FORMS,
  writeDay,
  writeForRegion,
  writeInstant,
  writeTranslatedDay,
} from './writeTime';

const INSTANT = '2024-07-04T09:05:00Z';

/**
 * `Object.keys` is typed as plain strings, which the writers don't accept as forms.
 */
const keysOf = <Table extends object>(table: Table) => Object.keys(table) as (keyof Table)[];

afterEach(() => simulator.set({ language: undefined }));

test('every form writes its own example', () => {
  const days = keysOf(DAY_FORMS);
  // Keys like "2024" and "4" are listed before the others, which does no harm because both sides
  // share the order.
  expect(days.map((form) => writeDay('2024-07-04', form))).toEqual(days);
  const times = keysOf(TIME_FORMS);
  expect(times.map((form) => writeInstant(INSTANT, form, 'UTC'))).toEqual(times);
  const regional = keysOf(REGION_FORMS);
  expect(regional.map((form) => writeForRegion(Date.parse(INSTANT), form, 'UTC'))).toEqual(regional);
});

test("a day's numbers stand in the region's order", () => {
  const write = (region: string) => [
    writeDay('2024-07-04', '07/04/2024', region),
    writeDay('2024-07-04', '07/04', region),
  ];
  expect(write('US')).toEqual(['07/04/2024', '07/04']);
  expect(write('CA')).toEqual(['2024-07-04', '07-04']);
  expect(write('AU')).toEqual(['04/07/2024', '04/07']);
});

test('a day is English, and an instant and a translated day speak as the phone does', () => {
  simulator.set({ language: 'es-US' });
  expect(writeDay('2024-07-04', 'Thursday, July 4')).toBe('Thursday, July 4');
  expect(writeTranslatedDay('2024-07-04', 'Thursday, July 4')).toBe('jueves, julio 4');
  // 09:05 in UTC less the seven hours of Pacific summer time is 2:05.
  expect(writeInstant(INSTANT, '9:05 AM on Thursday, July 4', 'America/Los_Angeles')).toBe(
    '2:05 AM on jueves, julio 4',
  );
});

test('what is no time is written as nothing', () => {
  expect([
    writeInstant(null, 'Jul 4', 'UTC'),
    writeInstant('soon', 'Jul 4', 'UTC'),
    writeTranslatedDay('', 'Jul 4'),
  ]).toEqual(['', '', '']);
});

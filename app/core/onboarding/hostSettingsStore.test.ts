/*
 * Exercises the settings store through its public methods: drafts are written over a fixed lookup,
 * then read back by field, as mutation values or through a hook. The tests share one store, so
 * each begins with a reset and a new lookup. The longer ones seed a form, edit it and seed it
 * again, which shows how the host's edits are merged with what has changed in the stored values
 * meanwhile.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ListingType } from '@/core/enums/listing';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import {
  type DraftSettings,
  hostSettingsStore,
  type SettingValue,
  useShouldHideBlockedDaysField,
} from './hostSettingsStore';

const settings = () => hostSettingsStore.getState();

const POOL_TYPE = 12;
const WATER = 7;
/**
 * Integer keys are listed in ascending order, so a search for "court_size" meets 9 before 40,
 * although 40 is written first. The pool type's id is text and the water system's a number, as
 * both are allowed.
 */
const lookup = {
  [POOL_TYPE]: { id: `${POOL_TYPE}`, fieldName: 'pool_type' },
  [WATER]: { id: WATER, fieldName: 'water_system' },
  40: { id: 40, fieldName: 'court_size', value: 'Not this one' },
  9: { id: 9, fieldName: 'court_size', value: 'Half court', defaultValue: 'Full court' },
  10: { id: 10, fieldName: 'net_type', value: '', defaultValue: 'Fixed net' },
  11: { id: 11, fieldName: 'v2_booking_days' },
};

// The lookup has to follow the reset, which empties it.
beforeEach(() => {
  settings().reset();
  settings().setLookup(lookup);
});

// The water system follows the pool type only for a "nivlo" and only if the change names the pool
// type. "Hot tub" among several kinds is enough to keep "Saltwater"; "Sauna" alone drops it. In
// the second row the emptied draft has no stored value to fall back on, so the default "Chlorine"
// steps in.
test.each<[DraftSettings, ListingType, string | undefined]>([
  [{ [POOL_TYPE]: ['Sauna', 'Hot tub'] }, 'nivlo', 'Saltwater'],
  [{ [POOL_TYPE]: 'Cold plunge', [WATER]: '' }, 'nivlo', 'Chlorine'],
  [{ [POOL_TYPE]: ['Sauna'] }, 'nivlo', undefined],
  [{ 9: 'Half court' }, 'nivlo', 'Saltwater'],
  [{ [POOL_TYPE]: ['Sauna'] }, 'pool', 'Saltwater'],
])('the change %j of a %s leaves the water system %s', (changes, listingType, expected) => {
  // Without a listing type, the drafts are taken as they are.
  settings().updateSettings({ [WATER]: 'Saltwater', [POOL_TYPE]: 'Hot tub' });
  settings().updateSettings(changes, false, listingType);

  const sent = settings().getFormattedMutationValues();
  expect(sent.find((each) => each.listingTypePropertyId === `${WATER}`)?.value).toBe(expected);
});

// "Sauna" leaves no draft for the water system, so "Hot tub" finds none to keep and takes the
// stored "Saltwater" before the default is considered.
test('a Nivlo that holds water again has the kind of water that is stored', () => {
  settings().setLookup({ ...lookup, [WATER]: { ...lookup[WATER], value: 'Saltwater' } });
  for (const kind of ['Sauna', 'Hot tub']) settings().updateSettings({ [POOL_TYPE]: kind }, false, 'nivlo');
  expect(settings().lookupSettingByField('water_system')).toBe('Saltwater');
});

// The order is numeric: as texts, "100" would come before "12" and "3". The replacing call drops
// id 1, while the later ones add to what is there. Falsy drafts such as 0 are still sent.
test('drafts are sent as texts by ascending id, and replacing drops the former ones', () => {
  settings().updateSettings({ 1: 'former' });
  settings().updateSettings({ 12: ['a', 'b'] }, true);
  settings().updateSettings({ 100: 0 });
  settings().updateSettings({ 3: true });

  expect(settings().getFormattedMutationValues()).toEqual([
    { listingTypePropertyId: '3', value: 'true' },
    { listingTypePropertyId: '12', value: 'a,b' },
    { listingTypePropertyId: '100', value: '0' },
  ]);
});

// A plain read returns the draft even if it is empty or 0. With the backup, a falsy draft gives
// way: "court_size" gets its stored "Half court", while "net_type" is stored as an empty text too
// and so ends at its default.
test.each<[string, SettingValue, SettingValue | undefined, SettingValue | undefined]>([
  ['court_size', 'Regulation', 'Regulation', 'Regulation'],
  ['court_size', '', '', 'Half court'],
  ['net_type', 0, 0, 'Fixed net'],
  ['unknown', 'anything', undefined, undefined],
])('%s with the draft %j reads %j, and %j with a backup', (field, draft, plain, backedUp) => {
  settings().updateSettings({ 9: draft, 10: draft });

  expect(settings().lookupSettingByField(field)).toBe(plain);
  expect(settings().lookupSettingByField(field, { useDefaultBackup: true })).toBe(backedUp);
});

// Id 1 was set to the number 2, which equals the stored "2" as text, so it counts as unedited and
// becomes "5". The list is unchanged too and takes in "Towels". The note differs from "Old note"
// and stays. The water system is missing after the replacing update, which counts as the host's
// removal, so "Saltwater" does not bring it back.
test('a form that is seeded again keeps what was edited, and takes over what has changed elsewhere', () => {
  const seed = (spaces: string, tags: string, water: string) => {
    const stored = { 1: spaces, 2: tags, 3: 'Old note', [WATER]: water };
    const entries = Object.entries(stored).map(([id, value]) => [id, { id, fieldName: id, value }]);
    const drafts = { ...stored, 2: tags.split(',') };
    settings().seedSettings('a form', Object.fromEntries(entries), drafts);
  };
  seed('2', 'Grill', 'Chlorine');
  settings().updateSettings({ 1: 2, 2: ['Grill'], 3: 'New note' }, true);

  seed('5', 'Grill,Towels', 'Saltwater');
  expect(settings().draftSettings).toEqual({ 1: '5', 2: ['Grill', 'Towels'], 3: 'New note' });
});

// Each row gives the list as first stored, as the host edited it, as stored by the second seeding,
// and as merged. In the first, the host took away "Shade" while "Grill" went and "Towels" came in
// the stored list, so "Slide,Towels" remains. A number in brackets right behind the name is a
// count, so "Chairs(2)" and "Chairs(4)" are one item; with a space before it, as in "Court (1)",
// it belongs to the name.
test.each<[string, string, string, string, string]>([
  [
    'keeps what has changed elsewhere',
    'Shade,Grill,Slide',
    'Grill,Slide',
    'Shade,Slide,Towels',
    'Slide,Towels',
  ],
  ['adds behind what is stored', 'Grill', 'Grill,Shade', 'Towels,Grill', 'Towels,Grill,Shade'],
  ['has the latest count', 'Chairs(2),Shade', 'Chairs(4)', 'Shade,Chairs(3)', 'Chairs(4)'],
  ['has one count of what was added twice', '', 'Chairs(4)', 'Chairs(2)', 'Chairs(4)'],
  ['takes away whatever the count is', 'Chairs(2),Shade', 'Shade', 'Chairs(3),Shade', 'Shade'],
  ['brings nothing back by a new count', 'Chairs,Shade', 'Chairs(3)', 'Shade', ''],
  [
    'knows a count from a name',
    'Court (1),Court (2)',
    'Court (2)',
    'Court (1),Court (2),Bar',
    'Court (2),Bar',
  ],
])('a list that is seeded again %s', (_rule, former, edited, now, expected) => {
  // An empty text has to give an empty list; `split` alone would give one empty item.
  const items = (text: string) => text.split(',').filter(Boolean);
  const seed = (value: string) =>
    settings().seedSettings('a form', { 2: { id: 2, fieldName: 'tags', value } }, { 2: items(value) });
  seed(former);
  settings().updateSettings({ 2: items(edited) });

  seed(now);
  expect(settings().draftSettings).toEqual({ 2: items(expected) });
});

// After the save, edits are measured against "Grill,Shade", so only "Slide" is new. "Shade" is
// missing from the list seeded next and therefore stays away, where an unsaved edit would have
// added it again.
test('what a form has saved is no edit any more', () => {
  const seed = (value: string) =>
    settings().seedSettings('a form', { 2: { id: 2, fieldName: 'tags', value } }, { 2: value.split(',') });
  seed('Grill');
  settings().updateSettings({ 2: ['Grill', 'Shade'] });
  settings().noteSaved('a form', settings().draftSettings);
  settings().updateSettings({ 2: ['Grill', 'Shade', 'Slide'] });

  seed('Grill');
  expect(settings().draftSettings).toEqual({ 2: ['Grill', 'Slide'] });
});

// With no draft at all the field is hidden as well, since only the exact text "Some days" shows
// it.
test('blocked days are asked for only when the space is open on some days', () => {
  const { result } = renderHook(useShouldHideBlockedDaysField);
  expect(result.current).toBe(true);
  act(() => settings().updateSettings({ 11: 'Some days' }));
  expect(result.current).toBe(false);
  act(() => settings().updateSettings({ 11: 'Everyday' }));
  expect(result.current).toBe(true);
});

// The first selection comes before the edits, so the second one repeats the same id and must still
// clear the drafts and season dates. The lookup and custom type survive that, but not `reset`.
test('selecting a listing by its id, even the same one, drops only what is unsaved', () => {
  listingStore.getState().setSelectedListingId('1');
  settings().updateSettings({ 9: 'Regulation' });
  settings().setSeasonDates('April 15', 'October 1');
  settings().setCustomListingType('Treehouse');

  listingStore.getState().setSelectedListingId('1');
  expect(settings()).toEqual({
    ...hostSettingsStore.getInitialState(),
    lookup,
    customListingType: 'Treehouse',
  });

  settings().reset();
  expect(settings()).toEqual(hostSettingsStore.getInitialState());
});

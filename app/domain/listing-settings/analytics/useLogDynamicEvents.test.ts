/*
 * Renders the hook against a seeded settings store and inspects the payloads that reach the
 * watched event tracker. The first table saves space details and merges what was sent, while the
 * second saves pool features and compares the calls exactly. The store must be seeded before the
 * hook's function is called, since that is when the settings are read. It is shared by the cases,
 * so it is reset after each.
 */
import { watchEvents } from '@testing/watchEvents';
import { renderHook } from '@testing-library/react-native';
import type { ListingType } from '@/core/enums/listing';
import { type DraftSettings, hostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import { useLogDynamicEvents } from './useLogDynamicEvents';

/**
 * A name's position here doubles as its field id, so pool_features has the id 4.
 */
const FIELDS = [
  'restroom_access_type',
  'available_restrooms',
  'court_size',
  'court_surface',
  'pool_features',
];

/** Drafts by field name, and what the server had stored in each. */
function begin(drafts: { [fieldName: string]: string | string[] }, value = '') {
  const ids = Object.fromEntries(FIELDS.map((fieldName, id) => [fieldName, id]));
  const byId: DraftSettings = {};
  // Drafts are kept by id, not by name. A name missing from FIELDS would land under -1, which the
  // lookup below does not hold.
  for (const [fieldName, draft] of Object.entries(drafts)) byId[ids[fieldName] ?? -1] = draft;
  // Each field gets the same stored value, so a case can vary only the drafts field by field.
  const lookup = Object.fromEntries(FIELDS.map((fieldName, id) => [id, { id, fieldName, value }]));
  hostSettingsStore.getState().seedSettings('a form', lookup, byId);
}

afterEach(() => hostSettingsStore.getState().reset());

// The first two rows share their drafts: a home reports the number of restrooms, 2, while a pool
// goes by the access text and reports 0.
test.each<[ListingType, Parameters<typeof begin>[0], object]>([
  ['home', { restroom_access_type: 'No restroom', available_restrooms: '2' }, { bathroomCount: 2 }],
  ['pool', { restroom_access_type: 'No restroom', available_restrooms: '2' }, { bathroomCount: 0 }],
  ['basketballCourt', {}, { isFullCourt: true, isRegulation: false, courtSurface: 'Hardwood' }],
  ['tennisCourt', { court_size: 'Full court' }, { isFullCourt: false, courtSurface: 'Hardcourt' }],
  ['pickleball', { court_surface: 'Concrete' }, { isRegulation: true, courtSurface: '' }],
])('the details of a %s with %j tell of %j', (listingType, drafts, expected) => {
  const track = watchEvents();
  begin(drafts);
  const { result } = renderHook(() =>
    useLogDynamicEvents({ category: 'SpaceDetails', listingType, listingId: '4' }),
  );

  result.current.logDynamicEvents({ pressedSaveExit: true });

  // The payload is the second argument of a call. Where two events share a key, the later one wins
  // in the merged object.
  const told = Object.assign({}, ...track.mock.calls.map(([, payload]) => payload));
  expect(told).toMatchObject({ ...expected, pressedSaveExit: true });
  expect(track).not.toHaveBeenCalledWith('hostEditListingProperty', expect.anything());
});

// A draft replaces the stored list as a whole: with Waterfall drafted, the stored Grotto no longer
// counts.
test.each<[string, Parameters<typeof begin>[0], boolean]>([
  ['a draft', { pool_features: ['Grotto'] }, true],
  ['a draft over what is stored', { pool_features: ['Waterfall'] }, false],
  ['an emptied draft over what is stored', { pool_features: '' }, false],
  ['what is stored', {}, true],
  ['a tag with a count', { pool_features: ['Grotto(2)'] }, false],
])('by %s, %j, the answer to a grotto is %s', (_case, drafts, grottoSelected) => {
  const track = watchEvents();
  begin(drafts, 'Waterfall,Grotto');
  const { result } = renderHook(() => useLogDynamicEvents({ category: 'Features', listingType: 'pool' }));

  result.current.logDynamicEvents();

  // Comparing the whole call list also proves that no second event goes out.
  expect(track.mock.calls).toEqual([
    ['hostAdditionalPoolDetailsEntered', expect.objectContaining({ grottoSelected })],
  ]);
});

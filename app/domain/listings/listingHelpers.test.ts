/*
 * Checks the words, icons, tracking names and distances that the listing helpers give. The cases
 * for types, ages and pets are tables of input and expected result, and call pure functions. The
 * distance test differs: it writes to the app's shared stores, and each of its steps builds on the
 * state left by the one before.
 */
import { GlobalListingType } from '@/core/analytics/plan/enums';
import type { PetsRules } from '@/core/enums/listing';
import { appStore } from '@/core/stores/appStore';
import { searchStore } from '@/core/stores/searchStore';
import { calculateDistanceFromPoint } from './calculateDistanceFromPoint';
import { childrenPolicy, petsPolicy, restroomPolicy } from './listingPolicies';
import { arenaForListingType } from './type-names/arenaForListingType';
import { formatListingType } from './type-names/formatListingType';
import { formatListingTypeArena } from './type-names/formatListingTypeArena';
import { mapListingTypeToTrackingProperty } from './type-names/mapListingTypeToTrackingProperty';

// The columns are the type, its name, the short area, the area with its preposition, and the
// tracked value. A name without wording of its own is split into words, as `partner_popUp` becomes
// "partner pop Up", and a missing type still gets a "space".
test.each([
  ['pool', 'Swimming pool', 'pool', 'in pool', GlobalListingType.Pool],
  ['tennisCourt', 'tennis Court', 'court', 'on court', GlobalListingType.TennisCourt],
  ['largeBackyard', 'Backyard', 'yard', 'in backyard', GlobalListingType.LargeBackyard],
  ['pcBackyard', 'Pet park', 'space', 'in backyard', GlobalListingType.Other],
  ['homeGym', 'home Gym', 'space', 'on gym', GlobalListingType.HomeGym],
  ['nivlo', 'nivlo', 'space', 'on Nivlo', GlobalListingType.Other],
  ['partner_popUp', 'partner pop Up', 'space', 'in space', GlobalListingType.Other],
  [undefined, '', 'space', 'in space', GlobalListingType.Other],
])('the type %s in words', (type, name, shortArea, area, tracked) => {
  expect(formatListingType(type)).toBe(name);
  expect(arenaForListingType(type)).toBe(shortArea);
  expect(formatListingTypeArena(type, { withPreposition: true })).toBe(area);
  // Both "in " and "on " are three characters long, so the slice leaves the bare area: "on court"
  // becomes "court".
  expect(formatListingTypeArena(type)).toBe(area.slice(3));
  expect(mapListingTypeToTrackingProperty(type)).toBe(tracked);
});

test("the server's name for a type wins, but a home is never called Other", () => {
  expect(formatListingType('home', 'Loft')).toBe('Loft');
  // The exception holds for a home alone; a pool keeps the name "Other" if the server sends it.
  expect(formatListingType('pool', 'Other')).toBe('Other');
  expect(formatListingType('home', 'Other')).toBe('Home');
});

// A partnership raises the minimum age from 13 to 21 only where neither children nor infants are
// allowed; beside `children: true` it changes nothing. The icon follows `children` alone, so a
// listing that takes only infants still gets `ChildrenNotAllowed`.
test.each([
  [{ children: true, infants: true }, 'All ages welcome.', 'ChildrenAllowed'],
  [{ children: true, isPartnership: true }, 'Must be 2 or older.', 'ChildrenAllowed'],
  [{ infants: true }, 'No children (3-12).', 'ChildrenNotAllowed'],
  [{}, 'Must be 13 or older.', 'ChildrenNotAllowed'],
  [{ isPartnership: true }, 'Must be 21 or older.', 'ChildrenNotAllowed'],
])('ages under %j', (rules, description, icon) => {
  expect(childrenPolicy(rules)).toEqual({ description, icon });
});

// `AddedLater` is no member of the enum, hence the cast below. It has no text, and it keeps the
// `PetsAllowed` icon because only `NotAllowed` changes that.
test.each([
  ['InSpace', 'pool', 'Pets are allowed in pool', 'PetsAllowed'],
  ['NotInSpace', 'pickleball', 'Pets allowed on property (not on court)', 'PetsAllowed'],
  ['NotAllowed', 'pool', 'Pets not allowed.', 'PetsNotAllowed'],
  ['AddedLater', 'pool', '', 'PetsAllowed'],
])('pets under %s at a %s', (rule, type, description, icon) => {
  expect(petsPolicy(rule as PetsRules, type)).toEqual({ description, icon });
});

test('a restroom is spoken of once its host has said', () => {
  expect(restroomPolicy({ restroomAccessType: null })).toBeNull();
  expect(restroomPolicy({ restroomAccessType: 'NoRestroom' })).toEqual({
    icon: 'RestroomNotAvailable',
    title: 'No restroom available',
    subtitle: 'No restroom on site',
  });
  expect(restroomPolicy({ restroomAccessType: 'PortableRestroom' })).toEqual({
    icon: 'RestroomAvailable',
    title: 'Restroom available',
    subtitle: 'Portable restroom',
  });
});

test('a distance is measured from the user, or else from the place last searched', () => {
  const losAngeles = { lat: 34.0522, lng: -118.2437 };
  // With neither a user location nor a searched place there is nothing to measure from, and the
  // result is 0.
  expect(calculateDistanceFromPoint(losAngeles)).toBe(0);

  searchStore.setState({ cachedLocation: { currentLatitude: 40.7128, currentLongitude: -74.006 } });
  // From New York to Los Angeles in miles. A precision of 0 accepts a difference of less than 0.5.
  expect(calculateDistanceFromPoint(losAngeles)).toBeCloseTo(2445.6, 0);
  // A point that lacks one coordinate also gives 0, although a searched place is now set.
  expect(calculateDistanceFromPoint({ lat: 34, lng: null })).toBe(0);

  // A failed location request leaves null coordinates, which must not hide the searched place.
  appStore.setState({ userLocation: { 'x-geo-lat': null, 'x-geo-long': null, error: true } });
  expect(calculateDistanceFromPoint(losAngeles)).toBeCloseTo(2445.6, 0);

  // The searched place is still in its store, so the drop to 14.4 shows that the user's own
  // location goes first.
  appStore.setState({ userLocation: { 'x-geo-lat': 34.0195, 'x-geo-long': -118.4912 } });
  expect(calculateDistanceFromPoint(losAngeles)).toBeCloseTo(14.4, 0);
});

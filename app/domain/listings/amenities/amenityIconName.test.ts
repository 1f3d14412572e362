/*
 * Pins how an amenity's name turns into the name of its icon, and that each amenity in the sandbox
 * table leads to a drawing.
 */
import { findDrawing } from '@/components/icon/findDrawing';
import { amenities } from '../../../../sandbox/data/tables/amenities';
import { amenityIconName } from './amenityIconName';

test.each([
  ['Hot tub', 'hotTub'],
  ['Wi-Fi', 'wiFi'],
  ['BBQ Grill', 'bbqGrill'],
  ['Kid’s pool', 'kidsPool'],
  ['', ''],
])('"%s" has the icon "%s"', (name, icon) => {
  expect(amenityIconName(name)).toBe(icon);
});

test('every amenity that hosts choose from has an icon', () => {
  const names = Object.values(amenities).map(({ amenity }) => amenity.name);
  // Comparing the names themselves, not a count, makes a failure list the amenities without an
  // icon.
  expect(names.filter((name) => !findDrawing(amenityIconName(name)))).toEqual([]);
});

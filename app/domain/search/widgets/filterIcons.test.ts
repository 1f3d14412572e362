/*
 * Checks the two icon lookups side by side, as they can differ: 'hot_tub' gets a name but is not
 * valid. The key 'constructor' guards against finding a property that every object inherits.
 */
import { isValidIcon } from './isValidIcon';
import { mapSearchFilterIconToIconName } from './mapSearchFilterIconToIconName';

test.each([
  ['SHOWER', 'blue-tone/towel', true],
  ['HOT_TUB', 'hot-tub', true],
  ['HARD', 'hardcourt', true],
  ['WATERFALL', 'waterfall', true],
  ['BAR', 'check', true],
  ['hot_tub', 'hot-tub', false],
  ['BOUNCY_CASTLE', 'check', false],
  ['constructor', 'check', false],
  ['', 'check', false],
  [null, 'check', false],
  [undefined, 'check', false],
])('the key %j is "%s" in korvane; the app draws it: %s', (icon, name, isValid) => {
  expect(mapSearchFilterIconToIconName(icon)).toBe(name);
  expect(isValidIcon(icon)).toBe(isValid);
});

/*
 * Pins which lists of badges yield an award and which yield none.
 */
import { getAwardInfoFromBadges } from './getAwardInfoFromBadges';

// Ranks 0 and 12 are read as they stand, since the range is checked only when a medal is drawn.
test.each([
  [['pets', 'choice-1'], 'PETS', undefined],
  [['family'], 'FAMILIES', undefined],
  [['ultimate'], 'ULTIMATE', undefined],
  [['choice-12'], 'LAGUNEX', 12],
  [['choice-0'], 'LAGUNEX', 0],
  [['choice- +7a'], 'LAGUNEX', 7],
])('%j is the award %s of rank %s', (badges, type, rank) => {
  // `toEqual` treats an `undefined` rank like a missing one, so the awards without a rank can
  // share this check.
  expect(getAwardInfoFromBadges(badges)).toEqual({ tagType: type, medallionType: type, rank });
});

test.each([
  [undefined],
  [[]],
  [['verified', 'pets']],
  [['Choice-1']],
  [['choice-x']],
  [['choice-3-2024']],
  [['constructor']],
])('%j is no award', (badges) => {
  expect(getAwardInfoFromBadges(badges)).toBeUndefined();
});

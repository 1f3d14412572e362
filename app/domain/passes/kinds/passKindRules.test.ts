/*
 * Checks the lookups by pass type against the whole enum, so a type added there is tested without
 * a change here. One test looks for picture files, the other pins which types carry a flag.
 */
import { PassType } from '@/core/enums/passes';
import { staticPictures } from '../../../../sandbox/pictures/staticPictures';
import {
  getPassCardsSrc,
  getPoolPassPurchaseSuccessHeroSrc,
  getPoolPassSmallCardSrc,
  isEarlyBirdPass,
  isVipPass,
} from './passKindRules';

test.each([...Object.values(PassType), 'NEWER_KIND'])('the static host has the pictures of %s', (type) => {
  // Only the path is compared, so the configured host doesn't matter. NEWER_KIND takes the
  // fallback pictures.
  const pictures = [getPoolPassPurchaseSuccessHeroSrc, getPoolPassSmallCardSrc, getPassCardsSrc].map(
    (getAddress) => new URL(getAddress(type)).pathname,
  );
  expect(pictures.filter((path) => !staticPictures.has(path))).toEqual([]);
});

test('tells the early-bird and the VIP kinds', () => {
  // The expected lists follow the enum's own order.
  const kinds = Object.values(PassType).map((type) => ({ type }));
  expect(kinds.filter(isEarlyBirdPass)).toEqual([{ type: 'EARLY_BIRD' }, { type: 'EARLY_BIRD_V2' }]);
  expect(kinds.filter(isVipPass).map(({ type }) => type)).toEqual([
    'ALL_ACCESS',
    'BASKETBALL_VIP',
    'PICKLEBALL_VIP',
    'TENNIS_VIP',
    'VIP_ACCESS',
  ]);
});

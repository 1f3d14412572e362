/*
 * Checks the button's label and action for combinations of screen, pass mode and the guest's
 * latest pass. Each row builds a pass from a type and a few changes, and a row without an expected
 * action means there is nothing to buy.
 */
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { getBuyOffer } from './getBuyOffer';

/**
 * Fills in only a few fields, hence the cast.
 */
const holding = (type: Premium['type'], changes: Partial<Premium> = {}) =>
  ({ type, status: 'ACTIVE', autoRenewState: 'ENABLED', ...changes }) as Premium;

test.each<[string, boolean, Premium | undefined, string, string | undefined]>([
  ['details', false, holding('REGULAR'), 'You have this pass', undefined],
  ['details', false, holding('REGULAR', { status: 'PENDING' }), 'You have this pass', undefined],
  ['details', false, holding('REGULAR', { autoRenewState: 'DISABLED' }), 'Go Premium for for ', 'regular'],
  ['details', false, holding('NIVLO'), 'Upgrade for ', 'upgrade'],
  ['details', false, holding('NIVLO', { status: 'EXPIRED' }), 'Go Premium for for ', 'regular'],
  ['details', true, holding('REGULAR'), 'Downgrade to Nivlo pass', 'downgrade'],
  ['details', true, holding('NIVLO'), 'You have this pass', undefined],
  ['details', true, undefined, 'Get Nivlo for for ', 'regular'],
  ['upsell', false, holding('REGULAR'), 'Join now for ', 'regular'],
])('at "%s" (Nivlo: %s), case %#', (touchpointScreen, nivloMode, mostRecentPass, label, actionType) => {
  const offer = getBuyOffer({ touchpointScreen: touchpointScreen as 'details', nivloMode, mostRecentPass });
  expect(offer).toMatchObject({ label });
  // Compared apart from the label, because an offer with nothing to buy has no actionType key for
  // toMatchObject to find.
  expect(offer.actionType).toBe(actionType);
});

/*
 * Checks the row and the store's fee rule side by side for different kinds of membership.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { PremiumType } from '@/core/enums/membership';
import { userStore } from '@/core/stores/userStore';
import { AllInPricingRow } from './AllInPricingRow';

test.each<[PremiumType | undefined, boolean]>([
  ['SUMMER', true],
  ['NIVLO', false],
  // Another server may not tell.
  [undefined, true],
])('with a membership of the kind %s, a member pays no fee anywhere: %s', (premium_type, isAnywhere) => {
  const { updateUser, userPaysNoFeeAt } = userStore.getState();
  updateUser({ premium_state: 'ACTIVE', premium_type });
  render(<AllInPricingRow />);
  expect(!!screen.queryByText('Prices include all fees')).toBe(isAnywhere);
  // Even a membership that doesn't count everywhere frees its member from the fee at 'nivlo'.
  expect([userPaysNoFeeAt('pool'), userPaysNoFeeAt('nivlo')]).toEqual([isAnywhere, true]);

  // The row is still mounted here, so it has to react to the store by itself.
  act(() => updateUser({ premium_state: 'INACTIVE' }));
  expect(screen.queryByText('Prices include all fees')).toBeNull();
  expect(userPaysNoFeeAt('nivlo')).toBe(false);
});

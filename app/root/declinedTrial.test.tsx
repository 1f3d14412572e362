/*
 * Walks a guest through a booking with a pass trial up to its details, then swaps the trial for a
 * single booking. The choice must survive going back to a step before it and coming forward again.
 */
import { front, goBackTo, openAs, press } from '@testing/wholeApp';
import { act, screen, waitFor } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';

test('a pass trial that the guest gives up stays so, whichever step they go back to', async () => {
  await openAs('guest');
  const see = (name: string) => waitFor(() => expect(front()?.name).toBe(name));
  const backTo = (name: string) => goBackTo((route) => route.name === name);

  await act(async () => RootNavigation.navigate('PoolDetailsLong', { poolId: '1' }));
  await press('Continue');
  await press('Select date & time');
  await press('Friday, July 4, 2031');
  await press('10:00 AM — 1:00 PM', 'radio');
  await press('Continue');
  await press('Increase Adults');
  await press('Continue');
  await press(/trial/i, 'radio');
  await press('Continue');
  await press('Continue');
  await see('BookingDetailsScreen');

  // The trial has been carried as far as the booking details by now, so declining it has to undo a
  // choice already made.
  await backTo('SelectMembershipScreen');
  await press(/^Single booking/, 'radio');
  await press('Continue');
  await see('SelectPremiumAmenitiesScreen');
  // Goes back past the membership step, so that step is entered anew and must not offer the trial
  // as chosen.
  await backTo('SelectGuestsScreen');
  await press('Continue');
  await see('SelectMembershipScreen');
  expect(await screen.findByRole('radio', { name: /^Single booking/ })).toBeChecked();
});

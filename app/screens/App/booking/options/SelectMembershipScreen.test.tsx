import { renderBookingStep } from '@testing/renderBookingStep';
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import type { ScreenProps } from '@/core/navigation/routes';
import {
  availableListingPassesFromQuery,
  passesForListing,
  passesForListingVariables,
} from '@/domain/passes/listingPassesQueries';
import { SelectMembershipScreen } from './SelectMembershipScreen';

/** As the listing page opens it, with the host's passes. */
function Offered(props: ScreenProps<'SelectMembershipScreen'>) {
  const { data } = useQuery(passesForListing, { variables: passesForListingVariables(1) });
  const [party] = useState(props.route.params);
  const availablePasses = availableListingPassesFromQuery(data);
  if (!data) return null;
  return (
    <SelectMembershipScreen {...props} route={{ ...props.route, params: { ...party, availablePasses } }} />
  );
}
const visit = { selectedDate: '2025-07-05', startTime: 13, endTime: 15.5, adults: 2 };

afterEach(() => jest.restoreAllMocks());

test('a trial is there to be chosen, and goes along only then', async () => {
  const { next } = await renderBookingStep(Offered, {
    listingId: 1,
    params: visit,
    now: () => new Date('2025-07-04T18:00Z'),
  });
  expect(await screen.findByRole('radio', { name: 'Single booking, $150 for 2.5 hours' })).toBeChecked();
  const trial = await screen.findByRole('radio', { name: 'Book a Vedu Zivu trial, $90 for 2.5 hours' });
  expect(trial).not.toBeChecked();
  expect(
    screen.getByText('Continues at $396 a month, unless you cancel before July 6, 2025.'),
  ).toBeOnTheScreen();

  const proceed = () => fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  proceed();
  expect(next()?.name).toBe('SelectPremiumAmenitiesScreen');
  expect(next()?.params).toMatchObject({ ...visit, fromScreen: 'SelectMembershipScreen' });
  expect(next()?.params.upsellPassInfo).toBeUndefined();

  fireEvent.press(trial);
  // A second press within half a second would count as a slip.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
  proceed();
  // Good in the afternoon, unlike the one for the mornings.
  const { hostPass, hostPasses, passPricing } = next()?.params.upsellPassInfo ?? {};
  expect(hostPass?.name).toBe('Family & Friends');
  expect(hostPasses).toHaveLength(3);
  expect(passPricing).toMatchObject({ id: hostPass?.id, monthlyPriceWithFees: 660 });
});

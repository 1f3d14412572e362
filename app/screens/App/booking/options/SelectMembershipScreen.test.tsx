/*
 * Checks what the membership screen offers and what it passes on when Continue is pressed. Offered
 * opens it with the passes that the listing's page has found, and renderBookingStep gives access
 * to the next route, the client and the sandbox. The clock is fixed to the day before the visit,
 * since the terms of a trial name a date.
 */
import { renderBookingStep } from '@testing/renderBookingStep';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { ScreenProps } from '@/core/navigation/routes';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { refetchPasses } from '@/domain/passes/refetchPasses';
import { SelectMembershipScreen } from './SelectMembershipScreen';

/** As the listing's page opens it, with the passes that are on sale by then. */
function Offered(props: ScreenProps<'SelectMembershipScreen'>) {
  const { availablePasses, availablePassesV2 } = ListingDetailContext.useListingDetailContext();
  // Filled once, with the first passes that come. The params then stay as they were while the
  // sandbox changes, as they would on a route that is already open.
  const [params, setParams] = useState<BookingFlowParams>();
  if (!params && availablePassesV2?.length)
    setParams({ ...props.route.params, availablePasses, availablePassesV2 });
  return params ? <SelectMembershipScreen {...props} route={{ ...props.route, params }} /> : null;
}

const NOW = new Date('2025-07-04T18:00Z');
const visit = { selectedDate: '2025-07-05', startTime: 13, endTime: 15.5, adults: 2 };

// Date.now is fixed to the same moment that each test passes as now, so that both clocks agree.
beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(NOW.getTime()));
afterEach(() => jest.restoreAllMocks());

test('a trial is there to be chosen, and goes along only then', async () => {
  const { next } = await renderBookingStep(Offered, {
    listingId: 1,
    params: visit,
    now: () => NOW,
  });
  // From 13 to 15.5 is 2.5 hours. The single booking must be ticked without a press, although a
  // trial is on offer.
  expect(await screen.findByRole('radio', { name: 'Single booking, $150 for 2.5 hours' })).toBeChecked();
  const trial = await screen.findByRole('radio', { name: 'Book a Vedu Zivu trial, $90 for 2.5 hours' });
  expect(trial).not.toBeChecked();
  expect(
    screen.getByText('Continues at $396 a month, unless you cancel before July 6, 2025.'),
  ).toBeOnTheScreen();

  // Looks the button up at each press, so that both calls act on what is on the screen at that
  // time.
  const proceed = () => fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  proceed();
  // The first pass through leaves the trial alone, so no upsellPassInfo may travel along, although
  // the screen did have an offer.
  expect(next()?.name).toBe('SelectPremiumAmenitiesScreen');
  expect(next()?.params).toMatchObject({ ...visit, fromScreen: 'SelectMembershipScreen' });
  expect(next()?.params.upsellPassInfo).toBeUndefined();

  fireEvent.press(trial);
  // A second press within half a second would count as a slip.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
  proceed();
  // Good in the afternoon, unlike the one for the mornings.
  const { hostPass, hostPasses, passPricing } = next()?.params.upsellPassInfo ?? {};
  // All three passes that suit the visit go along, not just the chosen one. The terms above name
  // $396, which is 60 percent of the 660 here, just as the trial's $90 is 60 percent of $150.
  expect(hostPass?.name).toBe('Family & Friends');
  expect(hostPasses).toHaveLength(3);
  expect(passPricing).toMatchObject({ id: hostPass?.id, monthlyPriceWithFees: 660 });
});

test('a trial that has gone off sale is offered no longer, though the way here has brought it', async () => {
  const { client, marketplace } = await renderBookingStep(Offered, {
    listingId: 1,
    params: visit,
    now: () => NOW,
  });
  // The trial is chosen first, so that the test also shows what becomes of that choice. With the
  // offer gone, the tick has to return to the single booking by itself.
  fireEvent.press(await screen.findByRole('radio', { name: /trial/ }));
  for (const pass of marketplace.world.passes) pass.state = 'INACTIVE';
  await act(() => refetchPasses(client));
  expect(screen.queryByRole('radio', { name: /trial/ })).toBeNull();
  expect(screen.getByRole('radio', { name: /^Single booking/ })).toBeChecked();
});

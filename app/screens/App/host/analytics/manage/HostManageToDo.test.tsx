/*
 * Drives the manage tab as a host would, against a sandbox marketplace whose answers and data a
 * test can change. A test renders the tab first, then selects a listing in the shared store, and
 * from there finds cards by their accessible names, in which "done" tells a finished step from an
 * open one.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { ListingStatus } from '../../../../../../sandbox/data/Listing';
import { demoUser, listingById } from '../../../../../../sandbox/data/lookups';
import { beginToDos } from '../../../../../../sandbox/hosting/toDos';
import { HostManageTab } from './HostManageTab';

const HOT_TUB = '3';
/**
 * Waits for the card, since the steps arrive from queries after a selection. In the patterns
 * below, (?!done) refuses a finished card such as "Add more photos, done".
 */
const card = (name: RegExp) => screen.findByRole('button', { name });
/**
 * The store lives outside React, so act lets the mounted tab render the change before the test
 * goes on.
 */
const select = (id: string | null) => act(() => hostAnalyticsStore.getState().setSelectedListingId(id));

async function open(answers?: Record<string, unknown>) {
  const navigate = jest.spyOn(RootNavigation, 'navigate');
  const app = await renderWithApp(<HostManageTab />, { as: 'host', answers });
  return { ...app, navigate };
}

test('a press opens the place of a step, and marks it as done unless more is needed', async () => {
  const { navigate, sent } = await open();
  select(HOT_TUB);

  await userEvent.press(await card(/^Add more photos, (?!done)/));
  expect(navigate).toHaveBeenLastCalledWith(
    'ListingPhotosScreen',
    expect.objectContaining({ listingId: HOT_TUB }),
  );
  await userEvent.press(await card(/^Add more photos, done/));

  // The second round finds the card still open, which shows that the first press did not complete
  // this step.
  for (const _ of [1, 2]) {
    await userEvent.press(await card(/^Choose how guests book, (?!done)/));
    expect(navigate).toHaveBeenLastCalledWith('HowLagunexWorks', { listingId: HOT_TUB });
  }
  await userEvent.press(await card(/^Describe your space, done/));
  // Two presses on the photos, two on the booking step and one on the description make five, yet
  // only one completion was sent.
  expect(navigate).toHaveBeenCalledTimes(5);
  expect(sent('completeListingPostOnboardingStep')).toHaveLength(1);
});

test('a refused completion leaves the card open, and is told once', async () => {
  await open({
    completeListingPostOnboardingStep: { __typename: 'ListingNotFoundError', message: 'It has gone.' },
  });
  select(HOT_TUB);
  await userEvent.press(await card(/^Add a video tour, (?!done)/));

  expect(await screen.findAllByText('It has gone.')).toHaveLength(1);
  expect(await card(/^Add a video tour, (?!done)/)).toBeOnTheScreen();
});

test('the steps follow the selected listing, and stay while none is selected', async () => {
  const { marketplace } = await open();
  const [, court] = marketplace.world.listings;
  if (court) court.status = ListingStatus.CommercialLive;
  select(HOT_TUB);
  await card(/^Add more photos, (?!done)/);

  select(null);
  expect(await card(/^Add more photos, (?!done)/)).toBeOnTheScreen();
  select('1');
  expect(await card(/^Describe your pool, done/)).toBeOnTheScreen();
  select('2');
  await waitFor(() => expect(screen.queryByRole('button', { name: /^Describe your/ })).toBeNull());
});

test('payouts that were set up elsewhere are done when the host comes back', async () => {
  // The spy has to be in place before the tab mounts, or the listeners registered then would not
  // be recorded for the calls below.
  const listening = jest.spyOn(AppState, 'addEventListener');
  const { marketplace } = await open();
  const host = demoUser(marketplace.world, 'host');
  host.payoutAccountId = null;
  beginToDos(marketplace.world, listingById(marketplace.world, Number(HOT_TUB)));
  select(HOT_TUB);
  await card(/^Set up your payouts, (?!done)/);

  host.payoutAccountId = 'acct_7';
  await act(async () => {
    // Plays the return of the app to the foreground, which is what makes the steps load again
    // after the account has changed.
    for (const [, listener] of listening.mock.calls) listener('active');
  });
  expect(await card(/^Set up your payouts, done/)).toBeOnTheScreen();
});

test.each(['getListingForManageToDo', 'listingPostOnboardingSteps'])(
  'after a failure of %s one can try again',
  async (operation) => {
    const { marketplace } = await open();
    // One failure only, so the load after the press succeeds. The first operation fails for the
    // listing itself, the second for its steps, and both have to offer the same button.
    marketplace.faults.fail({ operation, times: 1 });
    select(HOT_TUB);

    await userEvent.press(await card(/^Try again/));
    expect(await card(/^Add more photos, (?!done)/)).toBeOnTheScreen();
  },
);

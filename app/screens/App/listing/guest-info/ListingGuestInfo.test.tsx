/*
 * Renders the guest information inside a listing page fed by the sandbox marketplace, and checks
 * which rows appear, where a press leads and what analytics is told. The listings come from the
 * sandbox's showcase or are searched by type, so the tests rely on what that data holds.
 */
import { renderInListing } from '@testing/renderInListing';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { fireEvent, screen } from '@testing-library/react-native';
import { showcaseOf } from '../../../../../sandbox/data/tables/showcase';
import { createMarketplace } from '../../../../../sandbox/marketplace';
import { ListingGuestInfo } from './ListingGuestInfo';

const { world } = createMarketplace();
const showcase = showcaseOf(world);

const openHost = jest.fn();
const openPasses = jest.fn();

// Timers are faked, while microtasks and nextTick stay real, so promises can still settle without
// moving the clock.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/**
 * The id may be undefined because a search among the listings can come back empty.
 */
async function show(listingId: number | undefined, offersPasses = false) {
  await renderInListing(
    <ListingGuestInfo
      onOpenHostProfile={openHost}
      showMonthlyPoolPassesRow={offersPasses}
      onPressMonthlyPoolPasses={openPasses}
    />,
    { listingId: String(listingId), as: 'guest' },
  );
  await settleSheets();
}

/**
 * Gives null instead of throwing when there is no such button, so absence can be compared.
 */
const row = (name: RegExp) => screen.queryByRole('button', { name });

test('the rows lead to the host, the parking and the passes', async () => {
  const { id, hostId } = showcase.parkingNearby;
  const track = watchEvents();
  await show(id, true);

  // The words themselves have no handler. The event climbs from them to the row around them, which
  // has one.
  fireEvent.press(screen.getByText(/^host /));
  expect(openHost).toHaveBeenCalledTimes(1);
  expect(track).toHaveBeenCalledWith('userPressedViewHostProfile', {
    listingId: String(id),
    hostId: String(hostId),
    hostVerified: true,
  });

  fireEvent.press(screen.getByText(/Monthly passes/));
  expect(openPasses).toHaveBeenCalledTimes(1);

  // The sheet's contents are looked for only after it has settled, as the press merely starts its
  // opening.
  fireEvent.press(screen.getByText('See details.'));
  await settleSheets();
  expect(track).toHaveBeenCalledWith('guestPressedSeeParkingDetails', { listingId: String(id) });
  for (const text of ['No onsite parking', 'Street parking', 'Additional parking details']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
});

test('a court without restroom or parking says so, and offers no more than it has', async () => {
  await show(showcase.noRestroom.id);
  expect(screen.getByText('No restroom available')).toBeOnTheScreen();
  expect(screen.getByText('No parking')).toBeOnTheScreen();
  // "No parking" is on the screen, so the first null means that its row is no button. The passes'
  // row is missing because show leaves offersPasses false.
  expect([row(/parking/), row(/Monthly passes/)]).toEqual([null, null]);
});

test("a partner's deck begins with the programme, and tells of its restroom like any other space", async () => {
  // The roof deck belongs to a partner's programme, whose highlight is expected as a row of its
  // own.
  await show(world.listings.find(({ type }) => type === 'roofDeck')?.id);
  expect(screen.getByText('A Sunset Sessions rooftop')).toBeOnTheScreen();
  expect(screen.getByText('Restroom available')).toBeOnTheScreen();
});

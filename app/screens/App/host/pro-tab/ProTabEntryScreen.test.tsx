/*
 * Tests the Pro tab inside the host's tab navigator, against a simulated marketplace whose answers
 * can fail, stall or change. `openTabs` renders the app and waits for the sheets to settle, after
 * which a test presses its way through or arrives by link with `openFor`. Timers are fake, so each
 * step that sets something moving is followed by `settleSheets`.
 */
import { CommonActions } from '@react-navigation/native';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useSheetsStore } from '@/core/stores/sheetsStore';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { HostNavigatorProTab } from '@/screens/App/host/navigators/HostNavigatorProTab';
import { ListingStatus } from '../../../../../sandbox/data/Listing';
import { listingById } from '../../../../../sandbox/data/lookups';

// These two stay real, so that work queued through them goes on without the clock being moved.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
// Takes the spies off `RootNavigation` and brings back the real clock, so that neither reaches the
// next test.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/**
 * Throws if no button has this name, so a bare call already asserts that the listing is the one on
 * show.
 */
const selector = (title: string) => screen.getByRole('button', { name: `${title}, select another listing` });
const section = (name: string) => screen.getByRole('radio', { name });

async function press(element: ReturnType<typeof selector>) {
  fireEvent.press(element);
  await settleSheets();
}
/**
 * The label includes ", unread" while the tab is marked, so opening "Pro, unread" or "Pro" also
 * checks the mark.
 */
const openTab = (label: string) => press(screen.getByLabelText(label));

/** The host's tabs, on Today. */
async function openTabs(answers?: object) {
  // The given answers are spread last and so win over the default one.
  const app = await renderWithApp(<HostNavigatorProTab />, {
    as: 'host',
    // Without a stay to review, for which a sheet would come over Today.
    answers: { latestBookingPendingReview: null, ...answers },
  });
  await settleSheets();
  return {
    ...app,
    async openFor(params: object) {
      // Dispatched from outside any press, hence the `act`, which lets React finish its updates.
      act(() => app.navigation.dispatch(CommonActions.navigate('ProTab', params)));
      await settleSheets();
    },
  };
}

// There are two marks: the one on the tab goes when the tab is opened, the dot only when the
// Promote section is.
test('what is new keeps its mark until the host has seen it', async () => {
  await openTabs();
  await openTab('Pro, unread');
  expect(screen.getByLabelText('Pro')).toBeSelected();
  expect(screen.getByTestId('PromoteDot')).toBeOnTheScreen();
  await press(section('Promote'));
  expect(screen.queryByTestId('PromoteDot')).toBeNull();
});

test('every link leads to its listing and section, also where the host has gone on from there', async () => {
  const { openFor } = await openTabs();
  const link = { listingId: '2', initialTab: 'marketing' };
  await openFor(link);
  selector('Jasmine Terrace Pickleball');
  expect(section('Promote')).toBeChecked();

  // Moves to another section and listing by hand, so that the second link has something to undo.
  await press(section('Hosting'));
  await press(selector('Jasmine Terrace Pickleball'));
  await press(screen.getByRole('button', { name: /^Olive Grove/ }));
  selector('Olive Grove Saltwater Pool');

  // A copy with equal content but an identity of its own, as a second link would bring. `ProTab`
  // tells links apart by identity, not by content.
  await openFor({ ...link });
  selector('Jasmine Terrace Pickleball');
  expect(section('Promote')).toBeChecked();
});

test('guests who leave are won back for the listing on show, whichever another screen has worked on', async () => {
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  await openTabs();
  await openTab('Pro, unread');
  await press(section('Promote'));
  // Plays another screen that has chosen listing 3 while this tab shows listing 1. The press must
  // put 1 back, or the next screen would work on the wrong listing.
  hostAnalyticsStore.getState().setSelectedListingId('3');
  await press(screen.getByRole('button', { name: /^Win back/ }));
  expect(navigate.mock.lastCall?.[0]).toMatch(/^AbandonCart/);
  expect(hostAnalyticsStore.getState().selectedListingId).toBe('1');
});

test('a tab that did not load offers a retry, and one that cannot be renewed stays as the host left it', async () => {
  const { marketplace, sent } = await openTabs();
  // Set before the tab is first opened, so that there is no earlier data to fall back on.
  marketplace.faults.fail({ operation: 'pro' });
  await openTab('Pro, unread');
  expect(screen.getByText('There was an issue loading Pro tab. Please try again.')).toBeOnTheScreen();
  marketplace.faults.clear();
  await press(screen.getByRole('button', { name: 'Try again' }));
  await press(section('Promote'));

  // The count proves that coming back did ask again. Without it, the last check would also pass if
  // no renewal had been tried.
  const asked = sent('pro').length;
  marketplace.faults.fail({ operation: 'pro' });
  await openTab('Chat, unread');
  await openTab('Pro');
  expect(sent('pro').length).toBeGreaterThan(asked);
  expect(section('Promote')).toBeChecked();
});

test('an empty answer is a failure, whose retry shows that it is on its way', async () => {
  const { marketplace } = await openTabs({ pro: null });
  await openTab('Pro, unread');
  // Holds the retry open, so that the moment between press and answer can be looked at. Once the
  // fault is cleared, the same empty answer arrives and the message returns.
  marketplace.faults.stall({ operation: 'pro' });
  await press(screen.getByRole('button', { name: 'Try again' }));
  expect(screen.queryByText(/^There was an issue/)).toBeNull();
  marketplace.faults.clear();
  await settleSheets();
  expect(screen.getByText(/^There was an issue/)).toBeOnTheScreen();
});

test('after a message to the fans, the offer to write to lost guests comes here, for the listing on show', async () => {
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  const { openFor } = await openTabs();
  act(() => useSheetsStore.getState().setShowAbandonCartPrompt(true));
  await openFor({ listingId: '2', initialTab: 'marketing' });
  // Points the store at listing 1 after the link has opened listing 2, so the final 2 can only
  // come from the press on the sheet.
  act(() => hostAnalyticsStore.getState().setSelectedListingId('1'));
  await press(screen.getByRole('button', { name: 'Set up abandon cart promos' }));
  expect(navigate).toHaveBeenLastCalledWith('AbandonCartIntro');
  expect(hostAnalyticsStore.getState().selectedListingId).toBe('2');
});

test('a space is only promoted while its page can be opened', async () => {
  const { marketplace } = await openTabs();
  const pool = listingById(marketplace.world, 1);
  // A function, because the screen has to be queried afresh after the status changes.
  const code = () => screen.queryByRole('img', { name: 'QR code of your link' });
  await openTab('Pro, unread');
  expect(screen.getByRole('button', { name: 'Message my fans' })).toBeEnabled();
  await press(section('Promote'));
  expect(code()).toBeOnTheScreen();

  // Changes the listing on the simulated server only. The tab learns of it by asking again, which
  // is why the test leaves and returns.
  pool.status = ListingStatus.Deactivated;
  await openTab('Chat, unread');
  await openTab('Pro');
  expect(code()).toBeNull();
  expect(screen.getByRole('heading', { name: 'Promotion tools' })).toBeOnTheScreen();
  await press(section('Hosting'));
  screen.getByRole('button', { name: 'Message my fans (Unlocks once your space is listed)' });
});

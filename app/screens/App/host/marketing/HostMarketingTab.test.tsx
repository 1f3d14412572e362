/*
 * Tests the marketing tab as a whole, rendered for a host against the sandbox marketplace. A test
 * usually renders without a listing, prepares the sandbox's data or faults, and then selects a
 * listing, because that is what sets the queries going. Navigation is replaced by a spy, so a
 * press shows up as a recorded call and the tab stays mounted. The badges are the main evidence:
 * they must say what is known and stay silent otherwise.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useSheetsStore } from '@/core/stores/sheetsStore';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { listingById } from '../../../../../sandbox/data/lookups';
import { cartOffersOf } from '../../../../../sandbox/marketing/abandonedCarts';
import { HostMarketingTab } from './HostMarketingTab';

/**
 * A cart offer that is switched on, for tests in which the listing already has one.
 */
const RUNNING = { percentOff: 20, days: 7, message: 'Come back!', isActive: true };

const card = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => fireEvent.press(card(name));
/**
 * Gives the badge's text, or undefined when the card has none, so one comparison covers both what
 * is shown and what must not be.
 */
const badgeOf = (name: string) => within(card(name)).queryByText(/^(New|Active|Inactive)$/)?.props.children;
/**
 * The empty implementation keeps the app from leaving the tab, so several cards can be pressed in
 * a row.
 */
const opened = () => jest.spyOn(RootNavigation, 'navigate').mockImplementation(() => {});
/**
 * Wrapped in act because the change of store renders the mounted cards again.
 */
const select = (listingId: string) =>
  act(() => hostAnalyticsStore.getState().setSelectedListingId(listingId));

test('what a host has tried is no longer new to them, and every card opens for the selected listing', async () => {
  // Watching starts before the listing is selected, since the selection itself already sends the
  // dashboard event.
  const events = watchEvents();
  const navigate = opened();
  await renderWithApp(<HostMarketingTab />, { as: 'host' });
  select('1');
  await screen.findByRole('button', { name: 'Send Love to your fans!' });
  // Only these two cards are pressed below. The third one in badges is left alone, to show that a
  // badge goes with its own card.
  const tried = ['Create a new promo!', 'Send Love to your fans!'];
  const badges = () => [...tried, 'Display promos on your listing'].map(badgeOf);
  expect(badges()).toEqual(['New', 'New', 'New']);

  tried.forEach(press);
  press('Weekday discounts');
  // The calls follow the order of the presses. The weekday card also passes a callback, so its
  // parameters are matched only in part.
  expect(navigate.mock.calls).toEqual([
    ['PromoCodesManagement', { listingId: '1', shouldTrack: true, fromScreen: 'Manage' }],
    ['FansChooseAudience', { listingId: '1' }],
    ['OffPeakDiscounts', expect.objectContaining({ listingId: '1', goBackOnSave: true })],
  ]);
  // The promo card sends no event of its own here, but passes shouldTrack on to its screen.
  expect(events.mock.calls).toEqual([
    ['hostPerfSwitchDashboard', { listingId: '1', switchTo: 'Marketing' }],
    ['hostMarketingPressedFansCard', { listingId: '1', numberOfFans: expect.any(Number) }],
    ['hostPressedAddWeekdayDiscount', { id: '1' }],
  ]);
  // The two tried cards have lost their badge and the untouched one keeps it.
  expect(badges()).toEqual([undefined, undefined, 'New']);
});

test('a running offer opens its form, and one that did not load is not called inactive', async () => {
  const navigate = opened();
  const { marketplace } = await renderWithApp(<HostMarketingTab />, { as: 'host' });
  // Set before a listing is selected, so the first answer for listing 1 already holds the offer.
  cartOffersOf(marketplace.world).set(1, RUNNING);
  select('1');
  await waitFor(() => expect(badgeOf('Abandon cart discounts')).toBe('Active'));
  press('Abandon cart discounts');
  expect(navigate).toHaveBeenLastCalledWith('AbandonCartForm');

  // From here requests fail. Listing 2 has not been loaded in this test, so no earlier answer can
  // stand in for the failed one.
  marketplace.faults.fail();
  select('2');
  const states = () => ['Abandon cart discounts', 'Weekday discounts'].map(badgeOf);
  // Undefined matters here: "Inactive" would claim something about an offer that nobody has seen.
  await waitFor(() => expect(states()).toEqual([undefined, undefined]));
  await waitFor(() => expect(screen.queryByText('Send Love to your fans!')).toBeNull());
  // The cards deal with their failed loads themselves, so no general alert may appear.
  expect(screen.queryByRole('alert')).toBeNull();
  // The press on the running offer is still recorded and would make the last check fail.
  navigate.mockClear();
  press('Abandon cart discounts');
  // Pressing the card does report the failure, as the host is now waiting for an answer.
  await screen.findByText(/^That did not work/);
  expect(navigate).not.toHaveBeenCalled();
});

// One day above zero is enough: with 0 and 10 the card is active, with 0 and 0 it is not.
test.each([
  ['Inactive', { 1: 0, 2: 0 }],
  ['Active', { 1: 0, 2: 10 }],
])('weekday discounts are %s with %j', async (badge, dayDiscounts) => {
  const { marketplace } = await renderWithApp(<HostMarketingTab />, { as: 'host' });
  Object.assign(listingById(marketplace.world, 1), { dayDiscounts });
  select('1');
  await waitFor(() => expect(badgeOf('Weekday discounts')).toBe(badge));
});

test('an offer is not called inactive before it is known, and a host who is quicker waits', async () => {
  const navigate = opened();
  const { marketplace } = await renderWithApp(<HostMarketingTab />, { as: 'host' });
  cartOffersOf(marketplace.world).set(1, RUNNING);
  // Requests hang from here on, which keeps the settings unknown for as long as the test needs.
  marketplace.faults.stall();
  select('1');
  expect(['Abandon cart discounts', 'Weekday discounts'].map(badgeOf)).toEqual([undefined, undefined]);
  // The press comes before the answer, so it may not navigate yet. It must be remembered, though,
  // as the check after clear() expects the form without a second press.
  press('Abandon cart discounts');
  expect(navigate).not.toHaveBeenCalled();

  marketplace.faults.clear();
  await waitFor(() => expect(navigate).toHaveBeenLastCalledWith('AbandonCartForm'));
});

test('without a listing, nothing is asked for, also on the way back from an offer, and none is called inactive', async () => {
  const events = watchEvents();
  const navigate = opened();
  const { marketplace } = await renderWithApp(<HostMarketingTab />, { as: 'host' });
  // Requests made while rendering are not the subject, so only later ones are compared.
  const before = marketplace.requests.length;
  await act(async () => {});
  expect(['Abandon cart discounts', 'Weekday discounts'].map(badgeOf)).toEqual([undefined, undefined]);
  press('Weekday discounts');
  // The weekday card opens even without a listing. Its onBackAction is called by hand, as the
  // opened screen would do, to show that it asks for nothing then.
  const [, params] = navigate.mock.lastCall as unknown as [string, { onBackAction(): void }];
  await act(async () => params.onBackAction());
  expect([events.mock.calls, marketplace.requests.slice(before)]).toEqual([[], []]);
});

test('the offer to write to lost guests comes by itself to a host who has none, and an answer ends it', async () => {
  // Sheets are driven by fake timers, while microtasks and nextTick stay real so that promises
  // still resolve.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  const navigate = opened();
  // The prompt is asked for before rendering, as if the host arrived from sending a message.
  useSheetsStore.getState().setShowAbandonCartPrompt(true);
  const { marketplace } = await renderWithApp(<HostMarketingTab />, { as: 'host' });
  // Listing 2 has a running offer, so the prompt must stay away. Listing 1 has none, and selecting
  // it brings the sheet up.
  cartOffersOf(marketplace.world).set(2, RUNNING);
  select('2');
  await settleSheets();
  expect(screen.queryByText(/^Did you know/)).toBeNull();
  select('1');
  await settleSheets();
  press('Set up abandon cart promos');
  await settleSheets();
  // The answer must clear the flag as well as hide the sheet, or the prompt would still be due.
  expect(useSheetsStore.getState().showAbandonCartPrompt).toBe(false);
  expect(navigate).toHaveBeenLastCalledWith('AbandonCartIntro');
  expect(screen.queryByText(/^Did you know/)).toBeNull();

  // Once more, for a host who has stayed on the page and written to their fans again.
  act(() => useSheetsStore.getState().setShowAbandonCartPrompt(true));
  // The tab was never unmounted, so this passes only if the sheet forgot that it had already
  // risen.
  await settleSheets();
  press("I'm okay for now");
  expect(useSheetsStore.getState().showAbandonCartPrompt).toBe(false);
  jest.useRealTimers();
});

/*
 * Runs the start date step against the sandbox marketplace, with a listing in Sydney and a clock
 * that stands still at a moment when the listing's day is ahead of UTC. The tests press the
 * buttons a host would press, then compare the mutations that were sent with the state of the
 * sandbox listing. Most of the cases are about order: the discount and the day must be settled
 * before the listing goes live. Faults make single operations fail, stall or lose their answer.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { settleAfter } from '@testing/settleAfter';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { UNCERTAIN } from '@/core/toast/tellRefusal';
import { keepOpeningOffer } from '@/domain/listing-promotions/useOpeningOffer';
import { pressBackButton } from '@/platform/backButton';
import { ListingStatus } from '../../../../../../sandbox/data/Listing';
import { OnboardingStartDate } from './OnboardingStartDate';

// July 2 where most machines are, and already July 3 where the listing is.
const now = new Date('2031-07-02T17:00:00Z');

// 17:00 UTC on July 2 is 03:00 on July 3 in Sydney, which is ten hours ahead in July. Microtasks
// and nextTick stay real, so promises can settle while the timers stand still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'], now }));
afterEach(() => jest.useRealTimers());

const OFFER = 'setPoolsDiscountFirstBooking';

const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => settleAfter(() => fireEvent.press(button(name)));

/**
 * Opens the step for a draft in Sydney. AllSet is only a stub, since the tests need no more than
 * its route name. A test can call enter() again to come back to the step after it has changed the
 * listing.
 */
async function open() {
  const app = await renderListingSteps(
    { Onboarding_StartDate: OnboardingStartDate, AllSet: () => null },
    { draft: { onboardingPercent: 90, timeZone: 'Australia/Sydney' }, onboardingV2: false },
  );
  const enter = async () => {
    await app.goTo('HostView', 'Onboarding_StartDate');
    await settleAfter(() => {});
  };
  await enter();
  // Reads the sent mutations anew at each call, so a test can compare before and after a press.
  const savedDays = () => app.sent('setStartDate').map(({ variables }) => variables);
  const savedDay = (startDate: string) => ({ input: { listingId: `${app.listing.id}`, startDate } });
  return { ...app, enter, savedDays, savedDay };
}

test('a later day is saved by the listing’s clocks, and no longer holds for a host who then goes live at once', async () => {
  const track = watchEvents();
  const { marketplace, listing, enter, savedDays, savedDay, sent, routeName } = await open();
  const { faults } = marketplace;
  // For the listing it is already July 3, so July 2 is over and there is no earlier month to turn
  // to.
  expect(button(/July 2, 2031/)).toBeDisabled();
  expect(button('Previous month')).toBeDisabled();
  // Twelve turns lead from July 2031 to July 2032, the month of the last day on offer. That day is
  // July 3, 2032, so July 4 is disabled.
  for (let turned = 0; turned < 12; turned++) fireEvent.press(button('Next month'));
  expect(button('Next month')).toBeDisabled();
  expect(button(/July 4, 2032/)).toBeDisabled();
  await press(/July 3, 2032/);

  // The refusal holds for one request only. The step must not be completed when its day wasn't
  // saved.
  faults.fail({ operation: 'setStartDate', message: 'Not on a Sunday.', times: 1 });
  await press('Go live Jul 3');
  screen.getByText('Error saving start date, please try again');
  expect(sent('completeOnBoardingScreen')).toEqual([]);

  const { title } = listing;
  // Without a title the day is still saved, but the completion is refused and the host is sent to
  // the title step.
  listing.title = '';
  await press('Go live Jul 3');
  // Two equal entries: the refused attempt and the repeated one. Midnight on July 3, 2032 in
  // Sydney is 14:00 UTC on July 2.
  expect(savedDays()).toEqual(Array(2).fill(savedDay('2032-07-02T14:00:00.000Z')));
  await press('Add a title');
  expect(routeName()).toBe('Onboarding_Title');
  expect(listing.status).toBe(ListingStatus.Waitlisted);

  listing.title = title;
  // The later day is now the stored one, so going live at once has to overwrite it with the start
  // of today, 14:00 UTC on July 2, 2031.
  await enter();
  expect(button(/July 3, 2032/)).toBeSelected();
  await press('Go live immediately');
  expect(savedDays().at(-1)).toEqual(savedDay('2031-07-02T14:00:00.000Z'));
  expect(routeName()).toBe('AllSet');
  expect(listing).toMatchObject({ status: ListingStatus.Live, availability: { pause: null } });
  // Three presses but two submissions, because the step tracks only the first press each time it
  // is opened.
  expect(track.mock.calls.filter(([name]) => name === 'hostSubmittedListingForReview')).toHaveLength(2);
});

test('a listing whose day has passed goes live today without saving one; the phone’s back button never does it', async () => {
  const { marketplace, listing, enter, savedDays, routeName } = await open();
  await settleAfter(pressBackButton);
  expect([routeName(), listing.status]).toEqual(['HostView', ListingStatus.Waitlisted]);

  // This is midnight on July 1 in Sydney, two days before the listing's today. The pause is over,
  // so there is no later day to overwrite and no mutation is expected.
  const opensAt = new Date('2031-06-30T14:00:00Z');
  listing.availability.pause = { from: '2031-06-20', to: '2031-07-01', opensAt };
  marketplace.faults.fail({ operation: 'getListingTimeZone', times: 1 });
  await enter();
  expect(button('Go live immediately')).toBeDisabled();
  await press('Try again');
  await press('Go live Jul 3');
  expect([savedDays(), listing.status]).toEqual([[], ListingStatus.Live]);
});

test.each([true, false])(
  'the discount that was chosen last goes live (%s), though it was never saved',
  async (isOn) => {
    const { listing } = await open();
    // The server starts with the opposite of the kept choice, so the test passes only if going
    // live saves that choice first.
    listing.hasOpeningOffer = !isOn;
    keepOpeningOffer(listing.id, isOn);
    await press('Go live immediately');
    expect(listing).toMatchObject({ status: ListingStatus.Live, hasOpeningOffer: isOn });
  },
);

test('nothing goes live with a discount that can’t be switched off', async () => {
  const { marketplace, listing, savedDays } = await open();
  listing.hasOpeningOffer = true;
  keepOpeningOffer(listing.id, false);
  marketplace.faults.fail({ operation: OFFER, message: 'Not on a Sunday.', times: 1 });
  // The refused switch-off must stop everything after it: no day is sent and the listing stays
  // waitlisted. The fault holds once, so the next press gets through.
  await press('Go live Jul 3');
  screen.getByText('The discount for your first bookings could not be switched off.');
  expect([savedDays(), listing.status]).toEqual([[], ListingStatus.Waitlisted]);
  await press('Go live immediately');
  expect(listing).toMatchObject({ status: ListingStatus.Live, hasOpeningOffer: false });
});

test('whoever leaves while the discount is being saved hears no more of it, and saves no day', async () => {
  const { marketplace, listing, goTo, savedDays, sent } = await open();
  keepOpeningOffer(listing.id, false);
  await press(/July 5, 2031/);
  marketplace.faults.stall({ operation: OFFER });
  await press('Go live Jul 5');
  // The host is gone before the discount is answered. The refusal that follows must neither show a
  // toast nor let the flow go on to save July 5.
  await goTo('HostView');
  marketplace.faults.clear();
  marketplace.faults.fail({ operation: OFFER, message: 'Not on a Sunday.' });
  await settleAfter(() => {});
  expect(sent(OFFER)).toHaveLength(1);
  expect(screen.queryByText('Not on a Sunday.')).toBeNull();
  expect(savedDays()).toEqual([]);
});

test('a later day whose answer got lost doesn’t hold for a host who then goes live at once', async () => {
  const { marketplace, listing } = await open();
  await press(/July 5, 2031/);
  marketplace.faults.lose({ operation: 'setStartDate' });
  await press('Go live Jul 5');
  await act(() => jest.advanceTimersByTimeAsync(5000));
  screen.getByText(UNCERTAIN);
  marketplace.faults.clear();
  // The server did take the day, although the app never got the answer. The step must therefore
  // reckon with a later day that its own loaded data doesn't show.
  expect(listing.availability.pause).not.toBeNull();
  await press('Go live immediately');
  expect(listing).toMatchObject({ status: ListingStatus.Live, availability: { pause: null } });
});

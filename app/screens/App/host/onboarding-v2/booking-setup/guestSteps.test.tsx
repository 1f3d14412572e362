/*
 * Plays a host who goes through the guest capacity, guest rules and instant booking steps of a
 * sandbox listing. The tests open a step on a draft, press its controls and check the screen, the
 * stored listing or both. Faults are set by the name of an operation. Some tests also change the
 * listing directly between two visits, which tells apart what a step loads anew and what it
 * remembers of the host's choices.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import type { ListingType } from '@/core/enums/listing';
import type { RouteName } from '@/core/navigation/routes';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import type { Listing } from '../../../../../../sandbox/data/Listing';
import { OnboardingGuestCapacity } from './OnboardingGuestCapacity';
import { OnboardingGuestDemographics } from './OnboardingGuestDemographics';
import { OnboardingInstantBooking } from './OnboardingInstantBooking';

const STEPS = {
  Onboarding_V2_GuestCapacity: OnboardingGuestCapacity,
  Onboarding_V2_GuestDemographics: OnboardingGuestDemographics,
  Onboarding_V2_InstantBookingOptIn: OnboardingInstantBooking,
};

/** The demo host lists a space, and has got as far as its guests. */
async function open(
  route: RouteName,
  { failing, refused, ...draft }: Partial<Listing> & { failing?: string; refused?: string } = {},
) {
  // The draft is spread last, so a test can override either default.
  const app = await renderListingSteps(STEPS, { draft: { onboardingPercent: 57, maxGuests: 0, ...draft } });
  // This and the rules below are set before the step opens, so that its first load finds them.
  app.listing.availability.noticeHours = 4;
  Object.assign(app.listing.rules.allows, { parties: false, smoking: false, alcohol: true });
  // Nine failures in a row mean that a repeated request fails as well, until the test clears the
  // faults. A refusal, in contrast, is an answer with an error message.
  if (failing) app.marketplace.faults.fail({ operation: failing, status: 503, times: 9 });
  if (refused) app.marketplace.faults.fail({ operation: refused, message: 'There is no such field.' });
  await app.goTo('HostView', route);
  return app;
}

/**
 * A step's button can be disabled while it loads, and a press would then do nothing. Hence the
 * wait before pressing.
 */
async function press(name: string) {
  const button = await screen.findByRole('button', { name });
  await waitFor(() => expect(button).toBeEnabled());
  await act(async () => void fireEvent.press(button));
}
/**
 * Uses the query that returns an empty list, so that no locks count as 0 instead of throwing.
 */
const countLocked = () => screen.queryAllByRole('img', { name: 'Locked' }).length;

test.each<[ListingType, pets: string, visits: string]>([
  ['pool', 'InSpace', 'Pet swims'],
  ['home', 'InSpace', 'Pet visits'],
])('who may come to a %s is up to the host, also after they change how many', async (type, pets, visits) => {
  const { listing, navigation, goTo } = await open('Onboarding_V2_GuestCapacity', { type });
  // Starts as a no, although the first Continue is expected to turn it into a yes.
  listing.rules.children = false;
  // A copy, because comparing the listing with its own object would hold even if a step had
  // changed it.
  const allows = { ...listing.rules.allows };
  // The draft has 0 guests, so this 15 is a suggestion and not a stored number.
  await screen.findByText('15');
  await press('Continue');
  const kids = await screen.findByRole('switch', { name: 'Kids' });
  expect(listing).toMatchObject({ maxGuests: 15, rules: { pets, children: true, allows } });
  expect(screen.getByText(visits)).toBeOnTheScreen();
  expect(countLocked()).toBe(0);

  // Turning off kids and pets locks two of the three cards. Infants weren't touched, so theirs
  // stays open.
  fireEvent.press(kids);
  fireEvent.press(screen.getByRole('switch', { name: 'Pets' }));
  expect(screen.queryByText('Are pets allowed to swim?')).toBeNull();
  expect(countLocked()).toBe(2);
  await press('Continue');
  await screen.findByText('Onboarding_V2_VextaPricing');
  const answers = { pets: 'NotAllowed', children: false, infants: true, allows };
  expect(listing.rules).toMatchObject(answers);

  // At 15 guests two of the four kinds of groups are locked. One guest more reaches the next tier
  // and opens the third.
  await act(async () => navigation.navigate('Onboarding_V2_GuestCapacity'));
  expect(countLocked()).toBe(2);
  await press('Increase Guests');
  expect(countLocked()).toBe(1);
  await press('Continue');
  await screen.findByText('Onboarding_V2_VextaPricing');
  // Saving another number must not bring back the rules that came with the first one.
  expect(listing).toMatchObject({ maxGuests: 16, rules: answers });

  // Changed behind the app's back: seeing 15 and not 16 proves that the step loads the stored
  // number on a new visit.
  listing.maxGuests = 15;
  await goTo('HostView', 'Onboarding_V2_GuestCapacity');
  await screen.findByText('15');
});

// Capacity and instant booking each load from two operations, and the failure of either is enough
// to show the message.
test.each<[RouteName, operation: string, failure: RegExp]>([
  ['Onboarding_V2_GuestCapacity', 'defaultMaxGuestCountTiers', /how many guests you take/],
  ['Onboarding_V2_GuestCapacity', 'getListingMaxGuests', /how many guests you take/],
  ['Onboarding_V2_GuestDemographics', 'HostSettingsListingProperties', /your guest rules/],
  ['Onboarding_V2_InstantBookingOptIn', 'getInstantBookingDetails', /how your space is booked/],
  ['Onboarding_V2_InstantBookingOptIn', 'getInstantBookingNotice', /how your space is booked/],
])('%s without its answer to %s saves nothing and can load anew', async (route, failing, failure) => {
  const { marketplace } = await open(route, { failing });
  await screen.findByText(failure);
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  // Cleared before the retry, which would otherwise run into the failures that are left.
  marketplace.faults.clear();
  await press('Try again');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled());
  expect(screen.queryByText(failure)).toBeNull();
});

test('who only wants requests is offered a middle way, and what is refused stays on the step', async () => {
  const { listing, marketplace, navigation, sent, goTo } = await open('Onboarding_V2_InstantBookingOptIn', {
    maxGuests: 20,
    instantUpTo: 12,
    instantTerms: { noticeHours: 5, verifiedOnly: false },
  });
  expect(await screen.findByRole('radio', { name: /^Instant bookings/ })).toBeChecked();
  fireEvent.press(screen.getByRole('radio', { name: /^Request only/ }));
  await press('I understand');
  fireEvent.press(screen.getByRole('radio', { name: 'Yes' }));
  await screen.findByText('5 hours notice');
  // The step and the sheet both have a Continue button. The step's one comes first and is kept for
  // a press further down.
  const [onStep, inSheet] = screen.getAllByRole('button', { name: 'Continue' });
  if (inSheet) fireEvent.press(inSheet);
  // The yes in the sheet has turned "Request only" into the hybrid mode.
  expect(screen.getByRole('radio', { name: /^Hybrid/ })).toBeChecked();

  // Refuses only once, so the second attempt can go through with the same choices.
  marketplace.faults.fail({
    operation: 'setGeneralListingAvailability',
    times: 1,
    message: 'Not on a Sunday.',
  });
  await press('Save & exit');
  await screen.findByText('Error saving settings, please try again');
  await screen.findByText('Not on a Sunday.');
  expect(listing).toMatchObject({ instantUpTo: 12, instantTerms: { verifiedOnly: false } });

  // Pressed this soon after the first button, "Save & exit" would ignore it as a double tap.
  if (onStep) fireEvent.press(onStep);
  // Exactly one completion shows that the refused save didn't complete the step.
  await waitFor(() => expect(sent('completeOnBoardingScreen')).toHaveLength(1));
  expect(listing).toMatchObject({ instantUpTo: 12, instantTerms: { noticeHours: 5, verifiedOnly: true } });

  // Once saved, the choice must no longer cover what is stored, so a change on the server shows up
  // both on going back and on a new visit.
  listing.instantTerms = { noticeHours: 5, verifiedOnly: false };
  await act(async () => navigation.goBack());
  await waitFor(() => expect(screen.getByRole('radio', { name: /^Instant bookings/ })).toBeChecked());
  await goTo('HostView', 'Onboarding_V2_InstantBookingOptIn');
  expect(await screen.findByRole('radio', { name: /^Instant bookings/ })).toBeChecked();
});

test('how a space is booked waits for a host who has gone back, and keeps to a lower guest limit', async () => {
  const route = 'Onboarding_V2_InstantBookingOptIn';
  const { goTo, listing } = await open(route, { maxGuests: 20, instantUpTo: 12 });
  // The limit can be shown on more than one card, and pressing the first is enough.
  const [limit] = await screen.findAllByText('12 guests');
  if (limit) fireEvent.press(limit);
  await press('Increase How many guests can book instantly?');
  // This is the sheet's button. It turns 13 into a choice of the step and sends nothing yet.
  await press('Save');
  fireEvent.press(screen.getByRole('radio', { name: /^Hybrid/ }));

  // Leaves the step and opens it again, which shows whether the unsaved choices outlive it.
  const lookAgain = async () => {
    await goTo('HostView');
    await goTo('HostView', route);
  };
  await lookAgain();
  await screen.findAllByText('13 guests');
  expect(screen.getByRole('radio', { name: /^Hybrid/ })).toBeChecked();
  // The chosen 13 no longer fits, so the step must show the smaller number, 10.
  listing.maxGuests = 10;
  await lookAgain();
  await screen.findAllByText('10 guests');
});

// Nothing was stored before, and the host changes nothing. The 4 hours on the screen must be saved
// all the same, as they are what the host agreed to.
test('a new space begins with the notice that its host reads', async () => {
  const { listing } = await open('Onboarding_V2_InstantBookingOptIn', { maxGuests: 20, instantUpTo: 12 });
  await screen.findAllByText('4 hours');
  await press('Continue');
  await waitFor(() => expect(listing.instantTerms?.noticeHours).toBe(4));
});

const changeNothing = async () => {};
const chooseHybrid = async () => void fireEvent.press(screen.getByRole('radio', { name: /^Hybrid/ }));

async function askForMoreNotice() {
  const [notice] = screen.getAllByText('enough notice');
  if (notice) fireEvent.press(notice);
  await press('Increase How much notice do you need?');
  // The step may have a Save button of its own. The sheet is rendered after it, so the last one is
  // the sheet's.
  const ofSheet = screen.getAllByRole('button', { name: 'Save' }).at(-1);
  if (ofSheet) fireEvent.press(ofSheet);
}

// The stored notice is 24 hours but can't be read. It must survive in the first three rows, and
// only the host's own number may replace it. That number is 5 and not 25, because the slider
// starts from the suggested notice.
test.each<[string, EnteredFrom, change: () => Promise<void>, button: string, noticeHours: number]>([
  ['outlives a look at the step', 'HostOnboardingFlow', changeNothing, 'Save & exit', 24],
  ['outlives another way to be booked', 'HostOnboardingFlow', chooseHybrid, 'Continue', 24],
  ['stays for a live listing', 'HostExistingListingManagementV2', chooseHybrid, 'Save', 24],
  ['changes with its host’s word', 'HostOnboardingFlow', askForMoreNotice, 'Save & exit', 5],
])('a notice that the server does not tell %s', async (_name, way, change, button, noticeHours) => {
  const route = 'Onboarding_V2_InstantBookingOptIn';
  const { goTo, listing, routeName } = await open(route, {
    refused: 'getInstantBookingNotice',
    onboardingPercent: way === 'HostOnboardingFlow' ? 57 : 100,
    maxGuests: 20,
    instantUpTo: 12,
    instantTerms: { noticeHours: 24, verifiedOnly: false },
  });
  act(() => onboardingStore.setState({ enteredFrom: way }));
  await screen.findAllByText('enough notice');
  // An unknown notice is put in words, since any number here would be made up.
  expect(screen.queryByText(/\d hour/)).toBeNull();
  await change();
  await press(button);
  await waitFor(() => expect(routeName()).not.toBe(route));
  expect(listing.instantTerms?.noticeHours).toBe(noticeHours);

  // Saving a second time without a change must leave the notice alone too, whether it was kept or
  // newly set.
  await goTo('HostView', route);
  await press('Continue');
  await waitFor(() => expect(routeName()).not.toBe(route));
  expect(listing.instantTerms?.noticeHours).toBe(noticeHours);
});

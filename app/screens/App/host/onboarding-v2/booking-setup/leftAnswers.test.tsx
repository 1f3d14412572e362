/*
 * Checks what becomes of answers that a host enters in an onboarding step and leaves with "Back".
 * They must still be there on the next visit, but give way once an answer to the same question has
 * been saved, in the step or in another editor. Each test changes the demo listing directly to
 * play the part of another phone. Often it puts back the very value the step began with, so a
 * leftover draft can't be told from a valid one by comparing stored values.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RootRoutes, RouteName } from '@/core/navigation/routes';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { GreetingAndAccess } from '@/screens/App/host/greeting-and-access/GreetingAndAccess';
import { OffPeakDiscountsScreen } from '@/screens/App/host/promotions/OffPeakDiscountsScreen';
import { SpaceSettingDynamicFormForNavigation } from '@/screens/App/host/settings/SpaceSettingDynamicFormForNavigation';
import { OnboardingGuestAccess } from '../arrival/OnboardingGuestAccess';
import { OnboardingGuestCheckin } from '../arrival/OnboardingGuestCheckin';
import { OnboardingGuestParking } from '../arrival/OnboardingGuestParking';
import { OnboardingOffPeakPricing } from '../pricing/OnboardingOffPeakPricing';
import { OnboardingAvailabilitySettings } from './OnboardingAvailabilitySettings';

const PARKING = 'Onboarding_V2_GuestParking';
const HOURS = 'Onboarding_V2_AvailabilitySettings';
const CHECK_IN = 'Onboarding_V2_GuestCheckin';
const DISCOUNTS = 'Onboarding_V2_OffPeakPricing';
/**
 * Part of the accessible names of the plus and minus buttons, both in the step and in the settings
 * form.
 */
const SPACES = 'How many cars can guests park on your property?';

/** The demo host answers a step's questions, and goes back from it. */
async function open(step: RouteName) {
  const app = await renderListingSteps({
    [PARKING]: OnboardingGuestParking,
    [HOURS]: OnboardingAvailabilitySettings,
    [CHECK_IN]: OnboardingGuestCheckin,
    [DISCOUNTS]: OnboardingOffPeakPricing,
    Onboarding_V2_GuestAccess: OnboardingGuestAccess,
    DynamicForm: SpaceSettingDynamicFormForNavigation,
    GreetingAndAccess,
    OffPeakDiscounts: OffPeakDiscountsScreen,
  });
  // Sets a known start for the tests: no discounts, one parking space, and open on all seven days
  // without a season.
  Object.assign(app.listing, { dayDiscounts: {} });
  Object.assign(app.listing.arrival, { parkingSpaces: 1, greeting: 'WillGreet' });
  Object.assign(app.listing.availability, { days: [1, 2, 3, 4, 5, 6, 7], season: null });
  return {
    ...app,
    comeBack: () => app.goTo('HostView', step),
    // The async `act` lets updates set off by leaving the step finish before the test goes on.
    goBack: () => act(async () => app.navigation.goBack()),
  };
}

async function press(name: string) {
  // Waits until the button is enabled, because `fireEvent` does nothing on a disabled one and the
  // test would fail later, at a less telling place.
  const button = await screen.findByRole('button', { name });
  await waitFor(() => expect(button).toBeEnabled());
  // `void` drops the return value of the event, and the async `act` waits for the promises that
  // the press starts.
  await act(async () => void fireEvent.press(button));
}
const choose = async (name: string) => fireEvent.press(await screen.findByRole('radio', { name }));

test('spaces to park that were left by "Back" do not return over a number that was saved since', async () => {
  const { listing, navigation, comeBack, goBack } = await open(PARKING);
  await comeBack();
  // Raises the stored 1 to a draft of 2, which isn't saved, so the listing still holds 1.
  await press(`Increase ${SPACES}`);
  await screen.findByText('2');
  await goBack();
  await comeBack();
  await screen.findByText('2');
  await goBack();

  // On another phone.
  listing.arrival.parkingSpaces = 5;
  // The draft of 2 was made when 1 was stored. As 5 is stored now, the step has to show 5.
  await comeBack();
  await screen.findByText('5');
  // Leaves a new draft of 6, made over the stored 5.
  await press(`Increase ${SPACES}`);
  await goBack();

  await act(async () =>
    navigation.navigate('DynamicForm', { screen: 'parking', listingId: `${listing.id}` }),
  );
  // The form starts from the stored 5, not from the draft of 6, so one step down saves 4.
  await press(`Decrease ${SPACES}`);
  await press('Save parking settings');
  await waitFor(() => expect(listing.arrival.parkingSpaces).toBe(4));
  // The answer that the step began with.
  listing.arrival.parkingSpaces = 5;
  // The stored value is 5 again, just as when the draft of 6 was made. Seeing 5 proves that the
  // save in the form dropped the draft.
  await comeBack();
  await screen.findByText('5');
});

test.each<
  [step: RouteName, role: 'checkbox' | 'radio', name: RegExp, editor: keyof RootRoutes, save: string]
>([
  [CHECK_IN, 'radio', /^Available to greet/, 'GreetingAndAccess', 'Save'],
  [DISCOUNTS, 'checkbox', /^Weekday discount/, 'OffPeakDiscounts', 'Save discount'],
])(
  '%s: the %s that was chosen before "Back" waits for the host, until an answer is saved',
  async (step, role, name, editor, save) => {
    const { listing, navigation, comeBack, goBack, routeName } = await open(step);
    // A deep copy taken before anything is chosen, so the later saves can't alter it and it can be
    // put back.
    const { dayDiscounts, arrival } = structuredClone(listing);
    const control = () => screen.findByRole(role, { name });
    await comeBack();
    fireEvent.press(await control());
    await goBack();
    await comeBack();
    // The draft has survived leaving the step, although nothing was saved.
    expect(await control()).toBeChecked();
    await goBack();

    // The editor of the same thing saves the answer that the step began with.
    const params = { listingId: `${listing.id}`, goBackOnSave: true };
    // The cast settles on one route's parameter type, as TypeScript can't match `params` to a
    // route name that varies by row.
    await act(async () => navigation.navigate(editor as 'OffPeakDiscounts', params));
    // Saved without any change, so the stored answer stays the same and only the act of saving can
    // clear the draft.
    await press(save);
    await waitFor(() => expect(routeName()).toBe('HostView'));
    await comeBack();
    expect(await control()).not.toBeChecked();

    // This time the step itself saves, which must clear the draft as well.
    fireEvent.press(await control());
    await press('Continue');
    await waitFor(() => expect(routeName()).not.toBe(step));
    // On another phone.
    Object.assign(listing, { dayDiscounts, arrival });
    // Returns from the following step to this one, which must take up the restored answer. That
    // can arrive a little later, hence the `waitFor`.
    await goBack();
    await waitFor(async () => expect(await control()).not.toBeChecked());
    // A fresh visit must not bring the saved choice back either.
    await comeBack();
    expect(await control()).not.toBeChecked();
  },
);

test('opening times that were left by "Back" do not return once others are saved', async () => {
  const { listing, comeBack, goBack, routeName } = await open(HOURS);
  await comeBack();
  await choose('Some days');
  await goBack();

  await comeBack();
  expect(await screen.findByRole('radio', { name: 'Some days' })).toBeChecked();
  await goBack();
  await comeBack();
  // Makes the step act as one opened from listing management: its button reads "Save" and leads
  // back to the host view.
  act(() => onboardingStore.setState({ enteredFrom: 'HostExistingListingManagementV2' }));
  await choose('Every day');
  await press('Save');
  await waitFor(() => expect(routeName()).toBe('HostView'));
  // All seven days were stored from the start, so this save changes no value and still has to drop
  // the draft of "Some days".
  expect(listing.availability.days).toHaveLength(7);

  await comeBack();
  expect(await screen.findByRole('radio', { name: 'Every day' })).toBeChecked();
});

test('the dates of a season wait for a host who has gone back, until others are saved', async () => {
  // Months count from zero, so this is March 3, and both March 15 and March 20 lie ahead.
  // Microtasks and `nextTick` stay real so that promises can still settle while the timers are
  // faked.
  jest.useFakeTimers({ now: new Date(2031, 2, 3, 12), doNotFake: ['queueMicrotask', 'nextTick'] });
  const { listing, comeBack, goBack } = await open(HOURS);
  await comeBack();
  // The sheets need settling after each action, since the clock doesn't move on its own here.
  await settleSheets();
  await choose('Seasonally');
  await settleSheets();
  fireEvent.press(screen.getByRole('button', { name: 'March 15' }));
  await settleSheets();
  // The pattern allows for a longer accessible name than the bare date.
  fireEvent.press(screen.getByRole('button', { name: /March 20/ }));
  await settleSheets();
  // From here on the test waits for screens and saves, and no longer steers the sheets.
  jest.useRealTimers();
  await goBack();

  await comeBack();
  await screen.findByRole('button', { name: 'March 20' });
  await press('Continue');
  // Only the start was moved; the end keeps the date the step proposed.
  await waitFor(() => expect(listing.availability.season).toEqual({ from: '03-20', to: '11-15' }));

  // Puts the start back to the date the step first showed. If the draft had outlived the save,
  // March 20 would appear again.
  listing.availability.season = { from: '03-15', to: '11-15' };
  await comeBack();
  await screen.findByRole('button', { name: 'March 15' });
});

/*
 * Checks how long an unsaved choice lasts and who finds it again. A choice lives in the state of
 * the mounted hook and, for onboarding steps with a listing, also in a shared store; mounting the
 * hook anew therefore stands for coming back to a screen. The listing ids differ between tests, so
 * that no choice is carried from one to the next.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { onboardingStore } from './onboardingStore';
import { dropStepChoice, useStepChoice } from './useStepChoice';

const STEP = 'Onboarding_GuestCount';

beforeEach(() => onboardingStore.getState().reset());

const open = (name: string, listingId: number | undefined, stored?: number) =>
  renderHook(() => useStepChoice<number>(listingId, 'guests', stored), {
    // The hook tells a step from an editor by this route name.
    wrapper: ({ children }) => (
      <NavigationRouteContext value={{ key: name, name }}>{children}</NavigationRouteContext>
    ),
  }).result.current;

test('a choice waits for its own listing, between the steps that list it', () => {
  const [, choose] = open(STEP, 1);
  act(() => choose(8));
  expect(open(STEP, 1)[0]).toBe(8);
  expect(open(STEP, 2)[0]).toBeUndefined();
  expect(open('ManageGuestSettings', 1)[0]).toBeUndefined();
  // The same route now counts as an editor, so the kept 8 is not looked up.
  onboardingStore.setState({ enteredFrom: EnteredFrom.HostExistingListingManagementV2 });
  expect(open(STEP, 1)[0]).toBeUndefined();
});

test('a choice gives way to what was saved since, and is not there for the next new listing', () => {
  const [, choose] = open(STEP, 3, 5);
  act(() => choose(8));
  expect(open(STEP, 3, 5)[0]).toBe(8);
  // The 8 was chosen while 5 was stored; a stored 6 outdates it.
  expect(open(STEP, 3, 6)[0]).toBeUndefined();
  dropStepChoice(3, 'guests');
  expect(open(STEP, 3, 5)[0]).toBeUndefined();

  const [, chooseForNone] = open(STEP, undefined);
  act(() => chooseForNone(8));
  expect(open(STEP, undefined)[0]).toBeUndefined();
});

test('what was chosen on an open step outlives the late answer to an earlier save', async () => {
  const open = (stored: number) =>
    renderHook((known: number) => useStepChoice<number>(4, 'discounts', known, { endsBySave: true }), {
      initialProps: stored,
      wrapper: ({ children }) => (
        <NavigationRouteContext value={{ key: STEP, name: STEP }}>{children}</NavigationRouteContext>
      ),
    });
  const { result, rerender } = open(5);
  act(() => result.current[1](8));
  // The 8 was made on this screen, not found on mounting, so the changed stored value does not end
  // it.
  rerender(6);
  expect(result.current[0]).toBe(8);
  expect(open(6).result.current[0]).toBeUndefined();
  // A save whose answer comes only after the next choice.
  const { 2: end } = result.current;
  // The earlier `end` still belongs to the choice of 8, so it leaves the 9 alone.
  act(() => result.current[1](9));
  await act(() => end(Promise.resolve(true)));
  expect(result.current[0]).toBe(9);
  await act(() => result.current[2](Promise.resolve(true)));
  expect(result.current[0]).toBeUndefined();
});

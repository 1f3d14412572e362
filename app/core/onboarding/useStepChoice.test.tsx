import { NavigationRouteContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { onboardingStore } from './onboardingStore';
import { useStepChoice } from './useStepChoice';

const STEP = 'Onboarding_GuestCount';

const open = (name: string, listingId: number) =>
  renderHook(() => useStepChoice<number>(listingId, 'guests'), {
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
  onboardingStore.setState({ enteredFrom: EnteredFrom.HostExistingListingManagementV2 });
  expect(open(STEP, 1)[0]).toBeUndefined();
});

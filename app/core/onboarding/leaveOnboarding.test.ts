/*
 * Opens the privacy step from the manage hub and checks that leaving it twice pops that step
 * alone.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { act } from '@testing-library/react-native';
import { navigateBackToManage } from './leaveOnboarding';

test('a step that the hub opened leads back to it, also when that is pressed twice', async () => {
  const { goTo, routeName } = await renderListingSteps({});
  await goTo('HostView', 'ManageListingScreenV2', 'Onboarding_V2_PrivacyLevel');
  // Both calls run before React renders again, like a quick double press.
  act(() => {
    navigateBackToManage();
    navigateBackToManage();
  });
  expect(routeName()).toBe('ManageListingScreenV2');
});

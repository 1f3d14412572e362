/*
 * Checks both resolvers against the switches in the app store, which decide where the calendar and
 * the payouts open, and compares the step names with those of the sandbox server.
 */
import { appStore } from '@/core/stores/appStore';
import { postOnboardingSteps } from '../../../../sandbox/hosting/postOnboardingSteps';
import { hostWakeUpNavigatorResolver } from './hostWakeUpNavigatorResolver';
import { postOnboardingNavigatorResolver } from './postOnboardingNavigatorResolver';

/**
 * Given `params` need only be contained in the real ones, so entries may carry more, such as
 * `enteredFrom`.
 */
const tab = (screen: string, params?: object) => ({
  navigationKey: 'HostView',
  navigationParams: params ? { screen, params: expect.objectContaining(params) } : { screen },
});
const PROFILE = tab('HostHomeTab', { screen: 'ProfileScreen' });

test.each([
  [{}, tab('CalendarTab', { poolId: '3', isTab: false }), tab('ProfileTab')],
  [{ onboardingV2: true }, tab('CalendarTab', { poolId: '3', isTab: false }), PROFILE],
  [
    { onboardingV2: true, proTab: true },
    { navigationKey: 'CalendarScreen', navigationParams: expect.objectContaining({ poolId: '3' }) },
    PROFILE,
  ],
])('calendar and payouts open where the tabs have them at the press: %j', (switches, calendar, payments) => {
  // The rows share one store. Both switches are set back first, or a row would inherit what the
  // row before it turned on.
  appStore.setState({ onboardingV2: false, proTab: false, ...switches });

  expect(postOnboardingNavigatorResolver('3')).toMatchObject({ Calendar: calendar, Payments: payments });
  expect(hostWakeUpNavigatorResolver('3').ReviewCalendar).toEqual(calendar);
});

test('every first step that the server names leads somewhere', () => {
  // Sorted, as only the names count: a missing one fails, and so does one too many.
  expect(Object.keys(postOnboardingNavigatorResolver('3')).sort()).toEqual(
    Object.keys(postOnboardingSteps).sort(),
  );
});

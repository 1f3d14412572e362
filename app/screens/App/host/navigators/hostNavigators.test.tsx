import { renderWithApp } from '@testing/renderWithApp';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';
import { userStore } from '@/core/stores/userStore';
import { HostNavigator } from './HostNavigator';
import { HostNavigatorProTab } from './HostNavigatorProTab';
import { HostNavigatorV2 } from './HostNavigatorV2';

jest.mock('@/core/navigation/hideSplashAfterPaint');
beforeEach(() => jest.mocked(hideSplashAfterPaint).mockClear());

/** With or without a dot. */
const tab = (label: string) => screen.getByLabelText(new RegExp(`^${label}(,|$)`));

test.each([
  ['Bookings', ['Inbox', 'Calendar', 'Hosting', 'Profile'], HostNavigator],
  ['Today', ['Chat', 'Calendar', 'Hosting', 'My Space'], HostNavigatorV2],
  ['Today', ['Chat', 'Earnings', 'Pro', 'My Space'], HostNavigatorProTab],
])('opens on %s, lifts the launch screen, and leads to %j', async (first, others, Navigator) => {
  await renderWithApp(<Navigator />, { as: 'host' });
  expect(tab(first)).toBeSelected();
  expect(hideSplashAfterPaint).toHaveBeenCalled();

  for (const label of others) {
    await userEvent.press(tab(label));
    expect(tab(label)).toBeSelected();
  }
});

test.each([
  { pending: false, incomplete: [], labels: ['Today', 'Hosting'] },
  { pending: true, incomplete: [], labels: ['Today, needs attention', 'Hosting'] },
  { pending: false, incomplete: [7], labels: ['Today, needs attention', 'Hosting, needs attention'] },
])(
  'pending requests: $pending, unfinished listings: $incomplete',
  async ({ pending, incomplete, labels }) => {
    await renderWithApp(<HostNavigatorV2 />, { as: 'host' });
    act(() =>
      userStore.getState().updateUser({
        has_pending_bookings: pending,
        incomplete_post_onboarding_step_listing_ids: incomplete,
      }),
    );

    for (const label of labels) expect(screen.getByLabelText(label)).toBeOnTheScreen();
  },
);

test.each([
  [false, 'Dashboard'],
  [true, 'EarningsHome'],
])('with earnings_v2 %s, the Earnings tab shows %s', async (value, route) => {
  const { navigation } = await renderWithApp(<HostNavigatorProTab />, {
    as: 'host',
    answers: {
      featureFlagsForUser: [{ id: '1', name: 'earnings_v2', value, default_value: false, description: '' }],
    },
  });
  await userEvent.press(tab('Earnings'));

  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(route));
});

/*
 * Renders a page behind useAppStartup while the flags first fail and later arrive. The open page
 * has to pick up the new flag by itself, whereas the app store keeps the switches of the last
 * start.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { appStore } from '@/core/stores/appStore';
import { useAppStartup } from './useAppStartup';

const name = FeatureFlags.POOL_PASSES_GUEST;
const passSale = { id: '1', name, value: true, default_value: false, description: 'Passes for guests.' };

const Page = () => <Text>{useFeatureFlag(name) ? 'With passes' : 'No passes'}</Text>;
/**
 * Shows nothing until the hook gives true, so "No passes" on the screen proves that startup ended
 * although the flags had failed.
 */
const Gate = () => useAppStartup() && <Page />;

afterEach(() => jest.useRealTimers());

test('switches that come late reach an open page, but the tabs stay as the last start left them', async () => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  // Two of these differ from the store's default of false, so a fall back to the defaults would be
  // noticed.
  const last = { onboardingV2: true, proTab: true, errorBoundaryActive: false };
  appStore.setState(last);
  let isOut = true;
  const { sent } = await renderWithApp(<Gate />, {
    answers: {
      featureFlagsForUser() {
        if (isOut) throw new Error('The flags are out swimming.');
        return [passSale];
      },
    },
  });
  await screen.findByText('No passes');
  // The page has asked, too.
  await waitFor(() => expect(sent('featureFlags')).toHaveLength(2));
  expect(appStore.getState()).toMatchObject(last);

  isOut = false;
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  await screen.findByText('With passes');
  expect(appStore.getState()).toMatchObject(last);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  // Two questions failed and the third was answered; the minute after that brings no fourth.
  expect(sent('featureFlags')).toHaveLength(3);
});

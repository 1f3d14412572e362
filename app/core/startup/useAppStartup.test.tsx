import { renderWithApp } from '@testing/renderWithApp';
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { appStore } from '@/core/stores/appStore';
import { useAppStartup } from './useAppStartup';

const Gate = () => useAppStartup() && <Text>Started</Text>;

test('without an answer the switches stay as the last start left them', async () => {
  appStore.setState({ onboardingV2: true, proTab: true, errorBoundaryActive: false });
  await renderWithApp(<Gate />, {
    answers: {
      featureFlagsForUser() {
        throw new Error('The flags are out swimming.');
      },
    },
  });

  await screen.findByText('Started');
  expect(appStore.getState()).toMatchObject({ onboardingV2: true, proTab: true, errorBoundaryActive: false });
});

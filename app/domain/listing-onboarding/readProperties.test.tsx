/*
 * Small components print what the two read-properties hooks return, so the tests can check the
 * words as one line of text. The first test gives a listing and a screen and waits for the
 * server's answer; the second gives neither and expects no request at all.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Screen } from '@/core/enums/manage';
import { useOnboardingReadPropertiesV2 } from './useOnboardingReadPropertiesV2';
import { usePostOnboardingReadProperties } from './usePostOnboardingReadProperties';

function StepWords({ listingId }: { listingId?: number }) {
  const { title, subtitle } = useOnboardingReadPropertiesV2({ screenName: 'V2_ListingTitle', listingId });
  return <Text>{`Step: ${title} / ${subtitle}`}</Text>;
}

function ManageWords({ name }: { name?: Screen }) {
  const words = usePostOnboardingReadProperties({ screen: name });
  const { title, subtitle, subLabel, description, buttonLabel } = words;
  return <Text>{`Manage: ${[title, subtitle, subLabel, description, buttonLabel].join(' / ')}`}</Text>;
}

test('a step and a manage screen have the words that the server gives them', async () => {
  await renderWithApp(
    <>
      <StepWords listingId={1} />
      <ManageWords name="HostServices" />
    </>,
    { as: 'host' },
  );
  await screen.findByText('Step: Give your pool a name / Keep ours, change it, or write your own.');
  await screen.findByText(
    /^Manage: Add-ons \/ Offer .* \/ Show tips for add-ons \/ Think of .* \/ Add something new$/,
  );
});

test('without a listing or a screen nobody is asked', async () => {
  const { marketplace } = await renderWithApp(
    <>
      <StepWords />
      <ManageWords />
    </>,
  );
  screen.getByText('Step: undefined / undefined');
  // `join` turns undefined into nothing, so five missing words leave four bare separators, whereas
  // the template of the step prints “undefined” itself.
  screen.getByText('Manage:  /  /  /  / ');
  // The hooks must skip their queries, not just ignore the answers.
  expect(marketplace.requests).toEqual([]);
});

/*
 * Checks, for several host screens, what happens when the app comes to the front again. Each row
 * pairs an operation with a screen that shows its answer and a change to the sandbox world that
 * alters the text. The one test body renders the screen, applies the change and returns to the
 * app, expecting one more request and new text; then it makes the operation fail and returns
 * again, expecting one more request and the same text.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { act, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { useLoadPromoCodes } from '@/domain/hosting/promo-codes/useLoadPromoCodes';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { Tips } from '@/domain/hosting/tips/Tips';
import { SelectedListingScreen } from '@/domain/listing-selector/SelectedListingScreen';
import { passesDefaults } from '@/domain/passes/host/passesDefaults';
import { listingById } from '../../../../sandbox/data/lookups';
import type { World } from '../../../../sandbox/data/World';
import { mark, stepsOf } from '../../../../sandbox/hosting/toDos';
import { codesOf } from '../../../../sandbox/marketing/promoCodes';
import { PostOnboardingList } from './home/to-dos/PostOnboardingList';
import { useHubContent } from './manage-listing/hub/useHubContent';
import { PassSummaryScreen } from './passes/overview/PassSummaryScreen';

const Stack = createNativeStackNavigator();
const POOL = 1;
const COURT = 2;
const HOT_TUB = 3;

const weekday = { listingID: COURT, passType: 'WEEKDAY', config: passesDefaults.WEEKDAY } as const;

/**
 * Puts each photo in twice, so photos a and b become a, a, b, b, which changes the advice that
 * depends on them.
 */
function addPhotos(world: World) {
  const pool = listingById(world, POOL);
  pool.photos = pool.photos.flatMap((photo) => [photo, photo]);
}

type Row = [operation: string, Screen: ComponentType, happens: (world: World) => unknown];

/**
 * The operation's name titles the test, counts the requests and picks the one to fail. The inline
 * screens are rendered as components, so they may call hooks.
 */
const ROWS: Row[] = [
  [
    'myPools',
    () => (
      <SelectedListingScreen title="" clearListingIdFromRoute={() => {}}>
        {({ title }) => <Text>{title}</Text>}
      </SelectedListingScreen>
    ),
    (world) => {
      // All listings are renamed, so the title changes whichever of them is selected.
      for (const listing of world.listings) listing.title = 'Lemon pool';
    },
  ],
  [
    'getManageListing',
    () => (
      <Text>
        {useHubContent(`${POOL}`)
          .content?.todos.map(({ title }) => title)
          .join() ?? 'None'}
      </Text>
    ),
    addPhotos,
  ],
  ['performanceTips', () => <Tips type="Performance" />, addPhotos],
  [
    'passHolders',
    () => <PassSummaryScreen route={{ params: weekday }} />,
    (world) => {
      for (const held of world.guestPasses) held.state = 'CANCELED';
    },
  ],
  [
    'listingPromocodes',
    () => (
      <Text>
        {useLoadPromoCodes(`${POOL}`)
          .codes?.map(({ name }) => name)
          .join() ?? 'None'}
      </Text>
    ),
    (world) => {
      for (const code of codesOf(world, listingById(world, POOL))) code.code = `${code.code}2`;
    },
  ],
  [
    'listingPostOnboardingSteps',
    () => <PostOnboardingList listingId={`${HOT_TUB}`} />,
    (world) => {
      const hotTub = listingById(world, HOT_TUB);
      // Hidden steps are left unmarked: with the visible ones done and another still open, the
      // list gives way to its closing panel, and the text changes.
      for (const { name, isHidden } of stepsOf(world, hotTub)) if (!isHidden) mark(world, hotTub, name);
    },
  ],
];

/**
 * Children may be a single string or a list of parts; both are flattened and joined, so ['Step ',
 * 2] reads 'Step 2'.
 */
const read = () =>
  screen
    .queryAllByText(/./)
    .map(({ props }) => [props.children].flat().join(''))
    .join('\n');
/**
 * Waits 100 ms of real time, so that a surplus request or a late render shows up before the next
 * check.
 */
const rest = () => act(() => new Promise((resolve) => setTimeout(resolve, 100)));

test.each(ROWS)(
  'what %s tells a host is asked once when the app comes back, and stays if no answer comes',
  async (operation, Screen, happens) => {
    hostAnalyticsStore.getState().setSelectedListingId(`${POOL}`);
    const { marketplace, sent } = await renderWithApp(
      <Stack.Navigator>
        <Stack.Screen name="HostView" component={Screen} options={{ headerShown: false }} />
      </Stack.Navigator>,
      { as: 'host' },
    );
    await waitFor(() => expect(sent(operation)).not.toHaveLength(0));
    await rest();
    const before = read();
    // Counted after the rest, as a screen may ask more than once while it opens.
    const asked = sent(operation).length;

    happens(marketplace.world);
    await comeToFront();
    await waitFor(() => expect(read()).not.toBe(before));
    await rest();
    const after = read();
    expect(sent(operation)).toHaveLength(asked + 1);

    marketplace.faults.fail({ operation });
    await comeToFront();
    // The text is not expected to change this time, so the request itself is what to wait for.
    await waitFor(() => expect(sent(operation)).toHaveLength(asked + 2));
    await rest();
    expect(read()).toBe(after);
  },
);

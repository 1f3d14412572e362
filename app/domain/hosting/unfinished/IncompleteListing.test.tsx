/*
 * Drives the prompt about unfinished listings through the rendered app: several listings, a single
 * one, steps that fail to load, and the two ways of turning it down. `present` mounts the
 * component, opens its sheet through the ref and returns the spies; `press` taps a button and lets
 * the sheets settle. Navigation is stubbed, so the tests read from the calls where the host would
 * have gone.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { SheetHandle } from '@/components';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { appStore } from '@/core/stores/appStore';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { IncompleteListing } from './IncompleteListing';

const Stack = createNativeStackNavigator<{ Profile: undefined }>();

/**
 * The cast lets a fixture carry just the fields that these tests need.
 */
const listing = (id: string, title: string, onboardingPercentageComplete: number) =>
  ({ id, title, onboardingPercentageComplete, status: 2, listingType: { name: 'pool' } }) as HostListing;
/**
 * The finished listing of the set: it must neither appear in the picker nor count towards
 * "several".
 */
const live = { ...listing('1', 'Olive Grove', 100), status: 1 };
const first = listing('2', 'Fig Tree', 20);
/**
 * The empty title is what the picker is expected to show as "Untitled listing".
 */
const second = listing('3', '', 60);

/**
 * The listing id is fixed at '3', the one listing whose steps a test resumes from.
 */
const step = (name: string, order: number, isCompleted: boolean) => ({
  id: name,
  listingId: '3',
  onboardingScreenId: name,
  isCompleted,
  onboardingScreen: { id: name, name, title: '', order, isActive: true },
});

async function present(listings: HostListing[], onboardingV2 = false) {
  const sheetRef = createRef<SheetHandle>();
  const onSheetDismiss = jest.fn();
  const onCreateNewListingPress = jest.fn();
  // Both routes out are replaced by no-ops: `dispatch` serves the second generation's greeting,
  // `reset` the history of steps.
  const dispatch = jest.spyOn(RootNavigation, 'dispatch').mockImplementation(() => {});
  const reset = jest.spyOn(RootNavigation, 'reset').mockImplementation(() => {});
  // Location is done and Photos is not, so a resumed host should land on Photos.
  const steps = { listingOnboardingScreens: [step('Location', 1, true), step('Photos', 2, false)] };
  const app = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="Profile">
        {() => <IncompleteListing {...{ sheetRef, listings, onSheetDismiss, onCreateNewListingPress }} />}
      </Stack.Screen>
    </Stack.Navigator>,
    { as: 'host', answers: { listingOnboardingScreens: steps } },
  );
  // Set on each call, false included, so the path taken does not hang on a value left over from
  // before.
  act(() => appStore.setState({ onboardingV2 }));
  act(() => sheetRef.current?.present());
  await settleSheets();
  return { ...app, dispatch, reset, onSheetDismiss, onCreateNewListingPress };
}

async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settleSheets();
}

beforeEach(() => {
  // The two exceptions stay real, so work queued through them runs without the clock being
  // advanced.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('of several listings the host picks the one to go on with', async () => {
  const { reset, onSheetDismiss } = await present([live, first, second]);
  screen.getByText('It looks like you have unfinished listings');

  await press('Finish existing listing');
  expect(screen.queryByText('Olive Grove')).toBeNull();
  await press(/Untitled listing/);

  expect(onboardingStore.getState()).toMatchObject({ listingId: '3', listingType: 'pool' });
  // Two screens to go back to, then the completed step and the open one. With four names the index
  // is 3, which puts the host on Photos.
  const names = ['HostView', 'Profile', 'Onboarding_Location', 'Onboarding_Photos'];
  expect(reset).toHaveBeenCalledWith({
    index: names.length - 1,
    routes: names.map((name) => expect.objectContaining({ name })),
  });
  // Choosing a listing must not be reported as closing the prompt.
  expect(onSheetDismiss).not.toHaveBeenCalled();
});

test('the only one is gone on with at once, in the second generation by its greeting', async () => {
  const { dispatch, sent } = await present([live, first], true);
  screen.getByText('It looks like you have an unfinished listing');

  await press('Finish existing listing');
  expect(dispatch.mock.lastCall?.[0]).toMatchObject({ payload: { name: 'Onboarding_V2_ReadyToContinue' } });
  expect(onboardingStore.getState().listingId).toBe('2');
  // The greeting needs no steps, so none may have been asked for.
  expect(sent('listingOnboardingScreens')).toEqual([]);
});

test('steps that do not load leave the host where they are, and say so', async () => {
  const { marketplace, reset } = await present([first]);
  // The fault is set once the prompt is up, and so meets the query that the press sends.
  marketplace.faults.fail({ operation: 'listingOnboardingScreens' });

  await press('Finish existing listing');
  screen.getByText('Something went wrong. Please try again.');
  expect(reset).not.toHaveBeenCalled();
});

// The number is how often `onCreateNewListingPress` should be called. The dismissal is expected
// once in both rows, as creating a new listing closes the sheet too.
test.each([
  ['Close', 0],
  ['Create a new listing', 1],
])('"%s" dismisses the prompt once', async (name, created) => {
  const { onSheetDismiss, onCreateNewListingPress } = await present([first]);
  await press(name);
  expect(onSheetDismiss).toHaveBeenCalledTimes(1);
  expect(onCreateNewListingPress).toHaveBeenCalledTimes(created);
});

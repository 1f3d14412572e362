/*
 * Checks what a host without a manageable listing can do from this screen: go on with an
 * unfinished listing, or return to the guest view. Each test renders the screen through `open`,
 * with the server's list of steps fixed in advance, and then presses the one button it is about.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { screen, userEvent } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { appStore } from '@/core/stores/appStore';
import type { HostListing } from './myPrivateListing';
import { NoListingsScreen } from './NoListingsScreen';

/**
 * Only watches the call: without a mocked implementation, the real reset still runs.
 */
const reset = jest.spyOn(RootNavigation, 'reset');

const listing = { id: '1', listingType: { name: 'pool' } } as HostListing;
const step = (name: string, order: number, isCompleted: boolean) => ({
  id: name,
  listingId: '1',
  onboardingScreenId: name,
  isCompleted,
  onboardingScreen: { id: name, name, title: '', order, isActive: true },
});

/**
 * The first step is always completed, so `isFinished` alone decides whether a step is left.
 */
const open = (isFinished: boolean, shown?: HostListing) =>
  renderWithApp(<NoListingsScreen listing={shown} />, {
    as: 'host',
    answers: {
      listingOnboardingScreens: {
        listingOnboardingScreens: [step('Location', 1, true), step('Photos', 2, isFinished)],
      },
    },
  });

test('an unfinished listing goes on at its next step', async () => {
  await open(false, listing);
  await userEvent.press(await screen.findByRole('button', { name: 'Finish my listing' }));
  // The completed step lies beneath the open one, so that the host can go back to it. With three
  // names the index is 2, which puts Photos in front.
  const names = ['HostView', 'Onboarding_Location', 'Onboarding_Photos'];
  expect(reset).toHaveBeenCalledWith({
    index: names.length - 1,
    routes: names.map((name) => expect.objectContaining({ name })),
  });
  expect(screen.getByRole('button', { name: 'Or, switch to guest view' })).toBeOnTheScreen();
});

test('a listing whose kind is not known does not go on as a custom space', async () => {
  // A name outside the known kinds must end up as undefined in the store, not as some default
  // kind.
  await open(false, { ...listing, listingType: { __typename: 'ListingTypeRecord', id: '0', name: 'other' } });
  await userEvent.press(await screen.findByRole('button', { name: 'Finish my listing' }));
  expect(onboardingStore.getState()).toMatchObject({ listingId: '1', listingType: undefined });
});

// Two ways to have nothing to finish: without a listing the steps are not even asked for, and with
// one both steps come back completed.
test.each([
  ['without a listing', undefined],
  ['with one that has no step left', listing],
])('a host %s can only go back to being a guest', async (_case, shown) => {
  await open(true, shown);
  await userEvent.press(await screen.findByRole('button', { name: 'Switch to guest view' }));
  expect(screen.queryByRole('button', { name: 'Finish my listing' })).not.toBeOnTheScreen();
  expect(appStore.getState().appView).toBe('guest');
});

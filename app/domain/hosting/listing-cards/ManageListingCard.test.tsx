/*
 * Checks the first-generation card against faked answers from the server. An unfinished listing
 * must show the share of its steps that are done, and a finished one must not ask for steps at
 * all. In both cases a press must reach `onPress`.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { ManageListingCard } from './ManageListingCard';

const listing = { id: '1', title: 'Fig Tree', listingType: { name: 'pool' } } as HostListing;

/**
 * The first `done` steps are complete and the rest are not: `steps(12, 3)` completes indexes 0 to
 * 2.
 */
const steps = (count: number, done: number) =>
  Array.from({ length: count }, (_, index) => ({
    id: index,
    listingId: 1,
    onboardingScreenId: index,
    isCompleted: index < done,
    onboardingScreen: { id: index, name: `Step${index}`, title: '', order: index + 1, isActive: true },
  }));

// 1 of 12 is 8.33…, cut to two significant digits; 9 of 9 covers the whole number 100, which is
// written without rounding.
test.each([
  [12, 3, 'Finish listing (25% complete)'],
  [12, 1, 'Finish listing (8.3% complete)'],
  [9, 9, 'Finish listing (100% complete)'],
])('of %i steps, %i are done', async (count, done, words) => {
  const onPress = jest.fn();
  const answers = { listingOnboardingScreens: { listingOnboardingScreens: steps(count, done) } };
  await renderWithApp(<ManageListingCard listing={{ ...listing, status: 2 }} onPress={onPress} />, {
    as: 'host',
    answers,
  });
  // The words come only after the steps have loaded. Until then the row is disabled and would
  // swallow the press.
  await userEvent.press(await screen.findByText(words));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a finished listing has no steps to load', async () => {
  const onPress = jest.fn();
  const { sent } = await renderWithApp(
    <ManageListingCard listing={{ ...listing, status: 8 }} onPress={onPress} />,
    { as: 'host' },
  );
  await userEvent.press(screen.getByText('Fig Tree'));
  await waitFor(() => expect(onPress).toHaveBeenCalled());
  // Checked after the press, so the card has been drawn and used by then.
  expect(sent('listingOnboardingScreens')).toEqual([]);
});

/*
 * Runs the house rules editor against the sandbox: saving, choosing the listing, and coming back
 * to the app while data is stale or still loading. Each test changes the sandbox's listing
 * directly, as if from another device, and then checks both the screen and what was stored.
 */
import { comeToFront } from '@testing/comeToFront';
import { renderEditor } from '@testing/renderEditor';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import { listingById } from '../../../../../sandbox/data/lookups';
import { PreferencesRulesScreen } from './PreferencesRulesScreen';

/**
 * Every rule has its own pair of Yes and No, so the search is narrowed to the rule's labelled
 * group first.
 */
const answer = (rule: string, label: 'Yes' | 'No') =>
  within(screen.getByLabelText(rule)).getByRole('radio', { name: label });
const save = () =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Save space rules' })));

test('saves what the host has said, and leaves open what they have not', async () => {
  const track = watchEvents();
  const { listing, routeName } = await renderEditor('PreferencesRules', PreferencesRulesScreen, {
    prepare({ rules }) {
      Object.assign(rules, {
        allows: { alcohol: false, loud_music: null, parties: true, smoking: null, third_party_vendors: true },
        additional: 'Shower first.',
      });
    },
  });
  await screen.findByDisplayValue('Shower first.');
  // A null answer must show neither radio as chosen: an unchecked No tells it from a stored false.
  expect(answer('Smoking', 'No')).not.toBeChecked();
  fireEvent.press(answer('Alcohol', 'Yes'));
  fireEvent.press(answer('Smoking', 'No'));
  fireEvent.changeText(screen.getByLabelText(/^Additional rules/), '');

  const { hostId } = listing;
  // With another owner on the listing the first save is expected to fail. The choices must outlast
  // it, and nothing may be tracked.
  listing.hostId = 0;
  await save();
  await screen.findByText('Something went wrong. Please try again.');
  listing.hostId = hostId;
  expect(answer('Alcohol', 'Yes')).toBeChecked();
  expect(track).not.toHaveBeenCalled();

  await save();
  await waitFor(() => expect(routeName()).toBe('HostView'));
  // loud_music was never answered and stays null, while smoking went from null to false. The
  // cleared text is stored as null, yet the event below carries it as an empty string.
  expect(listing.rules).toMatchObject({
    allows: { alcohol: true, loud_music: null, parties: true, smoking: false, third_party_vendors: true },
    additional: null,
  });
  expect(track.mock.calls).toEqual([
    [
      'hostBookingRules',
      expect.objectContaining({ alcoholAllowed: true, smokingAllowed: false, additionalRules: '' }),
    ],
  ]);
});

test('without a listing in the link, the rules are those of the selected one', async () => {
  const { marketplace, navigation } = await renderEditor('PreferencesRules', PreferencesRulesScreen);
  await screen.findByText("What's allowed at your pool?");
  await act(async () => {
    listingStore.getState().setSelectedListingId('4');
    // Resets the route without params, so that the listing can come only from the store.
    navigation.reset({ index: 1, routes: [{ name: 'HostView' }, { name: 'PreferencesRules' }] });
  });
  await screen.findByText("What's allowed at your space?");
  // Serves as a check by itself, since getByDisplayValue throws when nothing matches.
  screen.getByDisplayValue(listingById(marketplace.world, 4).rules.additional ?? '');

  // A link can switch to another listing while the screen is open.
  fireEvent.changeText(screen.getByLabelText(/^Additional rules/), 'No ducks.');
  await act(async () => navigation.setParams({ listingId: '1' }));
  await screen.findByText("What's allowed at your pool?");
  // The draft belonged to listing 4 and must not turn up in the form of listing 1.
  expect(screen.queryByDisplayValue('No ducks.')).toBeNull();
});

// The last column says whether the fault is over before the save. Where it is, the text was also
// changed elsewhere, and the save must leave that change standing.
test.each([
  ['got no answer', { status: 503 }, true],
  ['was refused', { message: 'Not today.' }, true],
  ['is refused for good', { message: 'Not today.' }, false],
])('after a question at the return that %s, a save goes out and undoes nothing', async (_, fault, isOver) => {
  const { listing, marketplace, routeName } = await renderEditor('PreferencesRules', PreferencesRulesScreen);
  const { faults } = marketplace;
  const shown = listing.rules.additional ?? '';
  await screen.findByDisplayValue(shown);
  if (isOver) listing.rules.additional = 'Bring a towel.';
  // Read after the possible change: "Bring a towel." in the first two cases, the sandbox's own
  // text in the third.
  const { additional } = listing.rules;
  // Only the form's query fails, so the save itself can still go through.
  faults.fail({ operation: 'getListingDetailsForRulesScreen', ...fault });
  await comeToFront();
  if (isOver) faults.clear();
  // The failed question must not take the loaded form away, nor alter its text.
  screen.getByDisplayValue(shown);

  fireEvent.press(answer('Alcohol', 'Yes'));
  fireEvent.press(screen.getByRole('button', { name: 'Save space rules' }));
  await waitFor(() => expect(routeName()).toBe('HostView'));
  expect(listing.rules).toMatchObject({ additional, allows: { alcohol: true } });
});

test('who comes back while the form still loads reads what was changed meanwhile', async () => {
  const { listing } = await renderEditor('PreferencesRules', PreferencesRulesScreen, {
    prepare: (_, { faults }) => faults.delay({ operation: 'getListingDetailsForRulesScreen', ms: 300 }),
  });
  // 100 ms into an answer delayed by 300 ms, the first load is still under way when the text
  // changes.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  listing.rules.additional = 'Bring a towel.';
  await comeToFront();
  await screen.findByDisplayValue('Bring a towel.');
});

/*
 * Runs the settings form in a real stack navigator against a simulated marketplace whose requests
 * can be stalled or made to fail. Most of the tests turn on one fact: the forms on the stack share
 * a single set of drafts, so the tests cover, return to, leave and reopen forms and check whose
 * answers are shown and sent. A helper signs in the demo host, finds their pool and returns a
 * function that puts the wanted forms on the stack, which lets a test change the listing or set a
 * fault before anything loads.
 */
import { CommonActions, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { SettingsStep } from '@/screens/App/debug/gallery/SettingsStep';
import { SpaceSettingDynamicFormForNavigation } from '@/screens/App/host/settings/SpaceSettingDynamicFormForNavigation';
import { demoUser, listingsOfHost } from '../../../../sandbox/data/lookups';
import type { FormKey } from './formKeys';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Serves two routes, so its text shows that a form has been left or covered but not for which of
 * them.
 */
const Hub = () => <Text>The hub</Text>;

/** The demo host has opened these forms of their pool on top of each other, before any had loaded. */
async function open(...forms: FormKey[]) {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView" component={Hub} />
      <Stack.Screen name="DynamicForm" component={SpaceSettingDynamicFormForNavigation} />
      <Stack.Screen name="ManageHostServices" component={Hub} />
      <Stack.Screen name="GallerySettingsStep" component={SettingsStep} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  const { world } = app.marketplace;
  const listing = listingsOfHost(world, demoUser(world, 'host').id).find(({ type }) => type === 'pool');
  // Fails here with a clear reason, and not later in a test that finds no form.
  if (!listing) throw new Error('The demo host has no pool.');

  // Sets the whole stack in one go, where one navigation after the other would let the lower form
  // load first. For 'privacy' and 'parking' the routes are the hub, privacy and parking, and the
  // index 2 puts parking in front. A second call mounts the forms anew.
  const openForms = () =>
    act(async () =>
      app.navigation.resetRoot({
        index: forms.length,
        routes: [
          { name: 'HostView' },
          ...forms.map((form) => ({
            name: 'DynamicForm',
            params: { screen: form, listingId: listing.id },
          })),
        ],
      }),
    );
  return { ...app, listing, openForms };
}

const button = (name: string) => screen.getByRole('button', { name });

test('a form behind another one leaves it the drafts, and loads when it comes to the front', async () => {
  const { openForms, navigation, sent } = await open('privacy', 'parking');
  await openForms();
  await screen.findByText('Where else can guests park?');
  // Two forms are on the stack, but only the front one has asked for its settings.
  expect(sent('HostSettingsListingProperties')).toHaveLength(1);

  await act(async () => navigation.goBack());
  fireEvent.press(await screen.findByRole('radio', { name: /Nobody can see in/ }));
  fireEvent.press(button('Save privacy setting'));

  await screen.findByText('The hub');
  // The list of values must match in length too, so an answer left over from the parking form
  // would fail this.
  expect(sent('updateListingProperties')).toMatchObject([
    { variables: { data: { category: 'Privacy', values: [{ value: 'Secluded' }] } } },
  ]);
});

test('an answer that nobody has given looks like a suggestion until it is changed or saved', async () => {
  const { openForms, listing, marketplace } = await open('parking');
  // With nothing stored, the control shows its default of 0 and the note appears. "More" makes it
  // 1, which is not the default, and "Fewer" brings back both the 0 and the note.
  listing.arrival.parkingSpaces = undefined;
  // Hidden elements count as well. Otherwise the note could seem gone during a save merely because
  // the held form is out of reach.
  const note = () => screen.queryByText('Suggested, not saved yet', { includeHiddenElements: true });
  await openForms();
  await screen.findByText('Where else can guests park?');
  expect(note()).toBeOnTheScreen();
  fireEvent.press(button('More'));
  expect(note()).toBeNull();
  fireEvent.press(button('Fewer'));
  expect(note()).toBeOnTheScreen();

  // Saved, the form stays until the hub has been renewed.
  marketplace.faults.stall({ operation: 'performanceTips', times: 1 });
  fireEvent.press(button('Save parking settings'));
  await screen.findByText('Successfully saved');
  expect(button('Save parking settings')).toBeBusy();
  // The value is still 0, but it is now a saved answer and no longer a suggestion.
  expect(note()).toBeNull();
  marketplace.faults.clear();
  await screen.findByText('The hub');
  // The stored 0 counts as an answer: the note asks whether there is a value at all, not whether
  // it is truthy. That is why it stays away when the form is opened again.
  expect(listing.arrival.parkingSpaces).toBe(0);
  await openForms();
  await screen.findByText('Where else can guests park?');
  expect(note()).toBeNull();
});

test('settings that arrive once their form is covered leave the next form its drafts', async () => {
  const { openForms, navigation, marketplace, listing } = await open('parking');
  // Keeps the first form's settings on their way until the second form covers it.
  marketplace.faults.stall({ operation: 'HostSettingsListingProperties', times: 1 });
  await openForms();
  const params = { screen: 'privacy', listingId: listing.id };
  await act(async () => navigation.dispatch(StackActions.push('DynamicForm', params)));
  await screen.findByRole('radio', { name: /Nobody can see in/ });

  marketplace.faults.clear();
  // The late answer changes nothing on the screen that could be waited for, so it gets 100 ms of
  // real time to arrive. Had it replaced the drafts, the privacy form would have lost its answer
  // and its button would be off.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(button('Save privacy setting')).toBeEnabled();
});

test('a link to another listing’s form, opened over the same form, leads to that listing', async () => {
  const { openForms, navigation, marketplace, listing, sent } = await open('parking');
  await openForms();
  await screen.findByText('Where else can guests park?');
  const other = listingsOfHost(marketplace.world, listing.hostId).find(({ id }) => id !== listing.id);
  if (!other) throw new Error('The demo host has one listing only.');
  const params = { screen: 'parking', listingId: `${other.id}` } as const;
  // Same route name, other listing: the navigator must open a second form and not hand new
  // parameters to the one that is there.
  await act(async () => navigation.dispatch(CommonActions.navigate('DynamicForm', params)));

  await waitFor(() => expect(button('Save parking settings')).toBeEnabled());
  fireEvent.press(button('Save parking settings'));
  // The save closes the upper form, and the first one is current again with the listing it was
  // opened for.
  await waitFor(() =>
    expect(navigation.getCurrentRoute()?.params).toEqual({ screen: 'parking', listingId: listing.id }),
  );
  expect(sent('updateListingProperties')).toMatchObject([
    { variables: { data: { listingId: `${other.id}` } } },
  ]);
});

test('a link that names no listing opens the form of the one that the server remembers', async () => {
  const { navigation, marketplace, sent } = await open();
  // The route below carries no listing, so the id can only come from the host's account. The
  // number 2 is sent as the text '2'.
  demoUser(marketplace.world, 'host').selectedListingId = 2;
  await act(async () => navigation.navigate('DynamicForm', { screen: 'parking' }));
  await screen.findByText('Where else can guests park?');
  expect(sent('HostSettingsListingProperties')).toMatchObject([{ variables: { data: { listingId: '2' } } }]);
});

test('whoever comes back finds their edits, but for an answer that was saved elsewhere meanwhile', async () => {
  const { openForms, navigation, listing, sent } = await open('parking');
  await openForms();
  // Looked up anew each time, as the field is taken off the screen while its form shows
  // placeholders.
  const findNote = () => screen.findByLabelText('Anything else about parking?');
  fireEvent.changeText(await findNote(), 'Two cars, and a bike');

  // Covers the form with another screen and comes back. The hub leaves the shared drafts alone,
  // while the privacy form fills them with its own settings, so the parking edits have to survive
  // both.
  const lookAt = async (name: 'ManageHostServices' | 'DynamicForm') => {
    const params = { screen: 'privacy', listingId: listing.id };
    await act(async () => navigation.dispatch(StackActions.push(name, params)));
    await act(async () => navigation.goBack());
  };
  await lookAt('ManageHostServices');
  // One load when the form opened and one on the return to it; the hub loads nothing.
  expect(sent('HostSettingsListingProperties')).toHaveLength(2);
  expect(await findNote()).toHaveDisplayValue('Two cars, and a bike');

  await lookAt('DynamicForm');
  expect(await findNote()).toHaveDisplayValue('Two cars, and a bike');

  // Changes the listing behind the form's back. The answer saved elsewhere is newer than the edit,
  // and replaces it on return.
  listing.arrival.parkingNote = 'On the street';
  await lookAt('DynamicForm');
  await waitFor(async () => expect(await findNote()).toHaveDisplayValue('On the street'));

  // Counted as a difference, because the visits above have added loads of their own.
  const countLoads = () => sent('HostSettingsListingProperties').length;
  const loads = countLoads();
  listing.arrival.parkingNote = 'Behind the house';
  await comeToFront();
  await waitFor(async () => expect(await findNote()).toHaveDisplayValue('Behind the house'));
  expect(countLoads()).toBe(loads + 1);
});

test('a form that did not load has nothing to save, and loads when asked again', async () => {
  const { openForms, marketplace, sent } = await open('parking');
  // Fails once only, so that "Try again" gets through.
  marketplace.faults.fail({ operation: 'HostSettingsListingProperties', times: 1 });
  await openForms();

  await screen.findByText('We could not load these settings.');
  // This press must do nothing. The last line of the test proves it by finding no save among the
  // requests.
  fireEvent.press(button('Save parking settings'));
  expect(button('Save parking settings')).toBeDisabled();
  fireEvent.press(button('Try again'));
  await screen.findByText('Where else can guests park?');
  expect(button('Save parking settings')).toBeEnabled();
  expect(sent('updateListingProperties')).toEqual([]);
});

test('a refused save says why and keeps what was typed; the next one is told to analytics', async () => {
  const track = watchEvents();
  const { openForms, marketplace, listing } = await open('parking');
  await openForms();
  const note = 'Anything else about parking?';
  fireEvent.changeText(await screen.findByLabelText(note), 'Two cars, and a bike');
  marketplace.faults.fail({ operation: 'updateListingProperties', times: 1, message: 'Not on a Sunday.' });

  fireEvent.press(button('Save parking settings'));
  await screen.findByText('Not on a Sunday.');
  expect(screen.getByLabelText(note)).toHaveDisplayValue('Two cars, and a bike');
  // Events are logged after a successful save, so the refusal leaves none behind.
  expect(track).not.toHaveBeenCalled();

  fireEvent.press(button('Save parking settings'));
  await screen.findByText('The hub');
  // Compares the full list of calls: first the general event with the fields as they were saved,
  // then the one for parking, where the same text goes by the name `carParkContext`.
  expect(track.mock.calls).toEqual([
    [
      'hostEditListingProperty',
      {
        listingId: listing.id,
        globalListingType: 'Pool',
        spacePropertyCategory: 'Parking',
        value: expect.arrayContaining([{ fieldName: 'parking_context', value: 'Two cars, and a bike' }]),
      },
    ],
    ['hostSpaceDetailsParking', expect.objectContaining({ carParkContext: 'Two cars, and a bike' })],
  ]);
});

test('whoever leaves while it saves finds a refused edit again, and analytics still hear of a saved one', async () => {
  const track = watchEvents();
  const { openForms, marketplace, navigation } = await open('parking');
  const findNote = () => screen.findByLabelText('Anything else about parking?');
  /** The answer comes when the form is gone. */
  const saveAndLeave = async (message?: string) => {
    // Stalled before the press, so that the request is still waiting when the form goes.
    marketplace.faults.stall({ operation: 'updateListingProperties' });
    fireEvent.press(button('Save parking settings'));
    await act(async () => navigation.goBack());
    // The stall ends and the refusal is set with no await between them, so the waiting save can
    // meet the refusal.
    marketplace.faults.clear();
    if (message) marketplace.faults.fail({ operation: 'updateListingProperties', times: 1, message });
  };
  await openForms();
  fireEvent.changeText(await findNote(), 'Two cars, and a bike');
  await saveAndLeave('Not on a Sunday.');
  await screen.findByText('Not on a Sunday.');

  // This form is mounted afresh, so the text can't come from the old field: the refused edit has
  // been kept outside the form.
  await openForms();
  expect(await findNote()).toHaveDisplayValue('Two cars, and a bike');
  await saveAndLeave();
  await screen.findByText('Successfully saved');
  // The steps after a save run on although the button that began them is no longer mounted.
  expect(track).toHaveBeenCalledWith(
    'hostSpaceDetailsParking',
    expect.objectContaining({ carParkContext: 'Two cars, and a bike' }),
  );
});

test.each([
  ['saved', undefined],
  ['refused', 'Not on a Sunday.'],
])('a form that is opened again before its save has ended shows what was %s', async (_name, message) => {
  const { openForms, marketplace, navigation } = await open('parking');
  const findNote = () => screen.findByLabelText('Anything else about parking?');
  await openForms();
  fireEvent.changeText(await findNote(), 'Two cars, and a bike');
  marketplace.faults.stall({ operation: 'updateListingProperties', times: 1 });
  fireEvent.press(button('Save parking settings'));
  await act(async () => navigation.goBack());

  await openForms();
  // While the save is undecided, the new form shows what the listing holds and not the edit.
  expect(await findNote()).not.toHaveDisplayValue('Two cars, and a bike');
  marketplace.faults.clear();
  if (message) marketplace.faults.fail({ operation: 'updateListingProperties', times: 1, message });
  await screen.findByText(message ?? 'Successfully saved');
  // Both cases end with the same text, for different reasons: a saved one is now the listing's
  // answer, and a refused one comes back as an edit.
  expect(await findNote()).toHaveDisplayValue('Two cars, and a bike');
});

test('a space of no usual kind keeps its own name, which does not come back once it is emptied', async () => {
  const { navigation, listing, marketplace } = await open();
  // The type is changed before the step opens, as only a listing of type 'other' is asked for its
  // own name.
  listing.type = 'other';
  listing.details.customType = 'Treehouse';
  // A status of 400 brings up the retry, so the question does not take it for the kind of refusal
  // after which it would show an empty field.
  marketplace.faults.fail({ operation: 'getListingDetailsForDetailsScreen', status: 400, times: 1 });
  await act(async () =>
    navigation.navigate('GallerySettingsStep', { screen: 'space-basic', listingId: `${listing.id}` }),
  );

  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  const input = await screen.findByLabelText('What type of space do you have?');
  expect(input).toHaveDisplayValue('Treehouse');
  // One space is a text, but nothing is left of it once trimmed, so the step can't be continued.
  // The button follows with a delay because the field writes to the store after a pause in typing.
  fireEvent.changeText(input, ' ');
  await waitFor(() => expect(button('Yep, continue!')).toBeDisabled());
  fireEvent.changeText(input, 'Cabin');
  await waitFor(() => expect(button('Yep, continue!')).toBeEnabled());
  // The name is loaded once only, so 'Treehouse' does not return after the field was emptied.
  expect(input).toHaveDisplayValue('Cabin');
});

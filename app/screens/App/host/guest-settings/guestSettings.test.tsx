import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { appStore } from '@/core/stores/appStore';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import type { Listing } from '../../../../../sandbox/data/Listing';
import { listingById } from '../../../../../sandbox/data/lookups';
import { SpaceSettingDynamicFormForNavigation } from '../settings/SpaceSettingDynamicFormForNavigation';
import { ManageGuestSettings } from './ManageGuestSettings';
import { SelectGuestsScreen } from './SelectGuestsScreen';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * The pool has a question about swimming pets. The yard is used for the cases without one, and for
 * the wording "yard".
 */
const POOL = 1;
const YARD = 4;

type Pets = Listing['rules']['pets'];
/**
 * `failing` names the GraphQL operation that is to fail, and `daily` gives the listing a daily
 * price instead of the one it has.
 */
type Options = { id?: number; pets?: Pets; maxGuests?: number; daily?: number; failing?: string };

/** Opens an editor over the host's own tabs. */
async function open(
  route: 'Guests' | 'ManageGuestSettings',
  { id = POOL, pets = 'NotInSpace', maxGuests = 20, daily, failing }: Options = {},
) {
  // The first screen of the stack is the one shown at the start, so there is something for an
  // editor to go back to.
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView">{() => <Text>Your listings</Text>}</Stack.Screen>
      <Stack.Screen name="Guests" component={SelectGuestsScreen} />
      <Stack.Screen name="ManageGuestSettings" component={ManageGuestSettings} />
      <Stack.Screen name="DynamicForm" component={SpaceSettingDynamicFormForNavigation} />
      <Stack.Screen name="ManagePoolPricingV2">
        {({ route: { params } }) => <Text>{`Prices of ${params.listingId}`}</Text>}
      </Stack.Screen>
      <Stack.Screen name="TieredPricing">
        {({ route: { params } }) => <Text>{`Prices of ${params?.listingId}, ${params?.pricingScheme}`}</Text>}
      </Stack.Screen>
    </Stack.Navigator>,
    { as: 'host' },
  );
  // Changed after the app has rendered but before the editor opens, so the editor's first query
  // already reads these values.
  const listing = listingById(app.marketplace.world, id);
  Object.assign(listing.rules, { pets, children: false, infants: true });
  // Keeps `instantUpTo` within the limit: 20 guests give 18, and 0 guests give 0.
  Object.assign(listing, { maxGuests, instantUpTo: Math.min(maxGuests, 18) });
  if (daily) listing.pricing = { scheme: 'DAILY', daily };
  // Nine failures outlast a few repeated requests, so the error stays until a test clears it.
  if (failing) app.marketplace.faults.fail({ operation: failing, status: 503, times: 9 });
  // The listing is selected before navigating because "Guests" is opened without params and must
  // find its listing that way.
  await act(async () => {
    appStore.getState().setOnboardingV2(route === 'ManageGuestSettings');
    listingStore.getState().setSelectedListingId(`${id}`);
    if (route === 'Guests') app.navigation.navigate(route);
    else app.navigation.navigate(route, { listingId: `${id}` });
  });
  return { ...app, listing };
}

/**
 * Waits for the button to appear and then to be enabled, since a press on a disabled one would do
 * nothing and the test would fail much later.
 */
async function press(name: string) {
  const button = await screen.findByRole('button', { name });
  await waitFor(() => expect(button).toBeEnabled());
  await act(async () => void fireEvent.press(button));
}

/**
 * Looks within the question's own group, as every toggle has a "Yes" and a "No".
 */
const answer = (question: string, label: 'Yes' | 'No') =>
  fireEvent.press(within(screen.getByLabelText(question)).getByRole('radio', { name: label }));

describe('the first generation', () => {
  test('saves what is changed and leaves the rest', async () => {
    const events = watchEvents();
    const { listing } = await open('Guests', { id: YARD });
    const box = await screen.findByDisplayValue('20');
    // The field accepts a decimal comma and settles on a whole number when it loses focus: "2,5"
    // becomes 3.
    fireEvent.changeText(box, '2,5');
    fireEvent(box, 'blur');
    expect(box).toHaveProp('value', '3');
    // Left half typed, without a blur. The save must keep the last valid number, so 3 is expected
    // below and not 0.
    fireEvent.changeText(box, '0');
    answer('Infants allowed? (under 2)', 'No');
    // Choosing the current answer again must not reset where pets may go.
    answer('Pets allowed?', 'Yes');
    screen.getByRole('button', { name: /Pets are not allowed in the yard$/ });
    await press('Save guest settings');
    await screen.findByText('Your listings');
    expect(listing).toMatchObject({
      maxGuests: 3,
      rules: { children: false, infants: false, pets: 'NotInSpace' },
    });
    // Matching the whole list of calls also proves that the save was tracked exactly once.
    expect(events.mock.calls).toMatchObject([
      ['hostPoolGuestInformation', { poolId: `${YARD}`, maxGuestsAmount: 3, childrenAllowed: false }],
    ]);
  });

  // In the first row 5000 is cut to the largest count on offer, 50. In the second nothing is
  // typed, so the default of 15 is saved. Both exceed what was stored and so lead to the prices.
  test.each([
    ['more', 20, '5000', 50],
    ['the first', 0, '', 15],
  ])('%s guests lead on to their price', async (_, before, typed, after) => {
    const { listing } = await open('Guests', { pets: 'NotAllowed', maxGuests: before });
    const box = await screen.findByPlaceholderText('0');
    // A limit of 0 must show as an empty field, not as a zero.
    expect(box).toHaveProp('value', before ? '20' : '');
    fireEvent.changeText(box, typed);
    answer('Pets allowed?', 'Yes');
    // Turning pets on starts with the more generous of the two rules.
    screen.getByRole('button', { name: /Pets are allowed in the pool$/ });
    await press('Save guest settings');
    await screen.findByText('Prices of 1, TIERED');
    expect(listing).toMatchObject({ maxGuests: after, rules: { pets: 'InSpace' } });
  });
});

describe('the second generation', () => {
  test('keeps what is ticked while another form of settings lies on top', async () => {
    const { listing, navigation } = await open('ManageGuestSettings');
    fireEvent.press(await screen.findByRole('switch', { name: 'Kids' }));
    await press('Decrease Max guests allowed');
    // The form on top belongs to listing 2, so this also shows that opening another listing's
    // settings doesn't disturb the editor of listing 1 below.
    await act(async () => navigation.navigate('DynamicForm', { screen: 'parking', listingId: '2' }));
    await screen.findByText('Where else can guests park?');
    await act(async () => navigation.goBack());
    expect(await screen.findByRole('switch', { name: 'Kids' })).toBeChecked();
    await press('Save');
    await screen.findByText('Your listings');
    expect(listing).toMatchObject({ maxGuests: 19, rules: { children: true } });
  });

  // The presses are made in order on a listing with the given rule. Without presses the rule has
  // to survive a save that changes just the limit. The last row turns pets off and on again, which
  // loses the permission to swim and so ends with `NotInSpace`.
  test.each<[id: number, before: Pets, presses: string[], after: Pets]>([
    [YARD, 'InSpace', [], 'InSpace'],
    [YARD, 'NotAllowed', ['Pets'], 'InSpace'],
    [POOL, 'NotAllowed', ['Pets', 'Are pets allowed to swim?'], 'InSpace'],
    [POOL, 'InSpace', ['Are pets allowed to swim?'], 'NotInSpace'],
    [POOL, 'InSpace', ['Pets'], 'NotAllowed'],
    [POOL, 'InSpace', ['Pets', 'Pets'], 'NotInSpace'],
  ])('at listing %i, pets %s and presses of %j make %s', async (id, before, presses, after) => {
    const { listing } = await open('ManageGuestSettings', { id, pets: before });
    await screen.findByRole('switch', { name: 'Pets' });
    // The question about swimming is a checkbox, while "Pets" itself is a switch.
    for (const name of presses)
      await act(
        async () => void fireEvent.press(screen.getByRole(name === 'Pets' ? 'switch' : 'checkbox', { name })),
      );
    // Going from 20 to 19 guests needs no new prices, so the editor closes to the start screen.
    await press('Decrease Max guests allowed');
    await press('Save');
    await screen.findByText('Your listings');
    expect(listing).toMatchObject({ maxGuests: 19, rules: { pets: after, children: false, infants: true } });
  });

  // The limit rises from 20 to 21 in both rows. With the listing's own pricing the extra guest
  // needs a price, but a daily price already covers everyone.
  test.each([
    ['a price of their own', undefined, 'Prices of 1'],
    ['the price of all others', 20000, 'Your listings'],
  ])('more guests, who pay %s', async (_, daily, place) => {
    const { listing } = await open('ManageGuestSettings', { daily });
    await press('Increase Max guests allowed');
    await press('Save');
    await screen.findByText(place);
    expect(listing.maxGuests).toBe(21);
  });
});

test.each([
  ['Guests', 'saveListingMaxGuests', 'Save guest settings'],
  ['ManageGuestSettings', 'updateListingProperties', 'Save'],
  ['ManageGuestSettings', 'saveListingMaxGuests', 'Save'],
] as const)('%s stays, as it was left, when %s is refused', async (route, operation, save) => {
  const { listing, marketplace } = await open(route);
  // Fails once, so the second press on the same button goes through without any new input.
  marketplace.faults.fail({ operation, message: 'Not on a Sunday.', times: 1 });
  // This label is drawn with the loaded form, so the fields can be used from here on.
  await screen.findByText(/^Infants/);
  if (route === 'Guests') fireEvent.changeText(screen.getByDisplayValue('20'), '12');
  else await press('Decrease Max guests allowed');
  await press(save);
  await screen.findByText('Not on a Sunday.');
  // Holds for either save of the second editor: if the rules are refused, the limit mustn't be
  // sent after them.
  expect(listing.maxGuests).toBe(20);
  await press(save);
  await screen.findByText('Your listings');
  // The second save stores the number entered before the refusal, which proves that the editor
  // kept it.
  expect(listing.maxGuests).toBe(route === 'Guests' ? 12 : 19);
});

// Lists the queries that an editor can't do without, two for each. One failure is enough to
// replace the whole form.
test.each([
  ['Guests', 'getListingDetailsForGuestsScreen'],
  ['Guests', 'defaultMaxGuestCountTiersForManagement'],
  ['ManageGuestSettings', 'getListingMaxGuests'],
  ['ManageGuestSettings', 'HostSettingsListingProperties'],
] as const)('%s without its answer to %s can only load anew', async (route, failing) => {
  const { marketplace } = await open(route, { failing });
  await screen.findByText("We couldn't load your guest settings.");
  // The save button may be absent or disabled, but an enabled one would let the host store values
  // that were never loaded.
  expect(screen.queryAllByRole('button', { name: /^Save/, disabled: false })).toEqual([]);
  // Must come before the press, or the new attempt would fail as well.
  marketplace.faults.clear();
  await press('Try again');
  await screen.findByText(/^Infants/);
});

/*
 * Drives the services editor and the settings form through their buttons, and checks what ends up
 * stored as well as what is on screen. Each test starts with open, which mounts the routes for the
 * demo host and replaces the amenities of their listing. Faults then make chosen requests fail,
 * stall or lose their answer. The listing that open returns is the stored one, so tests change it
 * to imitate edits made elsewhere and read it to see what a save has done.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { UNCERTAIN } from '@/core/toast/tellRefusal';
import type { FormKey } from '@/domain/listing-settings/form/formKeys';
import { SpaceSettingDynamicFormForNavigation } from '@/screens/App/host/settings/SpaceSettingDynamicFormForNavigation';
import type { ListingAmenity } from '../../../../../sandbox/data/Listing';
import { demoUser, listingsOfHost } from '../../../../../sandbox/data/lookups';
import { amenities } from '../../../../../sandbox/data/tables/amenities';
import { ManageHostServices } from './ManageHostServices';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Stands for the screen below the editors. Once its text appears, a save has closed the editor
 * above it.
 */
const Hub = () => <Text>The hub</Text>;

/** Has the same id as the first new service in the editor, which must not be confused with it. */
const towels = {
  id: 1,
  amenity: amenities.towels.amenity,
  description: 'Two for each guest',
  price: 1250,
  priceType: 'PerGuest',
  enabled: true,
  isService: true,
  noticeHours: 12,
} satisfies Partial<ListingAmenity>;

/**
 * Takes over the price and unit of the towels. The count of 4 is there to show that saving does
 * not lose it; the paddles inherit it too, but start switched off.
 */
const chairs = { ...towels, id: 4, amenity: amenities.loungers.amenity, count: 4 };
const paddles = { ...chairs, id: 5, amenity: amenities.paddles.amenity, enabled: false };
/**
 * Not a service, though it sits in the same list as those that are. Together with the grill, it
 * shows that saving services leaves ordinary amenities alone.
 */
const shade = { ...towels, id: 2, amenity: amenities.shade.amenity, price: 0, isService: false };
const grill = { ...shade, id: 3, amenity: amenities.grill.amenity };

type Options = { isFailing?: boolean; form?: FormKey; offered?: Omit<ListingAmenity, 'listingId'>[] };

async function open({ isFailing = false, form, offered = [towels] }: Options = {}) {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView" component={Hub} />
      <Stack.Screen name="DynamicForm" component={SpaceSettingDynamicFormForNavigation} />
      <Stack.Screen name="ManageHostServices" component={ManageHostServices} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  const { world, faults } = app.marketplace;
  const [listing] = listingsOfHost(world, demoUser(world, 'host').id);
  if (!listing) throw new Error('The demo host has no listing.');
  // Each entry is copied, so what a test changes in the listing does not leak into the constants
  // above or into the next test.
  listing.amenities = offered.map((each) => ({ ...each, listingId: listing.id }));
  // Has to be set before navigating, so that the first load of the screen already meets it.
  if (isFailing) faults.fail({ operation: 'getHostServices', times: 9, status: 503 });

  const listingId = listing.id;
  await act(async () =>
    form
      ? app.navigation.navigate('DynamicForm', { screen: form, listingId })
      : app.navigation.navigate('ManageHostServices', { listingId }),
  );
  // The form links to the services only if the manage hub has opened it.
  act(() => onboardingStore.setState({ enteredFrom: 'HostExistingListingManagementV2' }));
  return { ...app, listing };
}

/**
 * Waits for the button to appear, so it can follow directly on a step that is still rendering.
 */
const press = async (name: string) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => void fireEvent.press(button));
};

/** A sheet moves under fake timers only. */
async function inSheet(open: string, work: () => void | Promise<void>) {
  // Waits for the button while the timers are still real; only then are they replaced.
  // queueMicrotask and nextTick stay real, so that work queued through them runs without moving
  // the clock.
  await screen.findByRole('button', { name: open });
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  fireEvent.press(screen.getByRole('button', { name: open }));
  await settleSheets();
  await work();
  // Presses the form's own button, so the work must leave a valid price behind. Otherwise the
  // sheet stays open with an alert.
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await settleSheets();
  // Later steps wait with findBy and waitFor for requests to finish, so the real clock has to be
  // back by then.
  jest.useRealTimers();
}

test('a new service joins those that stand, which keep all that was not touched', async () => {
  const { listing, marketplace } = await open({ isFailing: true });
  await screen.findByText("We couldn't load your services.");
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  marketplace.faults.clear();
  await press('Try again');
  await screen.findByText('Active | $12.50 per guest');

  await inSheet('Add something new', async () => {
    fireEvent.changeText(screen.getByLabelText('Title'), 'Barbecue, lit');
    fireEvent.press(screen.getByRole('radio', { name: 'Paid' }));
    // Paid is chosen but the amount is still 0, so this first press is refused and the sheet stays
    // open. Only then is the price entered.
    fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
    expect(await screen.findByText('Invalid price')).toBeOnTheScreen();
    fireEvent.press(screen.getByRole('button', { name: 'OK' }));
    fireEvent.press(screen.getByRole('button', { name: 'Set your rate' }));
    fireEvent.changeText(screen.getByPlaceholderText('0'), '25');
    fireEvent.press(screen.getByRole('button', { name: 'Set price' }));
  });
  await screen.findByText('Active | $25 per booking');
  expect(screen.getByText('Active | $12.50 per guest')).toBeOnTheScreen();

  // Takes the listing away from the host, so that the save is refused. The new service must
  // outlive the refusal, as the next press sends it again without it being typed anew.
  listing.hostId = 0;
  await press('Save');
  await screen.findByText("We couldn't find this listing among yours.");
  listing.hostId = demoUser(marketplace.world, 'host').id;
  // Two answers have to be lost, because save makes a second attempt by itself before it tells the
  // host.
  marketplace.faults.lose({ operation: 'saveHostServices', times: 2 });
  await press('Save');
  await screen.findByText(UNCERTAIN);
  // The first attempt has already stored the barbecue. Two entries rather than three show that the
  // second attempt recognised it instead of adding it again.
  expect(listing.amenities).toHaveLength(2);
  await comeToFront();
  // It is stored by now, and stands there once.
  await inSheet('Edit Barbecue, lit', () =>
    fireEvent.changeText(screen.getByLabelText('Title'), 'Grill, lit'),
  );
  await press('Save');
  await screen.findByText('The hub');
  // The price typed as 25 is stored as 2500, just as the stored 1250 was shown as $12.50.
  expect(listing.amenities).toEqual([
    expect.objectContaining(towels),
    expect.objectContaining({ title: 'Grill, lit', price: 2500, priceType: 'Flat', enabled: true }),
  ]);
});

test('a save after a lost one leaves alone what was changed since', async () => {
  const { listing, marketplace } = await open({ offered: [towels, { ...chairs, price: 1250 }] });
  await screen.findByRole('switch', { name: 'Towels' });
  fireEvent.press(screen.getByRole('switch', { name: 'Towels' }));
  marketplace.faults.lose({ operation: 'saveHostServices', times: 2 });
  await press('Save');
  await screen.findByText(UNCERTAIN);
  // Imitates a price change made elsewhere after the lost save. That save had sent 1250 for the
  // chairs, so sending the same list again would undo the 4000; the next save has to start from
  // what is stored now and add only the switched towels.
  for (const offer of listing.amenities) if (offer.id === chairs.id) offer.price = 4000;
  await press('Save');
  await screen.findByText('The hub');
  // An entry that is switched off gives false, any other its price.
  expect(listing.amenities.map(({ enabled, price }) => enabled && price)).toEqual([false, 4000]);
});

test('a form whose tag led here shows what is offered now and how many, beside its own unsaved tags', async () => {
  const offered = [towels, chairs, paddles];
  const { listing } = await open({ form: 'space-features', offered });
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Wi-Fi' }));
  expect(screen.getByRole('checkbox', { name: 'Towels' })).toBeChecked();
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  // Pressing the tag of a service opens a sheet that leads to the services editor.
  fireEvent.press(screen.getByRole('checkbox', { name: 'Towels' }));
  await settleSheets();
  fireEvent.press(screen.getByRole('button', { name: 'Manage my add on’s' }));
  await settleSheets();
  jest.useRealTimers();

  await inSheet('Edit Towels', () => {
    expect(screen.getByText('12 hours in advance')).toBeOnTheScreen();
    // A blank title is not kept, which is why the switch is still found under Towels below.
    fireEvent.changeText(screen.getByLabelText('Title'), '  ');
    fireEvent.press(screen.getByRole('radio', { name: 'Complimentary' }));
  });
  fireEvent.press(screen.getByRole('switch', { name: 'Towels' }));
  await screen.findByText('Inactive | Free');
  fireEvent.press(screen.getByRole('switch', { name: 'Paddles' }));
  await press('Save');
  await waitFor(() => expect(screen.queryByText('Inactive | Free')).toBeNull());
  expect(listing.amenities[0]).toMatchObject({ id: 1, price: 0, enabled: false, noticeHours: 12 });
  // The towels were switched off in the services, so their tag has left the form's draft. Wi-Fi
  // was ticked but never saved, and must still be there.
  expect(screen.getByRole('checkbox', { name: 'Towels' })).not.toBeChecked();
  expect(screen.getByRole('checkbox', { name: 'Wi-Fi' })).toBeChecked();

  await press('Save features');
  await screen.findByText('The hub');
  // Entries that are off turn into false, the others into their name and count. The paddles,
  // switched on in the services, keep their 4 although the form is saved afterwards.
  const numbers = listing.amenities.map(({ amenity, enabled, count }) => enabled && [amenity.name, count]);
  expect(numbers).toEqual([['Lounge chairs', 4], ['Paddles', 4], ['Wi-Fi', undefined], false]);
});

describe('a form that was left for the services with an edit', () => {
  /** The host has taken the shade away in the form, and switched the towels off in the services. */
  async function comeBack(fault: 'stall' | 'fail') {
    const app = await open({ form: 'space-features', offered: [towels, shade, grill] });
    const { marketplace, listing, navigation } = app;
    fireEvent.press(await screen.findByRole('checkbox', { name: 'Shaded area' }));
    await act(async () => navigation.navigate('ManageHostServices', { listingId: listing.id }));
    fireEvent.press(await screen.findByRole('switch', { name: 'Towels' }));
    // Set after the switch was pressed but before saving, so that the services are saved while the
    // form cannot read the listing again on return.
    marketplace.faults[fault]({ operation: 'HostSettingsListingProperties', status: 503 });
    await press('Save');
    await waitFor(() => expect(screen.queryByRole('switch', { name: 'Towels' })).toBeNull());
    const enabled = () => listing.amenities.filter((each) => each.enabled).map((each) => each.amenity.name);
    // The towels are off already, while the shade is still on, as taking it away is so far only a
    // draft in the form.
    expect(enabled()).toEqual(['Shaded area', 'Grill']);
    return { ...app, enabled };
  }

  test.each(['stays', 'leaves'])(
    'saves no more than that once it knows what is stored, if the host %s',
    async (way) => {
      const { marketplace, enabled, navigation, sent } = await comeBack('stall');
      await press('Save features');
      // Nothing may be sent while the form waits for its answer, since its older view still has
      // the towels switched on.
      expect(sent('updateListingProperties')).toEqual([]);
      if (way === 'leaves') await act(async () => navigation.goBack());
      marketplace.faults.clear();
      await screen.findByText('Successfully saved');
      await screen.findByText('The hub');
      // The shade is gone as the host wished, and the towels have not come back.
      expect(enabled()).toEqual(['Grill']);
    },
  );

  test('says so where it does not learn that, and saves when asked again', async () => {
    const { marketplace, enabled, sent } = await comeBack('fail');
    await press('Save features');
    await screen.findByText('Please check your connection and try again.');
    // A failed read ends the attempt without sending, and the draft remains for the next press.
    expect(sent('updateListingProperties')).toEqual([]);

    marketplace.faults.clear();
    await press('Save features');
    await screen.findByText('The hub');
    expect(enabled()).toEqual(['Grill']);
  });
});

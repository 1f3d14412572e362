/*
 * Runs the off-season steps in a navigator against the demo world, with the clock set by each
 * test. `open` prepares listing 3, puts the screen on top of a chosen stack, and returns the app
 * so that a test can check the listing, the requests sent and the route afterwards. The tests
 * press buttons by their accessible names, which for calendar days hold the date. They cover
 * closing and retrying, spaces that aren't active, the choice of an end day and the note on a
 * replaced off season.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { ListingStatus as Status } from '@/domain/listings/ListingStatus';
import { pressBackButton } from '@/platform/backButton';
import type { Listing } from '../../../../../../sandbox/data/Listing';
import { listingById } from '../../../../../../sandbox/data/lookups';
import { GoOffSeason } from './GoOffSeason';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Writes just the route's name, so finding the text "ListingStatus" is enough to prove that the
 * screen was reached.
 */
const Elsewhere = ({ route }: { route: { name: string } }) => <Text>{route.name}</Text>;

// Otherwise the fixed clock of `open` would carry over into the next test.
afterEach(() => jest.useRealTimers());

type Options = {
  type?: Listing['type'];
  status?: Status;
  planned?: Partial<Listing['availability']>;
  /** The listings whose status is open beneath. */
  beneath?: string[];
};

/** The hot tub of the demo host, or another space in its place. Another listing is selected. */
async function open(
  now: string,
  { type = 'nivlo', status = Status.Live, planned = {}, beneath = [] }: Options = {},
) {
  // Microtasks and `nextTick` stay real, so promises can still settle without the faked clock
  // being moved.
  jest.useFakeTimers({ now: new Date(now), doNotFake: ['queueMicrotask', 'nextTick'] });
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView" component={Elsewhere} />
      <Stack.Screen name="ListingStatus" component={Elsewhere} />
      <Stack.Screen name="GoOffseason" component={GoOffSeason} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  // Changed in the demo world before the reset below opens the screen, so its first load already
  // sees the type, status and plan.
  const listing = listingById(app.marketplace.world, 3);
  Object.assign(listing, { type, status });
  Object.assign(listing.availability, planned);
  const routes = [
    { name: 'HostView' as const },
    ...beneath.map((listingId) => ({ name: 'ListingStatus' as const, params: { listingId } })),
    { name: 'GoOffseason' as const, params: { listing: { id: '3' } } },
  ];
  await act(async () => app.navigation.reset({ index: routes.length - 1, routes }));
  return { ...app, listing };
}

async function press(name: RegExp | string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settleSheets();
}

const button = (name: RegExp | string) => screen.getByRole('button', { name });

test('a host closes for the winter, tries again after a refusal, and sees how that listing stands', async () => {
  // 8 p.m. at UTC-7 is already 3 a.m. on October 11 in UTC, so the first day that can be pressed
  // shows whose date is used.
  const { listing, marketplace, navigation } = await open('2031-10-10T20:00-07:00', { type: 'pool' });
  await press('Continue');
  screen.getByText(listing.title);
  expect(button('Continue')).toBeDisabled();
  expect(button(/October 9, 2031/)).toBeDisabled();
  // Still today where the listing is, whatever the phone says.
  expect(button(/October 10, 2031/)).toBeEnabled();
  await press(/October 15, 2031, off season/);
  screen.getByText('You selected a off season date');
  await press('Continue');
  screen.getByText('Oct 15 - Apr 1');

  // The end had been proposed as April 1 without a press. Back leads to the start step, which
  // keeps October 15.
  await act(async () => pressBackButton());
  expect(button(/October 15, 2031/)).toBeSelected();
  await press('Continue');
  await press('Next month');
  await press(/May 23, 2032, peak/);
  screen.getByText(/upcoming bookings will not be affected\. Passes can't be used/);

  // Fails one time only, so the second press of the same button sends the same dates and goes
  // through, without choosing them again.
  const refusal = { operation: 'setGeneralListingAvailability', times: 1, message: 'Not on a Sunday.' };
  marketplace.faults.fail(refusal);
  await press('Set offseason dates');
  await screen.findByText('Not on a Sunday.');
  await press('Set offseason dates');
  await screen.findByText('Offseason starting Oct 15');
  expect(listing.availability.pause).toEqual({ from: '2031-10-15', to: '2032-05-23' });

  await press('See you next season!');
  await screen.findByText('ListingStatus');
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ listingId: '3', openListAnNivlo: true });
});

test.each<[string, Status, beneath: string[], after: string[]]>([
  ['an unlisted', Status.Deactivated, [], ['3']],
  ['a paused', Status.Paused, ['1'], ['1', '3']],
  ['a paused', Status.Paused, ['1', '3'], ['1', '3']],
])(
  '%s space (status %i) over the status of %j leads to its own, and opens nothing',
  async (_, status, beneath, after) => {
    const { listing, navigation, sent } = await open('2031-10-10T20:00-07:00', { status, beneath });
    await screen.findByText('Your space has to be active first');
    expect(screen.queryByRole('button', { name: 'Continue' })).toBeNull();
    await press('Listing status');
    // HostView at the bottom is cut off. A status screen for listing 3 that is already open is
    // used again: with 1 and 3 beneath, the result is 1 and 3, not 1, 3 and 3.
    expect(navigation.getRootState()?.routes.slice(1)).toEqual(
      after.map((listingId) =>
        expect.objectContaining({ name: 'ListingStatus', params: expect.objectContaining({ listingId }) }),
      ),
    );
    expect([listing.status, sent('setGeneralListingAvailability')]).toEqual([status, []]);
  },
);

test('who closes after the spring says by themselves when they open again', async () => {
  await open('2032-02-20T10:00:00', { type: 'pool' });
  await press('Continue');
  await press('Next month');
  await press('Next month');
  // This start lies past the April 1 that is proposed to others, so no end is filled in and the
  // button waits for a choice.
  await press(/April 2, 2032/);
  await press('Continue');
  expect(button('Set offseason dates')).toBeDisabled();
  expect(button(/April 1, 2032/)).toBeDisabled();
  // The first day off may also be the last one.
  await press(/April 2, 2032/);
  expect(button('Set offseason dates')).toBeEnabled();
});

test('a hot tub opens again on a day that its host chooses, and nobody asks for another one', async () => {
  // The default type is a nivlo, for which no end is proposed, even though March 20 comes before
  // April 1.
  const { navigation } = await open('2032-03-10T10:00:00');
  expect(screen.queryByText('Plan ahead')).toBeNull();
  await press('Continue');
  await press(/March 20, 2032/);
  await press('Continue');
  expect(button('Set offseason dates')).toBeDisabled();
  await press(/March 31, 2032/);
  await press('Set offseason dates');
  await press('See you next season!');
  expect(navigation.getCurrentRoute()).toMatchObject({ name: 'ListingStatus', params: { listingId: '3' } });
  expect(navigation.getCurrentRoute()?.params).not.toHaveProperty('openListAnNivlo');
});

// It is still July 31 where the listing is, whatever the phone says.
test.each<[string, Partial<Listing['availability']>, note: RegExp]>([
  [
    'a planned winter',
    { pause: { from: '2031-08-01', to: '2032-04-01' } },
    /^These days replace your off season from Aug 1 to Apr 1\. To keep it, block them in your calendar instead\. Your upcoming/,
  ],
  ['the same two weeks', { pause: { from: '2031-08-04', to: '2031-08-18' } }, /^Your upcoming/],
  ['an opening day that is still to come', { startsOn: '2031-10-01' }, /^Your upcoming/],
])('what two weeks off in August replace is said: %s', async (_, planned, note) => {
  // In UTC it is August 1 already. Judged by that day, the winter from August 1 would count as
  // begun and the note would leave it out.
  await open('2031-07-31T20:00-07:00', { planned });
  await press('Continue');
  await press('Next month');
  await press(/August 4, 2031/);
  await press('Continue');
  await press(/August 18, 2031/);
  screen.getByText(note);
});

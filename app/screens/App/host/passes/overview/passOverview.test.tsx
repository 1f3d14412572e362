import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { passesDefaults } from '@/domain/passes/host/passesDefaults';
import { passesStore } from '@/screens/App/host/passes/store/passesStore';
import { PassSetupScreen } from './PassSetupScreen';
import { PassSetupSuccessScreen } from './PassSetupSuccessScreen';
import { PassSummaryScreen } from './PassSummaryScreen';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Shows nothing but its route's name, for the screens whose content does not matter here.
 */
const Elsewhere = ({ route }: { route: { name: string } }) => <Text>{route.name}</Text>;

/**
 * This listing has no typed pass, so its passes are still to be set up. The one below has an
 * active, an inactive and a draft pass.
 */
const POOL = 1;
const COURT = 2;
/**
 * The params of a summary of the second listing's Weekday Pass, used both to navigate and to check
 * what is passed on.
 */
const weekday = { listingID: COURT, passType: 'WEEKDAY', config: passesDefaults.WEEKDAY } as const;

async function renderPasses() {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView" component={Elsewhere} />
      <Stack.Screen name="PassSetup" component={PassSetupScreen} />
      <Stack.Screen name="PassSummary" component={PassSummaryScreen} />
      <Stack.Screen name="PassSetupSuccess" component={PassSetupSuccessScreen} />
      <Stack.Screen name="PassSetupConfirmation" component={Elsewhere} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  // Keeps all that renderWithApp returns, so that tests also reach the marketplace and the
  // navigation.
  return {
    ...app,
    openPasses: (listingID: number) => act(async () => app.navigation.navigate('PassSetup', { listingID })),
  };
}

/**
 * Waits for the control to appear before pressing it. The async act lets state updates that follow
 * the press settle before the test goes on.
 */
const press = async (role: 'button' | 'radio', name: string) => {
  const control = await screen.findByRole(role, { name });
  await act(async () => void fireEvent.press(control));
};

test('a host goes from the passes to one of them and on to its changes, which show only once they hold', async () => {
  const { marketplace, navigation, openPasses } = await renderPasses();
  await openPasses(COURT);
  await screen.findByRole('heading', { name: 'Your Passes' });
  for (const state of ['Active', 'Inactive', 'Draft']) expect(screen.getByText(state)).toBeVisible();

  await press('button', 'Finish set-up: Anytime Pass');
  expect(navigation.getCurrentRoute()).toMatchObject({ name: 'PassSetupConfirmation' });
  const draft = marketplace.world.passes.find(({ state }) => state === 'DRAFT');
  if (draft) draft.state = 'INACTIVE';
  await act(async () => navigation.goBack());
  // The label can go only if the overview fetches its passes again on return.
  await waitFor(() => expect(screen.queryByText('Draft')).toBeNull());

  await press('button', 'Manage Pass: Weekday Pass');
  await press('radio', 'Expired');
  expect(await screen.findAllByRole('button', { name: /Expired/ })).not.toHaveLength(0);
  const { getStoredPass, addPendingPassChanges, getPendingPassChanges } = passesStore.getState();
  const id = `${getStoredPass(COURT, 'WEEKDAY')?.id}`;
  // Puts an edit into the store that is never saved. The summary must not show its name, and the
  // button must clear it.
  await act(async () => addPendingPassChanges(id, { name: 'Abandoned', maxGuests: 3 }));
  expect(screen.queryByText('Abandoned')).toBeNull();

  await press('button', 'Make changes: Weekday Pass');
  // The expired holders are on show at this point, so a total of 3 proves that the active count
  // outlived the switch.
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'PassSetupConfirmation',
    params: { ...weekday, isSummary: true, totalPassHolderCount: 3 },
  });
  expect(getPendingPassChanges(id)).toEqual({});
});

test('passes of other kinds leave the typed ones to be set up, and none shows until they have come', async () => {
  const { marketplace, openPasses } = await renderPasses();
  // One failure is enough to show the error, and the retry below then gets a real answer.
  marketplace.faults.fail({ operation: 'hostPasses', times: 1 });
  await openPasses(POOL);
  await screen.findByText(/^We couldn’t load your passes/);
  // Offering passes to set up before the answer has come would suggest that the listing has none.
  expect(screen.queryByText('Early Bird Pass')).toBeNull();

  await press('button', 'Try again');
  await screen.findByRole('heading', { name: 'Set up Passes' });
  await screen.findByText('Early Bird Pass');
  expect(screen.queryByRole('button', { name: /Pass:/ })).toBeNull();
});

test('after an update, the host reads once whom it leaves as they are: nobody whose card failed', async () => {
  const { navigation, marketplace } = await renderPasses();
  const { passes, guestPasses } = marketplace.world;
  const sold = passes.filter(({ listingId, type }) => listingId === COURT && type === 'WEEKDAY');
  const held = guestPasses.find(({ passId, state }) => state === 'PAID' && passId === sold.at(-1)?.id);
  // Adds a copy of a paid holding whose activation failed. It is listed as a row but must not
  // raise the count, which stays at 3.
  if (held) guestPasses.push({ ...held, id: 9000, state: 'ACTIVATION_FAILED' });
  await act(async () => navigation.navigate('PassSummary', weekday));
  await screen.findByRole('button', { name: /Activation failed/ });
  // Leaves the active segment first, so that the check further down shows that the update brings
  // it back.
  await press('radio', 'Expired');
  // The summary is already open, so this changes its params instead of mounting it afresh.
  await act(async () => navigation.navigate('PassSummary', { ...weekday, showUpdateModal: true }));
  await screen.findByText(/however, 3 guests will still be able/);
  expect(screen.getByRole('radio', { name: 'Active', checked: true })).toBeVisible();
  // The flag has been used up, so the sheet will not open again for the same update.
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ showUpdateModal: false });
});

test('holders who did not load are not told as none', async () => {
  const { marketplace, navigation } = await renderPasses();
  marketplace.faults.fail({ operation: 'passHolders', times: 1 });
  await act(async () => navigation.navigate('PassSummary', weekday));
  await screen.findByText(/^We couldn’t load your passholders/);
  // A failed load leaves no list, and the notice for an empty one would be a false statement.
  expect(screen.queryByText('No Passholders')).toBeNull();

  await press('button', 'Try again');
  await waitFor(() => expect(screen.queryByText(/^We couldn’t load/)).toBeNull());
});

test('a link to a pass that the listing does not have leads to its passes, and not back', async () => {
  const { navigation } = await renderPasses();
  await act(async () => navigation.navigate('PassSummary', { ...weekday, listingID: POOL }));
  await press('button', 'See your passes');
  await screen.findByRole('heading', { name: 'Set up Passes' });
  // The summary is gone from the stack, so going back cannot return the host to the pass that was
  // not found.
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(['HostView', 'PassSetup']);
});

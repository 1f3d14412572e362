/*
 * Tests how the day and time step and the amenity step load, check, save and leave. `openStep`
 * renders a small stack, changes the demo data and then resets the navigation, so that the step
 * opens on top of the routes a test wants beneath it. Tests then read the outcome in four places:
 * the stack, the requests, the tracked events and the stored pass.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { refreshHostListing } from '@/domain/listings/refreshHostListing';
import { passesDefaults, type TypedPassType } from '@/domain/passes/host/passesDefaults';
import { PassEditType } from '@/screens/App/host/passes/PassEditType';
import { passesStore } from '@/screens/App/host/passes/store/passesStore';
import type { Listing } from '../../../../../../sandbox/data/Listing';
import { listingById } from '../../../../../../sandbox/data/lookups';
import type { HostPass } from '../../../../../../sandbox/data/Pass';
import { renderWithApp } from '../../../../../../testing/renderWithApp';
import { watchEvents } from '../../../../../../testing/watchEvents';
import { PassSetupAmenitySelectionScreen } from './PassSetupAmenitySelectionScreen';
import { PassSetupDayTimeSelectionScreen } from './PassSetupDayTimeSelectionScreen';

const COURT = 2;
const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Stands in for the screens around a step and shows its route's name, so that a test can wait for
 * the arrival.
 */
const Elsewhere = ({ route }: { route: { name: string } }) => <Text>{route.name}</Text>;

/**
 * Everything can be left out: by default it is the day and time step of an early bird pass, opened
 * from the listing's passes.
 */
type Options = {
  name?: 'PassSetupDayTimeSelection' | 'PassSetupAmenitySelection';
  passType?: TypedPassType;
  editType?: PassEditType;
  beneath?: (keyof RootStackParamList)[];
  stored?: Partial<HostPass>;
  prepare?(court: Listing): void;
  /** The first request for the listing's passes fails. */
  isOffline?: boolean;
  /**
   * Replies by the name of the operation, such as a refusal for `savePass`.
   */
  answers?: object;
};

async function openStep({
  name = 'PassSetupDayTimeSelection',
  passType = 'EARLY_BIRD',
  editType,
  beneath = ['HostView', 'PassSetup'],
  stored,
  prepare,
  isOffline = false,
  answers,
}: Options = {}) {
  const track = watchEvents();
  const { client, marketplace, navigation } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView" component={Elsewhere} />
      <Stack.Screen name="PassSetup" component={Elsewhere} />
      <Stack.Screen name="PassSetupConfirmation" component={Elsewhere} />
      <Stack.Screen name="PassSetupMaxHoursSelection" component={Elsewhere} />
      <Stack.Screen name="PassSetupDayTimeSelection" component={PassSetupDayTimeSelectionScreen} />
      <Stack.Screen name="PassSetupAmenitySelection" component={PassSetupAmenitySelectionScreen} />
    </Stack.Navigator>,
    { as: 'host', answers: { ...answers } },
  );
  const pass = marketplace.world.passes.findLast(
    ({ listingId, type }) => listingId === COURT && type === passType,
  );
  // This has to come before the reset below, since the step reads the pass when it opens.
  Object.assign(pass ?? {}, stored);
  prepare?.(listingById(marketplace.world, COURT));
  // It fails once only, so "Try again" succeeds without the fault being cleared.
  if (isOffline) marketplace.faults.fail({ operation: 'hostPasses', times: 1 });

  const params = { listingID: COURT, passType, config: passesDefaults[passType], editType };
  // Routes beneath get the same params as the step, as they would have in a set-up of this pass.
  const routes = [...beneath.map((route) => ({ name: route, params })), { name, params }];
  await act(async () => navigation.reset({ index: routes.length - 1, routes }));

  return {
    track,
    client,
    court: listingById(marketplace.world, COURT),
    // Looked up on each call, so that it shows the pass as it is after a save.
    find: () =>
      marketplace.world.passes.findLast(({ listingId, type }) => listingId === COURT && type === passType),
    stack: () => navigation.getRootState()?.routes.map((route) => route.name),
    saves: () => marketplace.requests.filter(({ operationName }) => operationName === 'savePass'),
  };
}

/**
 * Waits for the button, so it can also be used while the step is still loading; `day` does not
 * wait and needs the step to be on the screen.
 */
const button = (name: string) => screen.findByRole('button', { name });
const press = async (name: string) => userEvent.press(await button(name));
const day = (name: string) => screen.getByRole('checkbox', { name });
/**
 * The first two letters of each chosen day, in the order of the screen: "Su", "Mo" and so on.
 */
const chosen = () =>
  screen
    .getAllByRole('checkbox', { checked: true })
    .map(({ props }) => String(props.accessibilityLabel).slice(0, 2));

const { Setup, Edit, Manage } = PassEditType;
// Each row has the kind of edit, the button that is pressed and the stack that must be left. A
// set-up goes forward or out, while the other two return to the confirmation they came from.
test.each([
  [
    'the next step of a set-up',
    Setup,
    'Next',
    ['PassSetup', 'PassSetupDayTimeSelection', 'PassSetupMaxHoursSelection'],
  ],
  ['the passes, when the host leaves a set-up', Setup, 'Save & exit', ['PassSetup']],
  ['the pass that one change was for', Edit, 'Save', ['PassSetup', 'PassSetupConfirmation']],
  ['the pass on sale, which is not changed yet', Manage, 'Update', ['PassSetup', 'PassSetupConfirmation']],
])('a save leads to %s', async (_where, editType, name, after) => {
  const beneath =
    editType === Setup ? (['PassSetup'] as const) : (['PassSetup', 'PassSetupConfirmation'] as const);
  // A change to a pass on sale is only put aside in `passesStore`, so no request and no event may
  // come of it.
  const isStaged = editType === Manage;
  const stored = { state: isStaged ? 'ACTIVE' : 'INACTIVE' } as const;
  const { track, saves, stack, find } = await openStep({ editType, beneath: [...beneath], stored });
  await screen.findByText('Set when guests can use this Pass');
  // All seven days are chosen at first, so this press takes Sunday away and leaves six.
  await userEvent.press(day('Sunday'));
  await press(name);
  // It renews for some, whom new terms would lose.
  if (editType === Edit) await press('Update Pass');

  await waitFor(() => expect(stack()).toEqual(after));
  // Only a set-up names what the host has left alone.
  const sendsHours = saves().map(({ variables }) => /availableTimes/.test(JSON.stringify(variables)));
  // One entry for each request. The hours were not touched, so a set-up sends them, a single edit
  // does not, and a staged change makes no request at all.
  expect(sendsHours).toEqual(isStaged ? [] : [editType === Setup]);
  expect(track.mock.calls.filter(([event]) => event === 'hostSelectedPassDayAndTimes')).toHaveLength(
    isStaged ? 0 : 1,
  );
  expect(find()?.days).toHaveLength(isStaged ? 7 : 6);
  // Nothing is pending after a real save, so `eligibleDays` is undefined there; a staged change
  // has the days without Sunday, while the stored pass keeps its seven.
  const staged = passesStore.getState().getPendingPassChanges(String(find()?.id));
  expect(staged.eligibleDays?.includes('SUNDAY')).toBe(isStaged ? false : undefined);
});

test('what another phone has changed stays, where the host leaves it alone', async () => {
  const { saves, find } = await openStep({
    editType: Edit,
    beneath: ['PassSetup'],
    stored: { state: 'INACTIVE' },
  });
  await screen.findByText('Set when guests can use this Pass');
  // The step has loaded seven days by now, and the stored pass is cut to five behind its back.
  // Sending the days as loaded would undo that.
  const pass = find();
  if (pass) pass.days = pass.days.slice(0, 5);
  await press('Save');
  // Waiting for the step to go shows that "Save" still leaves, although there is nothing to send.
  await waitFor(() => expect(screen.queryByText('Set when guests can use this Pass')).toBeNull());
  expect(saves()).toEqual([]);
});

// The refusal comes as an ordinary answer and not as a failed request. `usePassStepSave` finds no
// saved pass in it and stops before the event and the way out.
test('a refused save says each reason, and the host stays with what they have chosen', async () => {
  const savePass = { __typename: 'InvalidPassError', userMessages: ['Too early.', 'Too late.'] };
  const { track, stack } = await openStep({ answers: { savePass } });
  await screen.findByText('Set when guests can use this Pass');
  await userEvent.press(day('Sunday'));
  await press('Next');

  expect(await screen.findByText('Too early.\nToo late.')).toBeOnTheScreen();
  expect(stack()?.at(-1)).toBe('PassSetupDayTimeSelection');
  // Sunday stays unchosen, so the host can correct the rest and press "Next" again.
  expect(day('Sunday')).not.toBeChecked();
  expect(await button('Next')).toBeEnabled();
  expect(track).not.toHaveBeenCalledWith('hostSelectedPassDayAndTimes', expect.anything());
});

// Only `HostView` lies beneath, so there is no `PassSetup` to go back to, and leaving has to put
// one there.
test('opened by a link, a step saves only once the passes have loaded, and leaves for them', async () => {
  const { stack, saves } = await openStep({ beneath: ['HostView'], isOffline: true });
  await button('Try again');
  // With no button to press, a host cannot save over a pass that the step has not read yet.
  expect(screen.queryByRole('button', { name: 'Next' })).toBeNull();

  await press('Try again');
  await press('Save & exit');
  await waitFor(() => expect(stack()).toEqual(['HostView', 'PassSetup']));
  expect(saves()).toHaveLength(1);
});

// In the first row Sunday and Saturday leave five days, so Monday is refused and the reason
// appears. In the second, pressing Sunday again makes six and the reason goes. An anytime pass
// refuses even its first press.
test.each<[TypedPassType, string[], string[], string | undefined]>([
  [
    'EARLY_BIRD',
    ['Sunday', 'Saturday', 'Monday'],
    ['Mo', 'Tu', 'We', 'Th', 'Fr'],
    'Pick at least 5 available days',
  ],
  ['EARLY_BIRD', ['Sunday', 'Saturday', 'Monday', 'Sunday'], ['Su', 'Mo', 'Tu', 'We', 'Th', 'Fr'], undefined],
  ['WEEKDAY', ['Monday', 'Saturday', 'Friday'], ['Mo', 'Tu', 'We', 'Th'], undefined],
  ['ALL_ACCESS', ['Monday'], ['Su', 'Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa'], 'The pass requires all days'],
])('in a pass of type %s, pressing %j leaves %j', async (passType, pressed, left, problem) => {
  await openStep({
    passType,
    stored: { days: passType === 'WEEKDAY' ? [1, 2, 3, 4, 5] : [1, 2, 3, 4, 5, 6, 7] },
  });
  await screen.findByText('Set when guests can use this Pass');
  // One after the other, since whether a press is taken depends on the days left by the one
  // before.
  for (const name of pressed) await userEvent.press(day(name));

  expect(chosen()).toEqual(left);
  const alert = screen.queryByRole('alert');
  // The alert may hold more than the reason, hence the loose match.
  if (problem) expect(alert).toHaveTextContent(problem, { exact: false });
  else expect(alert).toBeNull();
});

// Hours are stored as decimals and sent as times: 6.25 becomes 06:15 and 18.75 becomes 18:45. The
// first row has no days stored and must still send all seven. In the second, a whole day from 0 to
// 24 is narrowed at both ends.
test.each<[string, Partial<HostPass>, object]>([
  [
    'keeps its quarters of an hour, and gets the days it has come to need',
    { days: [], hours: { from: 6.25, to: 18.75 } },
    { from: '06:15', to: '18:45' },
  ],
  [
    'that goes by the hours of its listing is cut to what its type allows',
    { hours: { from: 0, to: 24 } },
    { from: '05:30', to: '23:30' },
  ],
])('an anytime pass %s', async (_what, stored, span) => {
  const { saves } = await openStep({ passType: 'ALL_ACCESS', stored });
  await press('Next');
  await waitFor(() => expect(saves()).toHaveLength(1));
  // Only the number of days is checked, not their order.
  expect(saves()[0]?.variables.input).toMatchObject({
    availableTimes: [span],
    eligibleDays: expect.objectContaining({ length: 7 }),
  });
});

// From 8 to 11.5 is 3.5 hours, just under the minimum. Moving the start earlier by a single step
// is enough to free "Next".
test('a pass for less than its hours waits at "Next", but can be left', async () => {
  await openStep({ stored: { hours: { from: 8, to: 11.5 } } });
  expect(await button('Next')).toBeDisabled();
  expect(await button('Save & exit')).toBeEnabled();

  fireEvent(screen.getByLabelText('Hours, Minimum'), 'accessibilityAction', {
    nativeEvent: { actionName: 'decrement' },
  });
  expect(await button('Next')).toBeEnabled();
});

test('only paid amenities are offered, at their latest price, and one that is offered no longer stays in the pass', async () => {
  const { client, court, saves } = await openStep({
    name: 'PassSetupAmenitySelection',
    stored: { amenityIds: [903] },
    // One amenity for each case: 901 is free, 902 can be offered, 903 is switched off but already
    // in the pass, and 904 still awaits approval.
    prepare(court) {
      const [extra] = court.amenities;
      if (!extra) return;
      court.amenities = [
        { ...extra, id: 901, title: 'Shade', price: 0, enabled: true },
        { ...extra, id: 902, title: 'Paddles', price: 500, enabled: true },
        { ...extra, id: 903, title: 'Ball machine', price: 1500, enabled: false },
        { ...extra, id: 904, title: 'Sauna', price: 900, enabled: true, awaitsApproval: true },
      ];
    },
  });
  await userEvent.press(await screen.findByRole('checkbox', { name: /Paddles/ }));
  // 903 has no checkbox, so the host cannot see here that it is still part of the pass.
  expect(screen.getAllByRole('checkbox')).toHaveLength(1);

  // An editor that lay on top has saved.
  Object.assign(court.amenities[1] ?? {}, { price: 700 });
  // The step stays open meanwhile, so the new price has to reach it through the refreshed listing:
  // 700 cents, shown as $7.
  await act(() => refreshHostListing(client, COURT));
  expect(screen.getByRole('checkbox')).toHaveTextContent(/\$7/);

  await press('Save & exit');
  await screen.findByText('PassSetup');
  // 903 was there before and comes first, followed by the 902 that was just chosen. Building the
  // list from the checkboxes alone would drop 903.
  expect(saves()[0]?.variables.input).toMatchObject({ passAmenities: ['903', '902'] });
});

/*
 * Runs set-ups through the navigator that the host's passes really use, on fake timers. The first
 * test goes from step to step up to the confirmation. The second lays one set-up over another and
 * checks that leaving the upper one, by either way out, does not touch the routes or the typed
 * text beneath it.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { fireEvent, screen } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { passesDefaults } from '@/domain/passes/host/passesDefaults';
import { renderHostPassesNavigator } from '@/screens/App/host/passes/renderHostPassesNavigator';

const Stack = createNativeStackNavigator<RootStackParamList>();
const POOL = 1;
const COURT = 2;

// Microtasks and `nextTick` stay real, so that promises still settle while the timers stand still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/**
 * Screens lower in the stack stay mounted and can have a button of the same name, so the last
 * match is the one on top. `getAllByRole` throws if there is none; `screen.root` is there for the
 * type.
 */
const pressLast = (name: string | RegExp) =>
  settleAfter(() => fireEvent.press(screen.getAllByRole('button', { name }).at(-1) ?? screen.root));

const stepsOf = (listingID: number, passType: 'ALL_ACCESS' | 'WEEKDAY' = 'ALL_ACCESS') => ({
  listingID,
  passType,
  config: passesDefaults[passType],
});

const open = () =>
  renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView">{() => null}</Stack.Screen>
      {renderHostPassesNavigator(Stack)}
    </Stack.Navigator>,
    { as: 'host' },
  );

test('a set-up asks for all of a pass, and then shows it', async () => {
  const { navigation } = await open();
  await settleAfter(() => navigation.navigate('PassSetupDayTimeSelection', stepsOf(COURT)));
  for (const question of [
    'Set when guests can use this Pass',
    'Set max visit length',
    'Set max guests allowed',
    /amenities/i,
    'Set monthly Pass price',
  ]) {
    // Earlier steps keep their headings in the tree, so only the last one tells which step is
    // open.
    expect(screen.getAllByRole('heading').at(-1)).toHaveTextContent(question);
    await pressLast('Next');
  }
  fireEvent.changeText(screen.getByLabelText('Note'), 'The lights are on until ten.');
  await pressLast('Next');

  expect(screen.getByText('Ready to go on sale?')).toBeVisible();
  expect(screen.getByText('The lights are on until ten.')).toBeVisible();
  // The price has a button of its own on the confirmation, which opens that one step again.
  await pressLast(/^Edit: \$/);
  expect(screen.getByLabelText('Monthly price in dollars')).toBeVisible();
});

// Each row differs from the covered set-up in one thing only, the listing or the type of pass.
// Either must be enough to keep the two apart.
test.each([
  ['another listing', POOL, 'ALL_ACCESS'],
  ['the same listing', COURT, 'WEEKDAY'],
] as const)('a set-up stays as it was beneath one for %s', async (_, listingID, passType) => {
  const { navigation } = await open();
  const routes = () => navigation.getRootState()?.routes ?? [];
  await settleAfter(() => navigation.navigate('PassSetup', { listingID: COURT }));
  await settleAfter(() => navigation.navigate('PassSetupMaxHoursSelection', stepsOf(COURT)));
  // This is never saved, so finding it again at the end shows that the covered step has not been
  // mounted anew.
  fireEvent.changeText(screen.getByLabelText('Number of hours'), '7');
  const covered = routes();

  const opened = stepsOf(listingID, passType);
  // As a link does.
  await settleAfter(() => navigation.navigate('PassSetup', { listingID }, { pop: false }));
  await settleAfter(() => navigation.navigate('PassSetupMaxGuestsSelection', opened));
  await pressLast('Save & exit');
  // Only the upper step has gone: the covered routes are all there, with the newly opened
  // `PassSetup` on top.
  expect(routes().map(({ name }) => name)).toEqual([...covered.map(({ name }) => name), 'PassSetup']);

  await settleAfter(() => navigation.navigate('PassSetupMessageInput', opened));
  await pressLast('Next');
  expect(routes().at(-1)).toMatchObject({ name: 'PassSetupConfirmation', params: opened });
  // The first step back leaves the confirmation and the second the upper `PassSetup`. Had the
  // note's step stayed in the stack, two would not reach the covered routes.
  await settleAfter(() => navigation.goBack());
  await settleAfter(() => navigation.goBack());
  expect(routes()).toEqual(covered);
  expect(screen.getByLabelText('Number of hours')).toHaveDisplayValue('7');
});

/*
 * Drives the confirmation screen through a native stack navigator as a host, against a sandbox
 * marketplace whose data and faults each test sets by hand. `openPass` readies a weekday pass,
 * opens the screen above a summary screen and returns ways to read the marketplace or change it
 * behind the app's back. The tests then press buttons by their accessible names and compare three
 * places: what is on screen, what the marketplace holds, and what is still staged in
 * `passesStore`. Staged changes are sometimes written straight into that store, because the guest
 * limit is the only setup step registered in this navigator.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { passesDefaults } from '@/domain/passes/host/passesDefaults';
import { pressBackButton } from '@/platform/backButton';
import { PassSetupMaxGuestsSelectionScreen } from '@/screens/App/host/passes/setup/PassSetupMaxGuestsSelectionScreen';
import { passesStore } from '@/screens/App/host/passes/store/passesStore';
import { listingById } from '../../../../../../sandbox/data/lookups';
import type { HostPass } from '../../../../../../sandbox/data/Pass';
import { changePass } from '../../../../../../sandbox/passes/changePass';
import { PassSetupConfirmationScreen } from './PassSetupConfirmationScreen';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Shows just the route's name, for screens that matter here only as places to arrive at.
 */
const Elsewhere = ({ route }: { route: { name: string } }) => <Text>{route.name}</Text>;

const COURT = 2;
const params = { listingID: COURT, passType: 'WEEKDAY', config: passesDefaults.WEEKDAY } as const;

// The clock stands still until it is advanced, so a test decides when a delayed answer arrives.
// `queueMicrotask` and `nextTick` stay real, so work queued through them does not wait for that
// clock.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/**
 * Writes the state and a limit of 5 guests into the marketplace before navigating to the pass, so
 * that every test starts from known terms. `holders` may stay undefined, which the screen treats
 * differently from 0.
 */
async function openPass({ state, holders }: { state: HostPass['state']; holders?: number }) {
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView" component={Elsewhere} />
      <Stack.Screen name="PassSummary" component={Elsewhere} />
      <Stack.Screen name="PassSetupConfirmation" component={PassSetupConfirmationScreen} />
      <Stack.Screen name="PassSetupMaxGuestsSelection" component={PassSetupMaxGuestsSelectionScreen} />
      <Stack.Screen name="PassSetupSuccess" component={Elsewhere} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  const { world } = marketplace;
  // Looks the pass up afresh at each call and takes the last match, since a change from elsewhere
  // can add a pass next to the old one. A pass kept in a variable could be the one that was
  // replaced.
  const sold = () =>
    world.passes.findLast(({ listingId, type }) => listingId === COURT && type === 'WEEKDAY') as HostPass;
  // Tests count from this 5: one press on "More guests" makes 6, one on "Fewer guests" makes 4.
  Object.assign(sold(), { state, maxGuests: 5 });

  const open = () =>
    settleAfter(() =>
      navigation.navigate('PassSetupConfirmation', { ...params, totalPassHolderCount: holders }),
    );
  // The summary goes onto the stack first, so that going back from the confirmation has somewhere
  // to land.
  await settleAfter(() => navigation.navigate('PassSummary', params));
  await open();
  return {
    marketplace,
    court: listingById(world, COURT),
    sold,
    /** New terms of a pass that people hold are a pass of their own. */
    changeElsewhere: (changes: Partial<HostPass>) => changePass(world, sold(), changes, world.createdAt),
    open,
    goBack: () => settleAfter(() => navigation.goBack()),
    front: () => navigation.getCurrentRoute(),
    // Gives the input of each request for one operation, in order. Refused requests count too, so
    // the length of the list tells how often the app has asked.
    sent: (operation: string) =>
      marketplace.requests.flatMap(({ operationName, variables }) =>
        operationName === operation ? [variables?.input] : [],
      ),
  };
}

/**
 * `getByRole` throws unless exactly one button matches, so each press also checks that its button
 * is there and is the only one of that name.
 */
const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => settleAfter(() => fireEvent.press(button(name)));

/**
 * Needs a pass on sale with 5 guests: there the step ends with "Update", which stages the change,
 * while a pass off sale has "Save" in its place. The count of "Changed" shows that just one row is
 * marked.
 */
async function stageOneMoreGuest() {
  await press('Edit: Max 5 guests');
  await press('More guests');
  await press('Update');
  expect(screen.getByText('Max 6 guests')).toBeVisible();
  expect(screen.getAllByText('Changed')).toHaveLength(1);
}

/**
 * Names the changed fields across all passes in the store, without their values. An entry that has
 * become empty adds nothing, so `[]` means that nothing waits to be saved.
 */
const staged = () => Object.values(passesStore.getState().pendingPassChanges).flatMap(Object.keys);

test('what is changed of a pass on sale waits for the host, and goes when they leave', async () => {
  const { open, goBack, sent } = await openPass({ state: 'ACTIVE' });
  await stageOneMoreGuest();
  expect(staged()).toEqual(['maxGuests']);

  // Leaving unmounts the screen, and that drops the staged 6. The second visit must show the
  // marketplace's 5 and offer nothing to save.
  await goBack();
  expect(staged()).toEqual([]);
  await open();
  expect(screen.getByText('Max 5 guests')).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Save changes' })).toBeNull();
  expect(sent('savePass')).toEqual([]);
});

test('a price names the hours of its month, unless a change of the visits may add some', async () => {
  const { sold } = await openPass({ state: 'ACTIVE' });
  expect(button('Edit: $179.20 a month, for 8 hours')).toBeVisible();
  // 180 minutes are 3 hours a visit. The 8 hours no longer hold then, and the row leaves them out
  // until the save brings a new count: 12 hours, which is 4 visits of 3 hours.
  await settleAfter(() =>
    passesStore.getState().addPendingPassChanges(`${sold().id}`, { maxDurationMinutes: 180 }),
  );
  expect(button('Edit: $179.20 a month')).toBeVisible();
  await press('Save changes');
  await press('Update Pass');
  expect(sold().hoursPerMonth).toBe(12);
});

test('only what has changed is sent, and then holds', async () => {
  const { front, sold, sent } = await openPass({ state: 'ACTIVE' });
  await stageOneMoreGuest();
  const description = 'Bring your own balls.';
  // A second change joins the staged guest limit, to show that one save carries both.
  await settleAfter(() => passesStore.getState().addPendingPassChanges(`${sold().id}`, { description }));
  await press('Save changes');
  await press('Update Pass');

  expect(front()).toMatchObject({ name: 'PassSummary', params: { ...params, showUpdateModal: true } });
  // The whole list is compared, so a second request or an unchanged field in the input would fail
  // here. `listingId` and `type` say which pass is meant.
  expect(sent('savePass')).toEqual([{ listingId: COURT, type: 'WEEKDAY', maxGuests: 6, description }]);
  expect(sold()).toMatchObject({ state: 'ACTIVE', maxGuests: 6 });
  expect(staged()).toEqual([]);
});

// Sets two faults against each other: `fail` refuses the request, while `lose` lets it take effect
// and drops the answer. The host should hear of a failure only in the first case.
test('a save or a launch whose answer was lost is no failure, and one that never arrived is', async () => {
  const { marketplace, front, sold, open } = await openPass({ state: 'ACTIVE' });
  await stageOneMoreGuest();
  marketplace.faults.fail({ operation: 'savePass', status: 503, times: 1 });
  await press('Save changes');
  await press('Update Pass');
  expect(screen.getByText('Your pass was not saved.')).toBeTruthy();
  // The change is still staged after the refusal, so the same two presses can send it again
  // without a visit to the step.
  expect(staged()).toEqual(['maxGuests']);

  marketplace.faults.lose({ operation: 'savePass', times: 1 });
  await press('Save changes');
  await press('Update Pass');
  expect(front()).toMatchObject({ name: 'PassSummary', params: { showUpdateModal: true } });

  // Takes the pass off sale directly in the marketplace. The store is reset next, or the reopened
  // screen could go on from the pass it already knew.
  sold().state = 'INACTIVE';
  await settleAfter(() => passesStore.getState().reset());
  await open();
  marketplace.faults.fail({ operation: 'activatePass', status: 503, times: 1 });
  await press('Activate Pass');
  // A refused activation leaves the host on this screen with the button still usable. The lost
  // answer below leads on to the success screen, since the pass did go on sale.
  expect(front()?.name).toBe('PassSetupConfirmation');
  marketplace.faults.lose({ operation: 'activatePass', times: 1 });
  await press('Activate Pass');
  expect(front()?.name).toBe('PassSetupSuccess');
});

// Each row holds a state, the presses that lead to the question before a save, and those that undo
// the change. A pass off sale is saved from within the guests step, so its host is still there;
// one on sale is saved from the confirmation screen, so the step has to be opened again.
test.each([
  ['INACTIVE', ['Save'], ['Fewer guests', 'Save', 'Update Pass']],
  [
    'ACTIVE',
    ['Update', 'Save changes'],
    ['Edit: Max 6 guests', 'Fewer guests', 'Update', 'Save changes', 'Update Pass'],
  ],
] as const)(
  'of an %s pass, a change whose answer was lost can be taken back, also after another pass was saved',
  async (state, save, takeBack) => {
    const { marketplace, sold } = await openPass({ state });
    for (const name of ['Edit: Max 5 guests', 'More guests', ...save]) await press(name);
    marketplace.faults.lose({ operation: 'savePass', times: 1 });
    // The first `hostPasses` request passes and later ones fail. So the save goes out, but no
    // reload can tell the app that it took effect.
    marketplace.faults.fail({ operation: 'hostPasses', status: 503, skip: 1 });
    await press('Update Pass');
    // The marketplace now has 6, while the last answer the app received said 5.
    expect(sold().maxGuests).toBe(6);
    marketplace.faults.clear();
    const { getPasses, updatePass } = passesStore.getState();
    const others = getPasses(COURT).filter(({ type }) => type !== 'WEEKDAY');
    // Puts the listing's other passes into the store again, which must not wipe out that the
    // weekday pass is in doubt.
    await settleAfter(() => others.forEach(updatePass));
    // Going back to 5 matches what the app last heard. If it compared with that alone, it would
    // find nothing to send, and guests would go on buying a pass for 6.
    for (const name of takeBack) await press(name);
    expect(sold().maxGuests).toBe(5);
  },
);

// The first press in each row still bears the word for the old state, as the step was opened
// before the change. The ones after it follow the new state: a pass now paused is saved at once
// and then activated, one now on sale has its change staged and saved from the confirmation
// screen.
test.each([
  ['ACTIVE', 'INACTIVE', ['Update', 'Update Pass', 'Activate Pass']],
  ['INACTIVE', 'ACTIVE', ['Save', 'Save changes', 'Update Pass']],
] as const)(
  'of an %s pass that has become %s elsewhere, guests are sold what its host sees',
  async (state, latest, presses) => {
    const { sold } = await openPass({ state });
    for (const name of ['Edit: Max 5 guests', 'More guests']) await press(name);
    // Changed in the marketplace while the step is open, so the app learns of it only when it asks
    // again.
    sold().state = latest;
    for (const name of presses) await press(name);
    expect(sold()).toMatchObject({ state: 'ACTIVE', maxGuests: 6 });
  },
);

test('new terms from elsewhere are shown at a return, and before they go on sale', async () => {
  const { changeElsewhere, front, goBack, sold } = await openPass({ state: 'INACTIVE' });
  await press('Edit: Max 5 guests');
  // Comes while the guests step covers the confirmation screen, so only a reload on the way back
  // can show the 4.
  changeElsewhere({ maxGuests: 4 });
  await goBack();
  expect(screen.getByText('Max 4 guests')).toBeVisible();

  // This time nothing reloads before the press. The first "Activate Pass" therefore just shows the
  // 3 and leaves the pass off sale; the second, with those terms in view, sells it.
  changeElsewhere({ maxGuests: 3 });
  await press('Activate Pass');
  expect(screen.getByText('Max 3 guests')).toBeVisible();
  expect(sold().state).toBe('INACTIVE');
  await press('Activate Pass');
  expect(front()?.name).toBe('PassSetupSuccess');
});

describe('while a reload from a return is on its way', () => {
  // 4000 ms outlast two delays of 2000 ms, even when one starts after the other has ended.
  const answerAll = () => settleAfter(() => jest.advanceTimersByTimeAsync(4000));

  test('a save whose answer was lost is found out', async () => {
    const { marketplace, front } = await openPass({ state: 'ACTIVE' });
    await stageOneMoreGuest();
    await press('Save changes');
    // The save takes 2000 ms and then loses its answer, and every `hostPasses` request but the
    // first is slow as well. The app comes to the front in between, so its reload overlaps the
    // save and must not hide that the save went through.
    marketplace.faults.stall({ operation: 'savePass', ms: 2000 });
    marketplace.faults.lose({ operation: 'savePass' });
    marketplace.faults.delay({ operation: 'hostPasses', skip: 1, ms: 2000 });
    await press('Update Pass');
    await comeToFront();
    await answerAll();
    expect(front()).toMatchObject({ name: 'PassSummary', params: { showUpdateModal: true } });
  });

  test('new terms are shown before they go on sale', async () => {
    const { changeElsewhere, marketplace, sold } = await openPass({ state: 'INACTIVE' });
    marketplace.faults.delay({ operation: 'hostPasses', ms: 2000 });
    await comeToFront();
    // The reload has been asked for by now, so activation cannot count on it to bring the 3.
    changeElsewhere({ maxGuests: 3 });
    await press('Activate Pass');
    await answerAll();
    expect(screen.getByText('Max 3 guests')).toBeVisible();
    expect(sold().state).toBe('INACTIVE');
  });
});

test('what is staged in a step stays so at a second visit, also if the pass was changed elsewhere', async () => {
  const { changeElsewhere } = await openPass({ state: 'ACTIVE' });
  await stageOneMoreGuest();
  await press('Edit: Max 6 guests');
  // The change touches another term than the staged one. Pending changes are kept by pass id, and
  // a change from elsewhere may put a new pass in the old one's place, yet the 6 has to survive.
  changeElsewhere({ maxVisitHours: 3 });
  await press('Update');
  expect(screen.getByText('Max 6 guests')).toBeVisible();
});

// Covers both ways out of the step: "Save" would send the change, "Update" would stage it. Both
// need to know the latest pass first, and here no `hostPasses` request succeeds.
test.each([
  ['INACTIVE', 'Save'],
  ['ACTIVE', 'Update'],
] as const)(
  'without an answer how an %s pass is now, no change of it is sent or staged',
  async (state, save) => {
    const { marketplace, sent } = await openPass({ state });
    marketplace.faults.fail({ operation: 'hostPasses', status: 503 });
    for (const name of ['Edit: Max 5 guests', 'More guests', save]) await press(name);
    expect(screen.getByText(/^That did not work/)).toBeVisible();
    // The 6 stays in the field, so the host can try again without entering it anew.
    expect(screen.getByLabelText('Number of guests')).toHaveDisplayValue('6');
    expect([...sent('savePass'), ...staged()]).toEqual([]);
  },
);

test('new terms of a paused pass that nobody holds are saved without a question', async () => {
  const { marketplace, sold } = await openPass({ state: 'INACTIVE' });
  // With no holders left, there is nobody whose renewal the new terms could affect. "Save" alone
  // is enough here, where the paused pass in the tests above also asks for "Update Pass".
  marketplace.world.guestPasses = [];
  for (const name of ['Edit: Max 5 guests', 'More guests', 'Save']) await press(name);
  expect(sold().maxGuests).toBe(6);
});

// Fewer guests is worse for those who renew, so the text names a condition for renewal that a new
// note does not bring. The first column only fills in the test's title.
test.each([
  ['a new note', { description: 'Bring your own balls.' }, 'keep initial terms.'],
  ['fewer guests', { maxGuests: 4 }, 'keep initial terms until their month ends, and renew only if'],
])('with %s, the host reads what that means for renewals', async (_, changes, words) => {
  const { sold } = await openPass({ state: 'ACTIVE' });
  await settleAfter(() => passesStore.getState().addPendingPassChanges(`${sold().id}`, changes));
  await press('Save changes');
  // An assertion although it has no `expect`: `getByText` throws when no text contains these
  // words.
  screen.getByText(words, { exact: false });
});

/**
 * From 05:30 to 11:30 are exactly 6 hours. A space that opens at 12 overlaps none of them, which
 * is what takes the pass off sale in the tests below.
 */
const MORNINGS = { __typename: 'PassTimes', from: '05:30', to: '11:30' } as const;
const stageMornings = ({ id }: HostPass) =>
  settleAfter(() => passesStore.getState().addPendingPassChanges(`${id}`, { availableTimes: [MORNINGS] }));

test('a change that takes the pass off sale says why', async () => {
  const { court, front, sold } = await openPass({ state: 'ACTIVE' });
  court.availability.opens = 12;
  await stageMornings(sold());
  await press('Save changes');
  await press('Update Pass');

  expect(screen.getByText(/^Your changes have been saved but your Pass is no longer on sale$/)).toBeTruthy();
  expect(screen.getByText(/^Your space is open for less than 6 hours/)).toBeTruthy();
  expect(front()?.name).toBe('PassSetupConfirmation');
  // The change itself is kept although the sale ended: 11.5 is 11:30 in decimal hours.
  expect(sold()).toMatchObject({ state: 'INACTIVE', hours: { to: 11.5 } });
});

test('a change that takes the pass off sale is told even if nobody answers why', async () => {
  const { marketplace, court, front, sold } = await openPass({ state: 'ACTIVE' });
  court.availability.opens = 12;
  await stageMornings(sold());
  // After such a save the app asks to activate the pass in order to learn what stands in the way.
  // Without that answer the host still hears that the pass is off sale, but goes to the summary,
  // with its update message turned off.
  marketplace.faults.fail({ operation: 'activatePass', status: 503, times: 1 });
  await press('Save changes');
  await press('Update Pass');

  expect(screen.getByText('Your changes have been saved but your Pass is no longer on sale')).toBeTruthy();
  expect(front()).toMatchObject({ name: 'PassSummary', params: { showUpdateModal: false } });
  expect(sold()).toMatchObject({ state: 'INACTIVE', hours: { to: 11.5 } });
});

test('why a pass is off sale is also told to a host who has left meanwhile', async () => {
  const { marketplace, court, sold, goBack } = await openPass({ state: 'ACTIVE' });
  court.availability.opens = 12;
  await stageMornings(sold());
  await press('Save changes');
  // Holds back the reasons for 3000 ms, so `goBack` leaves before they arrive. Advancing by 4000
  // ms then lets them in with the confirmation screen gone.
  marketplace.faults.stall({ operation: 'activatePass', times: 1, ms: 3000 });
  await press('Update Pass');
  await goBack();
  await settleAfter(() => jest.advanceTimersByTimeAsync(4000));
  expect(screen.getByText(/^Your space is open for less than 6 hours/)).toBeTruthy();
});

// The marketplace refuses first, because a space open on days 6 and 7 offers none of the weekday
// pass's days. The original days are kept aside and put back for the second attempt.
test('a pass goes on sale once, and not before guests could use it', async () => {
  const { court, front, sold, sent } = await openPass({ state: 'DRAFT' });
  const { days } = court.availability;
  court.availability.days = [6, 7];
  // Kept from before the first press, so that both quick presses further down reach the same
  // button even if the screen changes after the first.
  const activate = button('Activate Pass');
  await press('Activate Pass');
  expect(screen.getByText('Sorry, you can’t activate your Weekday Pass at this time.')).toBeTruthy();
  expect(screen.getByText(/^Your space is open on 0 of the days/)).toBeTruthy();
  expect(sold().state).toBe('DRAFT');

  court.availability.days = days;
  await settleAfter(() => {
    fireEvent.press(activate);
    fireEvent.press(activate);
  });
  expect(front()?.name).toBe('PassSetupSuccess');
  // One request was refused and one accepted. The second of the two quick presses added none.
  expect(sent('activatePass')).toHaveLength(2);
});

// An unknown number of holders gets a general wording, 0 leaves the holders out, and 1 is named in
// the singular.
test.each([
  [undefined, /, however existing passholders will still/],
  [0, 'Your pass can no longer be purchased.'],
  [1, /, however 1 guest will still/],
])('with %s holders, the end of a sale is told once it is done', async (holders, outcome) => {
  const { changeElsewhere, marketplace, front, sold } = await openPass({ state: 'ACTIVE', holders });
  // The open screen still shows 5 guests, so this also checks that the sale ends for the latest
  // pass and not just for the one in view.
  changeElsewhere({ maxGuests: 4 });
  marketplace.faults.fail({ operation: 'deactivatePass', times: 1 });
  await press('Deactivate Pass');
  await press('Continue to deactivate');
  const choose = () => settleAfter(() => fireEvent.press(screen.getByRole('radio', { name: 'Other' })));
  await choose();
  // The back button returns from the reasons to the first step and clears the choice. "Okay" is
  // therefore disabled until a reason is chosen again.
  await settleAfter(() => void pressBackButton());
  await press('Continue to deactivate');
  expect(button('Okay')).toBeDisabled();
  await choose();
  await press('Okay');
  expect(screen.getByText('Something went wrong')).toBeVisible();
  // After a failure the chosen reason stays, so "Okay" can simply be pressed again.
  expect(screen.getByRole('radio', { name: 'Other' })).toBeChecked();
  expect(sold().state).toBe('ACTIVE');

  // None of these three lines waits for the answer, so both back presses fall while the pass is
  // being deactivated, when `goBackInDeactivation` returns at once. It takes two to tell: the
  // first would otherwise step back, and the second would close the sheet.
  fireEvent.press(button('Okay'));
  act(() => void pressBackButton());
  act(() => void pressBackButton());
  expect(screen.queryByText('Nevermind')).toBeNull();
  // Does nothing but wait for the deactivation to end.
  await settleAfter(() => {});
  expect(screen.getByText('Weekday Pass is deactivated')).toBeTruthy();
  expect(screen.getByText(outcome)).toBeTruthy();
  expect(sold().state).toBe('INACTIVE');
  // Closing the sheet after a success also leaves the confirmation screen.
  await press('Okay');
  expect(front()?.name).toBe('PassSummary');
});

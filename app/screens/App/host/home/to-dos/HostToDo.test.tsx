import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { renderWithApp } from '@testing/renderWithApp';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useToDoStore, type WakeupChecklist } from '@/domain/hosting/to-dos/toDoStore';
import { HostToDo } from './HostToDo';

/**
 * Reads the store anew at each call; a result kept in a variable would miss later updates.
 */
const toDos = () => useToDoStore.getState();
const idsOf = (listings: { id: string }[]) => listings.map(({ id }) => id);

/**
 * `isThrough` decides the list a listing joins: false leads to the first steps, true to the
 * checklists.
 */
const listing = (id: string, isThrough = false, status = 1) => ({
  id,
  title: `Pool ${id}`,
  status,
  are_post_onboarding_steps_completed: isThrough,
});

/**
 * Only the step named Calendar is hidden, and its title is that of the closing panel. Once it
 * alone is left, the listing shows "is all set!".
 */
const step = (listingId: string, name: string, isCompleted = false) => ({
  id: `${listingId}-${name}`,
  listingId,
  postOnboardingStepId: name,
  isCompleted,
  postOnboardingStep: {
    id: name,
    name,
    icon: 'Calendar',
    title: name === 'Calendar' ? `Pool ${listingId} is all set!` : `${name} of ${listingId}`,
    description: '',
    isDisplayed: name !== 'Calendar',
    order: 1,
  },
});

/**
 * With a single item, `isCompleted` settles the whole checklist: `loadToDos` keeps only those with
 * an item still open.
 */
const checklist = (listingId: string, isCompleted = false): WakeupChecklist => ({
  listingId,
  listingTitle: `Pool ${listingId}`,
  hasStickers: false,
  items: [{ name: 'ReviewCalendar', title: 'Hours', description: '', icon: 'Gear', order: 1, isCompleted }],
});

/** By default, pool 1 has only its hidden step left, and pool 2 one of each kind. */
async function open(answers: Record<string, unknown> = {}, Home: ComponentType = HostToDo) {
  // The navigation is replaced, so a press that leads elsewhere leaves the list on screen and the
  // test can check the call.
  jest.spyOn(RootNavigation, 'navigate').mockReturnValue(undefined);
  const stepsOf = (id: string) => [step(id, 'Rules', id === '1'), step(id, 'Calendar')];
  const app = await renderWithApp(<Home />, {
    as: 'host',
    answers: {
      myPoolsQuery: [listing('1'), listing('2')],
      listingPostOnboardingSteps: ({ input }: { input: { listingId: string } }) => ({
        __typename: 'GetListingPostOnboardingStepsResponse',
        listingPostOnboardingSteps: stepsOf(input.listingId),
      }),
      completeListingPostOnboardingStep: {
        __typename: 'CompleteListingPostOnboardingStepResponse',
        listingPostOnboardingSteps: [],
      },
      ...answers,
    },
  });
  return { ...app, completions: () => app.sent('completeListingPostOnboardingStep') };
}

test('the closing panel completes its own listing once, and leaves the next one its steps', async () => {
  const { completions } = await open();
  await screen.findByText('Pool 1 is all set!');
  await userEvent.press(screen.getByRole('button', { name: 'Manage Calendar' }));

  expect(RootNavigation.navigate).toHaveBeenCalledWith('HostView', {
    screen: 'CalendarTab',
    params: expect.objectContaining({ poolId: '1' }),
  });
  await screen.findByText('Rules of 2');
  // Leaving can complete a step too, as the next test shows. Doing it after the press proves that
  // both together send one completion, and that listing 2, whose steps are on screen by now, is
  // not marked as done.
  await screen.unmountAsync();
  expect(idsOf(toDos().boardedListings)).toEqual(['1']);
  expect(completions()).toHaveLength(1);
});

// Two ways for the panel to go without a press: the whole screen is unmounted, or the store loses
// listing 1 while its panel is shown. Either must send the completion once, and neither may touch
// listing 2.
test.each([
  ['the host leaves', () => screen.unmountAsync()],
  ['another device has finished the listing', () => act(async () => toDos().setListings([listing('2')]))],
])('the panel completes its step when %s', async (_when, leave) => {
  const { completions } = await open();
  await screen.findByText('Pool 1 is all set!');
  await leave();

  await waitFor(() => expect(completions()).toHaveLength(1));
  expect(idsOf(toDos().boardedListings)).not.toContain('2');
});

const Tab = createBottomTabNavigator();

/**
 * `lazy: false` mounts Home behind Chat, so the panel exists before the host has seen it. That is
 * why the test first looks among hidden elements and expects no completion yet.
 */
const Tabs = () => (
  <Tab.Navigator initialRouteName="Chat" screenOptions={{ lazy: false }}>
    <Tab.Screen name="Home" component={HostToDo} />
    <Tab.Screen name="Chat" component={() => null} />
  </Tab.Navigator>
);

test('the panel completes its step when the host who has seen it goes to another tab', async () => {
  const { completions } = await open({}, Tabs);
  const goTo = (name: string) => userEvent.press(screen.getByRole('tab', { name }));
  await screen.findByText('Pool 1 is all set!', { includeHiddenElements: true });
  expect(completions()).toEqual([]);

  await goTo('Home');
  await goTo('Chat');
  await waitFor(() => expect(completions()).toHaveLength(1));
  await goTo('Home');
  await screen.findByText('Rules of 2');
});

test('a step that the server did not complete comes back with the next load', async () => {
  const { completions } = await open({
    completeListingPostOnboardingStep: { __typename: 'ListingNotFoundError', message: 'Gone.' },
  });
  await screen.findByText('Pool 1 is all set!');
  await userEvent.press(screen.getByRole('button', { name: 'Manage Calendar' }));

  // The request is awaited first because `boardedListings` is empty before the press as well;
  // checking only for the empty list could pass before anything was sent.
  await waitFor(() => expect(completions()).toHaveLength(1));
  await waitFor(() => expect(toDos().boardedListings).toEqual([]));
});

// With the flag's `value` false, despite a default of true, the Membership step is passed over and
// the closing panel comes. With flags that never arrive, the step is still shown.
test.each([
  [
    'are switched off',
    [{ id: '1', name: FeatureFlags.MEMBERSHIPS, description: '', value: false, default_value: true }],
    'Pool 1 is all set!',
  ],
  ['may be sold, as far as anybody knows', new Promise(() => {}), 'Membership of 1'],
])('the step for passes is waited for unless these %s', async (_case, featureFlagsForUser, expected) => {
  jest.replaceProperty(require('@/core/config'), 'isProduction', true);
  await open({
    featureFlagsForUser,
    listingPostOnboardingSteps: {
      __typename: 'GetListingPostOnboardingStepsResponse',
      listingPostOnboardingSteps: [step('1', 'Membership'), step('1', 'Calendar')],
    },
  });
  await screen.findByText(expected);
});

test('steps that do not load can be asked for again', async () => {
  const { marketplace } = await open();
  await screen.findByText('Pool 1 is all set!');
  // Set only once listing 1 has its steps, so the failure meets the request for those of listing
  // 2, which follows the press.
  marketplace.faults.fail({ operation: 'listingPostOnboardingSteps' });
  await userEvent.press(screen.getByRole('button', { name: 'Manage Calendar' }));

  const retry = await screen.findByRole('button', { name: 'Try again' });
  marketplace.faults.clear();
  await userEvent.press(retry);
  await screen.findByText('Rules of 2');
});

test('listings that do not load can be asked for again while one of them has steps left', async () => {
  // A switch rather than a single failure: each request for the listings fails until the test lets
  // them through, so only the press on the button can bring the steps.
  let isBusy = true;
  await open({
    myPoolsQuery() {
      if (isBusy) throw new Error('Busy');
      return [listing('2')];
    },
  });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  isBusy = false;
  await userEvent.press(retry);
  await screen.findByText('Rules of 2');
});

test('after the first steps come the checklists, of live and paused listings only', async () => {
  // Statuses 1 and 8 get a checklist, 5 and 2 do not. Were listing 6 let through, its first steps
  // would take the place of Pool 3's checklist.
  await open({
    myPoolsQuery: [listing('3', true), listing('4', true, 8), listing('5', true, 5), listing('6', false, 2)],
    // Builds a checklist for exactly the ids that were asked for, so if listing 5 were among them,
    // one would still be on screen after those of 3 and 4 are completed.
    listingWakeupChecklist: ({ input }: { input: { listingIds: string[] } }) => ({
      __typename: 'WakeupChecklistResults',
      checklist: input.listingIds.map((id) => ({ __typename: 'WakeupChecklist', ...checklist(id) })),
    }),
  });
  await screen.findByText(/"Pool 3"/);

  await act(async () => toDos().updateSingleCheckList(checklist('3', true)));
  expect(screen.getByText(/"Pool 4"/)).toBeOnTheScreen();
  await act(async () => toDos().updateSingleCheckList(checklist('4', true)));
  expect(screen.queryByText(/up to date/)).toBeNull();
});

test.each([
  ['nothing else is left', [listing('3', true, 5)], undefined],
  ['the other checklists do not load', [listing('3', true, 5), listing('4', true)], /"Pool 4"/],
])(
  'a listing that was taken offline asks for no check-up, also when %s',
  async (_case, listings, expected) => {
    // The device remembers a checklist for both listings, and the server refuses to send new ones.
    // `loadToDos` filters the remembered ones before it asks, so that of listing 3 goes
    // regardless; in the second case that of listing 4 stays and is shown.
    toDos().setChecklist([checklist('3'), checklist('4')]);
    await open({
      myPoolsQuery: listings,
      listingWakeupChecklist: { __typename: 'BaseError', message: 'Busy' },
    });
    await waitFor(() => expect(screen.queryByText(/"Pool 3"/)).toBeNull());
    if (expected) screen.getByText(expected);
  },
);

test('what the device remembers is there before the server has answered', async () => {
  // Only the answer about the listings stays open, so listing 2 can come from nowhere but the
  // store; its steps are still answered as usual.
  toDos().setListings([listing('2')]);
  await open({ myPoolsQuery: new Promise(() => {}) });
  await screen.findByText('Rules of 2');
});

test('a host without listings has nothing to do', async () => {
  toDos().setListings([listing('1')]);
  // An empty list counts as an answer, unlike a failure: the store is reset and the remembered
  // listing 1 disappears.
  await open({ myPoolsQuery: [] });
  await waitFor(() => expect(toDos().listings).toEqual([]));
  expect(screen.queryByText('Your next steps')).toBeNull();
});

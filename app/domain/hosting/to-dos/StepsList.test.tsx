/*
 * Tests the wake-up checklist as a host sees it: a press that ticks a step, a refusal by the
 * server, and the arrows. Each test first asks the test server for a checklist and puts it into
 * the store, from which `Checklist` draws the list. What a press changes thus travels the whole
 * way, from the card to the mutation, the store and back.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { StepsList } from './StepsList';
import { listingWakeupChecklist } from './toDoDocuments';
import { useToDoStore } from './toDoStore';

/**
 * `getByRole` throws unless exactly one button matches, so each use also checks that the card is
 * there once.
 */
const card = (name: string | RegExp) => screen.getByRole('button', { name });
/**
 * Arrows are buttons with a label as well; the second name only makes the tests easier to read.
 */
const arrow = card;

/**
 * Subscribes to the store, so an update after a tick redraws the cards. Before the store is
 * filled, it draws nothing.
 */
function Checklist() {
  const checklist = useToDoStore((state) => state.getFirstChecklist());
  return checklist ? (
    <StepsList
      isWakeUp
      steps={checklist.items}
      listingId={checklist.listingId}
      listingName={checklist.listingTitle}
    />
  ) : null;
}

/**
 * `answers` replaces what the server says to single operations. The spy still calls the real
 * `navigate`, and is returned so that a test can see where a press led.
 */
async function openChecklist(answers?: Record<string, unknown>) {
  const navigate = jest.spyOn(RootNavigation, 'navigate');
  const app = await renderWithApp(<Checklist />, { as: 'host', answers });
  const { data } = await app.client.query({
    query: listingWakeupChecklist,
    variables: { input: { listingIds: ['1'] } },
  });
  const answer = data?.listingWakeupChecklist;
  // Fails early with a clear message, and narrows the union so that `checklist` can be read below.
  if (answer?.__typename !== 'WakeupChecklistResults') throw new Error('The pool has no checklist.');
  // Filling the store redraws the mounted component, and `act` waits for that before the test goes
  // on.
  act(() =>
    useToDoStore
      .getState()
      .setChecklist(answer.checklist.filter((each) => each.__typename === 'WakeupChecklist')),
  );
  return { ...app, navigate };
}

test('a press opens what is to be looked at again, and ticks it', async () => {
  const { navigate } = await openChecklist();
  expect(
    screen.getByText('Make sure your listing "Olive Grove Saltwater Pool" settings are up to date'),
  ).toBeOnTheScreen();

  // The label has "done" right after the title once a step is completed, so `(?!done)` matches the
  // card only while it is open.
  await userEvent.press(card(/^Review how guests book, (?!done)/));

  expect(navigate).toHaveBeenCalledWith('AvailabilitySettings', {
    listingId: '1',
    isEditing: true,
    forwardScreen: 'ReservationOnboarding',
  });
  // The tick appears only after the server's answer has reached the store, hence the wait.
  await waitFor(() => expect(card(/^Review how guests book, done/)).toBeOnTheScreen());
  expect(card(/^Check your calendar, (?!done)/)).toBeOnTheScreen();
});

test('what the server refuses to tick stays open, and is told once', async () => {
  await openChecklist({
    updateListingWakeupChecklist: { __typename: 'ListingNotFoundError', message: 'This listing has gone.' },
  });
  await userEvent.press(card(/^Check your calendar, (?!done)/));

  // The length matters: a second message for the same refusal would fail here.
  expect(await screen.findAllByText('This listing has gone.')).toHaveLength(1);
  expect(card(/^Check your calendar, (?!done)/)).toBeOnTheScreen();
});

test('the arrows lead from the first card to the last', async () => {
  await openChecklist();
  expect(arrow('Previous')).toBeDisabled();
  // Runs from 1 to 4, so four presses lead from the first of five cards to the last, and the arrow
  // has to work before each of them.
  for (let step = 1; step < 5; step += 1) {
    expect(arrow('Next')).toBeEnabled();
    await userEvent.press(arrow('Next'));
  }
  expect(arrow('Next')).toBeDisabled();
  await userEvent.press(arrow('Previous'));
  expect(arrow('Next')).toBeEnabled();
});

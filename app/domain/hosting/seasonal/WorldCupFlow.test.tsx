/*
 * Plays the World Cup flow as a host in a sandbox, from the invitation to the saved answer, and
 * checks what was sent, what is on the screen and how often the flow reports its end. `begin`
 * renders the flow and opens it through its ref, and `press` acts and then moves the fake clock,
 * while `flip` ticks a box without waiting. The ref and the `onFlowComplete` mock are shared by
 * the tests, so the mock's calls are cleared before each one.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Logger } from '@/core/logging/Logger';
import { pressBackButton } from '@/platform/backButton';
import { WorldCupFlow, type WorldCupFlowHandle } from './WorldCupFlow';

const flow = createRef<WorldCupFlowHandle>();
const onFlowComplete = jest.fn();

const FAILURE = "We couldn't save your World Cup preference. Please try again.";
const TV = 'I have an outdoor TV or Projector';
const GAMES = 'I have access to World Cup games';
const PARTIES = 'I can host watch parties in my backyard';

/**
 * Without `answer` the sandbox replies in its own way; with it, the given function supplies the
 * reply to the mutation.
 */
async function begin(answer?: () => unknown) {
  const sandbox = await renderWithApp(
    <WorldCupFlow ref={flow} listingId="1" onFlowComplete={onFlowComplete} />,
    { as: 'host', answers: answer && { setIdempotencyKey: answer } },
  );
  await after(() => flow.current?.presentIntro());
  return sandbox;
}

/** Long enough for a screen to go and the next to come, and for the sandbox's answer. */
async function after(action: () => unknown) {
  act(() => void action());
  // Three rounds make 900 ms, and the `act` around each lets React render what that round set off
  // before the next begins.
  for (let i = 0; i < 3; i += 1) await act(() => jest.advanceTimersByTimeAsync(300));
}
const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => after(() => fireEvent.press(button(name)));
const flip = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));

beforeEach(() => {
  // These two stay real, so work queued through them goes on without the clock being moved.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('a host joins with all three, and hears of it once', async () => {
  const { sent } = await begin();
  await press('Add my pool');
  flip(TV);
  flip(GAMES);
  // Two ticks of three are not enough to join.
  expect(button('Confirm and add to category')).toBeDisabled();
  flip(PARTIES);
  await press('Confirm and add to category');

  // The string id "1" from the props is sent as the number 1, and the answer as the string 'true'.
  expect(sent('setIdempotencyKey').map(({ variables }) => variables)).toEqual([
    { key: 'world_cup.opt_in', listingId: 1, value: 'true' },
  ]);
  expect(screen.getByText(/added to the World Cup collection/)).toBeOnTheScreen();
  expect(onFlowComplete).toHaveBeenCalledTimes(1);
});

test.each([
  ['the invitation is closed', ['Close']],
  ['the phone goes back from it', [pressBackButton]],
  ['the place has none of it', ['Add my pool', "I can't accommodate"]],
  ['the questions are closed', ['Add my pool', 'Close']],
  ['the phone goes back from them', ['Add my pool', pressBackButton]],
])('it is over once when %s', async (_, steps) => {
  await begin();
  // A string names a button to press, and a function is run as it stands.
  for (const step of steps) await (typeof step === 'string' ? press(step) : after(step));
  expect(onFlowComplete).toHaveBeenCalledTimes(1);
  // This pattern matches the title of the invitation as well as the toast, so null means that
  // neither is showing.
  expect(screen.queryByText(/World Cup collection/)).toBeNull();
  expect(screen.queryByText(TV)).toBeNull();
});

test('a refused answer keeps the questions and their ticks, until they are asked anew', async () => {
  const report = jest.spyOn(Logger, 'ddReport').mockReturnValue();
  await begin(() => ({ success: false }));
  await press('Add my pool');
  flip(TV);
  await press("I can't accommodate");

  expect(screen.getAllByText(FAILURE).length).toBeGreaterThan(0);
  expect(screen.getByRole('checkbox', { name: TV })).toBeChecked();
  expect(report).toHaveBeenCalledTimes(1);
  expect(report).toHaveBeenCalledWith(expect.objectContaining({ listingId: 1, optIn: false }));
  expect(onFlowComplete).not.toHaveBeenCalled();

  // Closing ends the first run, so the next `presentIntro` starts a new opening.
  await press('Close');
  await after(() => flow.current?.presentIntro());
  await press('Add my pool');
  expect(screen.queryByText(FAILURE)).toBeNull();
  expect(screen.getByRole('checkbox', { name: TV })).not.toBeChecked();
});

test('an answer that comes after the questions were closed says nothing more', async () => {
  // Does nothing until the mutation is sent, when it becomes the resolver of the pending answer.
  let respond = (_: unknown) => {};
  await begin(
    () =>
      new Promise((resolve) => {
        respond = resolve;
      }),
  );
  await press('Add my pool');
  for (const item of [TV, GAMES, PARTIES]) flip(item);
  await press('Confirm and add to category');
  expect(button("I can't accommodate")).toBeDisabled();
  // Pressed without `after`, because the flow must be complete at once, before any time passes or
  // the answer arrives.
  fireEvent.press(button('Close'));
  expect(onFlowComplete).toHaveBeenCalledTimes(1);

  await after(() => respond({ success: true }));
  expect(onFlowComplete).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(/added to the World Cup collection/)).toBeNull();
});

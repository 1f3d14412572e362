/*
 * Drives the report sheet from its button on the page, through the choice of a reason, to the
 * thanks, against a simulated marketplace whose requests can be read and made to fail. It covers a
 * doubled press, a failed request, a refusing answer and the back button. A back handler playing
 * the page's part is registered before each test, to show whether the sheet or the page took the
 * press.
 */
import { renderInListing } from '@testing/renderInListing';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Logger } from '@/core/logging/Logger';
import { backButton, pressBackButton } from '@/platform/backButton';
import { ReportListing } from './ReportListing';

const QUESTION = 'Why are you reporting this listing?';
const THANKS = 'We got your report';

/**
 * Returns true, as a handler does that has dealt with the press.
 */
const leavePage = jest.fn(() => true);
let stopListening: () => void;

// The page's handler listens before the sheet is rendered, as it would when a guest opens the
// sheet from a page already there.
beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  stopListening = backButton.onPress(leavePage);
});
// Restoring the mocks also undoes the spies on `Logger` that some tests set.
afterEach(() => {
  stopListening();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const button = (name: string) => screen.getByRole('button', { name });

async function press(name: string) {
  fireEvent.press(button(name));
  await settleSheets();
}

/**
 * Renders listing 7 and opens its sheet. `reports` is a function so that it reads the requests
 * made up to the moment of the call.
 */
async function open() {
  const { marketplace } = await renderInListing(<ReportListing listingId="7" />, {
    listingId: '7',
    as: 'guest',
  });
  await settleSheets();
  await press('Report Listing');
  return {
    faults: marketplace.faults,
    reports: () =>
      marketplace.requests
        .filter(({ operationName }) => operationName === 'reportListing')
        .map(({ variables }) => variables),
  };
}

const choose = (label: string) => fireEvent.press(screen.getByRole('radio', { name: label }));

test('sends one report, thanks, and starts anew the next time', async () => {
  const { reports } = await open();
  expect(button('Submit')).toBeDisabled();
  expect(screen.getAllByRole('radio').at(-1)).toHaveTextContent('Other');

  choose("It's a scam");
  // Both presses fall within one `act`, before a new render can hide the button, so the second
  // must be stopped by the submit handler itself.
  act(() => {
    const submit = button('Submit');
    fireEvent.press(submit);
    fireEvent.press(submit);
  });
  await settleSheets();
  expect(screen.getByText(THANKS)).toBeOnTheScreen();
  expect(reports()).toEqual([{ listingId: '7', reason: "It's a scam" }]);

  await press('Done');
  expect(screen.queryByText(THANKS)).toBeNull();
  // Opening again must begin at the question with nothing chosen, not at the thanks or with the
  // earlier reason.
  await press('Report Listing');
  expect(screen.getByText(QUESTION)).toBeOnTheScreen();
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
});

test('after a failure the chosen reason is still there', async () => {
  const log = jest.spyOn(Logger, 'ddReport').mockReturnValue();
  const { faults } = await open();
  // `times: 1` fails the first request only, so the second Submit goes through without choosing a
  // reason again.
  faults.fail({ operation: 'reportListing', times: 1, message: 'Too many reports.' });
  choose('Other');
  await press('Submit');

  expect(screen.getByText('Too many reports.')).toBeOnTheScreen();
  expect(screen.queryByText(THANKS)).toBeNull();
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Other');
  expect(log).toHaveBeenCalledWith(expect.objectContaining({ name: 'Report Listing' }));

  await press('Submit');
  expect(screen.getByText(THANKS)).toBeOnTheScreen();
});

// Here the request itself works but the answer says `succeeded: false`. No error message comes
// with it, so the general words are expected.
test('a refusal is no success', async () => {
  const log = jest.spyOn(Logger, 'ddReport').mockReturnValue();
  await renderInListing(<ReportListing listingId="7" />, {
    listingId: '7',
    answers: { reportListing: { succeeded: false } },
  });
  await settleSheets();
  await press('Report Listing');
  choose("It's offensive");
  await press('Submit');

  expect(screen.getByText('Error reporting listing')).toBeOnTheScreen();
  expect(screen.getByText(QUESTION)).toBeOnTheScreen();
  expect(log).toHaveBeenCalledTimes(1);
});

test.each(['reasons', 'thanks'])(
  'the back button closes the sheet over its page, from the %s too',
  async (step) => {
    await open();
    if (step === 'thanks') {
      choose('Other');
      await press('Submit');
    }
    act(() => void pressBackButton());
    await settleSheets();
    // From the thanks, too, one press closes the whole sheet; returning to the question would
    // leave its text on screen.
    expect([screen.queryByText(QUESTION), screen.queryByText(THANKS)]).toEqual([null, null]);
    expect(leavePage).not.toHaveBeenCalled();
  },
);

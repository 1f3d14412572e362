/*
 * Tests the steps of a set-up that ask for a number: hours, guests and price. `openStep` stores a
 * draft for the court, renders one step and hands back its field together with `save`, which
 * presses a button and gives the input of the request that follows. What counts is mostly that
 * input, since the field can show something else while it is being typed in.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { passesDefaults } from '@/domain/passes/host/passesDefaults';
import type { HostPass } from '../../../../../../sandbox/data/Pass';
import { renderEditor } from '../../../../../../testing/renderEditor';
import { PassSetupMaxGuestsSelectionScreen } from './PassSetupMaxGuestsSelectionScreen';
import { PassSetupMaxHoursSelectionScreen } from './PassSetupMaxHoursSelectionScreen';
import { PassSetupPriceSelectionScreen } from './PassSetupPriceSelectionScreen';

const COURT = 2;

const steps = {
  PassSetupMaxHoursSelection: PassSetupMaxHoursSelectionScreen,
  PassSetupMaxGuestsSelection: PassSetupMaxGuestsSelectionScreen,
  PassSetupPriceSelection: PassSetupPriceSelectionScreen,
};

/** The demo court's anytime pass is a draft, in Canada. Without `stored` there is none yet. */
async function openStep(name: keyof typeof steps, stored?: Partial<HostPass>, failing?: string) {
  // Stubbed, so that a save which moves on leaves the step on the screen and the test can go on to
  // read the request.
  for (const way of ['navigate', 'reset'] as const) jest.spyOn(RootNavigation, way).mockImplementation();
  const { marketplace } = await renderEditor(name, steps[name] as ComponentType<ScreenProps<typeof name>>, {
    params: { listingID: COURT, passType: 'ALL_ACCESS', config: passesDefaults.ALL_ACCESS },
    prepare(_listing, { world, faults }) {
      if (failing) faults.fail({ operation: failing });
      const court = world.listings.find(({ id }) => id === COURT);
      // The tests lean on both values: 8 is where a typed 12 ends, and the country is why a first
      // price is in CAD.
      if (court) Object.assign(court, { maxGuests: 8, address: { ...court.address, country: 'CA' } });
      const isDraft = ({ listingId, type }: HostPass) => listingId === COURT && type === 'ALL_ACCESS';
      // `stored` is laid over the draft that exists, so fields it does not name keep their demo
      // values. Without it the draft is taken out, and the step has to start from defaults.
      if (stored) Object.assign(world.passes.find(isDraft) ?? {}, stored);
      else world.passes = world.passes.filter((pass) => !isDraft(pass));
    },
  });
  // The fault is cleared before the press, or the second attempt would fail like the first.
  if (failing) {
    const retry = await screen.findByRole('button', { name: 'Try again' });
    marketplace.faults.clear();
    await userEvent.press(retry);
  }
  return {
    field: await screen.findByLabelText(/^(Number|Monthly price)/),
    /** What the step sends, once a button has been pressed. */
    async save(button: string) {
      await userEvent.press(screen.getByRole('button', { name: button }));
      // This takes the first `savePass` of the test, so a second call to `save` would give the old
      // input again.
      return waitFor(() => {
        const sent = marketplace.requests.find(({ operationName }) => operationName === 'savePass');
        expect(sent).toBeDefined();
        return sent?.variables.input;
      });
    },
  };
}

/** Leaves the focus in the field, as a press on a button does on the phone. */
function type(field: ReturnType<typeof screen.getByLabelText>, ...texts: string[]) {
  // No blur follows, so a save has to work from what the keys have already set.
  act(() => void fireEvent(field, 'focus'));
  for (const text of texts) fireEvent.changeText(field, text);
}

// With 3 stored, "1" and then "12" gives 12, cut to the court's 8, and "0" is raised to 1.
// Emptying the field after "7" brings back the 3 from before the focus. "-" and "six" do not begin
// with a digit, so they are passed over.
test.each([
  [['1', '12'], 8, undefined],
  [['1', '12'], 8, 'maxGuests'],
  [['0'], 1, undefined],
  [['7', ''], 3, undefined],
  [['-', 'six'], 3, undefined],
])(
  'while %j is being typed, %i guests are saved, also after a failure of %s',
  async (texts, maxGuests, failing) => {
    const { field, save } = await openStep('PassSetupMaxGuestsSelection', { maxGuests: 3 }, failing);
    type(field, ...texts);
    expect(await save('Next')).toMatchObject({ maxGuests });
  },
);

// From 20.25 to 24 there are 3.75 hours. One more than 2.5 is 3.5, which would fit, yet the field
// goes to 3, the last whole hour. The second press finds the button at its end and changes
// nothing, so 3 * 60 = 180 minutes are sent.
test('a visit of two and a half hours is lengthened by whole ones, within the time of the pass', async () => {
  const { field, save } = await openStep('PassSetupMaxHoursSelection', {
    maxVisitHours: 2.5,
    hours: { from: 20.25, to: 24 },
  });
  expect(field).toHaveDisplayValue('2.5');

  await userEvent.press(screen.getByRole('button', { name: 'More hours' }));
  expect(field).toHaveDisplayValue('3');
  await userEvent.press(screen.getByRole('button', { name: 'More hours' }));
  expect(await save('Next')).toMatchObject({ maxDurationMinutes: 180 });
});

// Amounts are in cents, so 17,900 is shown as 179. Reading "1,50" as 1 or as 150 would change the
// price without a word, hence the old amount must be sent.
test('a price that is pasted with a comma changes nothing', async () => {
  const { field, save } = await openStep('PassSetupPriceSelection', { ownPrice: 17_900 });
  expect(field).toHaveDisplayValue('179');
  // What Android leaves of a "1,500" that is pasted.
  type(field, '1,50');
  expect(await save('Next')).toMatchObject({ price: { amount: 17_900 } });
});

test('a price that is too high holds "Next" back until it is limited', async () => {
  const { field, save } = await openStep('PassSetupPriceSelection', { ownPrice: 4999 });
  const next = screen.getByRole('button', { name: 'Next' });
  // 4999 cents are shown in whole dollars, rounded up to 50.
  expect(field).toHaveDisplayValue('50');

  type(field, '');
  fireEvent(field, 'blur');
  expect(next).toBeDisabled();
  type(field, '2500');
  expect(next).toBeDisabled();
  expect(screen.getByRole('alert')).toHaveTextContent('Please enter a value up to $2000');

  // Only the end of the focus brings 2500 down to 2000; until then the host sees their own number
  // and the reason.
  fireEvent(field, 'blur');
  expect(field).toHaveDisplayValue('2000');
  expect(next).toBeEnabled();

  // "Save & exit" is not held back by a price that is too high, so it has to send the limit
  // itself: 2000 dollars, or 200,000 cents.
  type(field, '2500');
  expect(await save('Save & exit')).toMatchObject({ price: { amount: 200_000, currencyCode: 'CAD' } });
});

// No pass is stored here, so there is no earlier price whose currency could be taken over; CAD can
// only come from the listing, even if that loads at the second attempt.
test.each([undefined, 'getListingBasics'])(
  'the first price of a pass is in the money of its space, also after a failure of %s',
  async (failing) => {
    const { save } = await openStep('PassSetupPriceSelection', undefined, failing);
    expect(await save('Next')).toMatchObject({ price: { amount: 20_000, currencyCode: 'CAD' } });
  },
);

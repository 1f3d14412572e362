/*
 * Renders `PriceSummary` in its different looks and follows its links into the sheet with the
 * whole breakdown and into the explanation of the deposit. The tests share one sample price of two
 * sections and a `press` helper that waits for the sheets. The notes are checked without
 * rendering, straight through `getPriceNotes`.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { PriceSummary } from './PriceSummary';
import { type DisplayLine, type DisplaySection, getPriceNotes } from './priceLines';

/**
 * `rest` is spread last, so a test names only the flags that differ from a plain line.
 */
const line = (title: string, amount: string, rest: Partial<DisplayLine> = {}): DisplayLine => ({
  title,
  amount,
  subtitle: null,
  is_discount: false,
  is_total: false,
  is_subtotal: false,
  ...rest,
});

const sections: DisplaySection[] = [
  {
    lines: [
      line('Pool', '$240.00', { subtitle: ['3 hours', '6 guests'] }),
      line('Subtotal', '$240.00', { is_subtotal: true }),
    ],
  },
  {
    lines: [
      line('Service fee', '$24.00', { subtitle: 'Helps us' }),
      line('Total', '$264.00', { is_total: true }),
    ],
  },
];

/**
 * The subtitles of the sample lines. Only the full look draws them, so they tell the whole
 * breakdown from a shortened one.
 */
const EXPLANATIONS = ['3 hours', '6 guests', 'Helps us'];

const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settleSheets();
};

// The two exceptions stay real, so work queued through them runs without a test moving the clock.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

// One row for each way to the sheet: the condensed panel, the checkout and the bare link with its
// own title.
test.each<[string, ComponentProps<typeof PriceSummary>]>([
  ['See full price breakdown', { isCondensed: true }],
  ['See full price breakdown', { isCondensedWithoutBold: true }],
  ['What is this?', { justTheLink: true, linkTitle: 'What is this?' }],
])('"%s" leads from %j to the whole breakdown', async (link, look) => {
  const onOpen = jest.fn();
  const paymentBreakdown = [{ icon: 'CreditCard', displayLine: '$264.00 on Visa 4242' }];
  await renderWithApp(
    <PriceSummary
      {...look}
      sections={sections}
      paymentBreakdown={paymentBreakdown}
      customOpenPriceBreakdownSheet={onOpen}
    />,
  );
  // Before the press, neither the summary nor the closed sheet may show an explanation.
  for (const text of EXPLANATIONS) expect(screen.queryByText(text)).toBeNull();

  await press(link);
  // The callback hears of the press once, and the sheet opens all the same, as the texts below
  // show.
  expect(onOpen).toHaveBeenCalledTimes(1);
  for (const text of [...EXPLANATIONS, 'Price breakdown', '$264.00 on Visa 4242']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
});

test('a host is not told how the guest paid', async () => {
  await renderWithApp(
    <PriceSummary isHost isCondensed sections={sections} paymentBreakdown={[{ displayLine: 'On Visa' }]} />,
  );
  await press('See full price breakdown');
  // Proves that the sheet is open, so the missing payment below is due to `isHost`.
  expect(screen.getByText('Price breakdown')).toBeOnTheScreen();
  expect(screen.queryByText('On Visa')).toBeNull();
});

test('nothing but dots while it loads, and nothing at all without lines', async () => {
  await renderWithApp(
    <>
      <PriceSummary loading isCondensed sections={sections} />
      <PriceSummary isCondensed sections={[]} />
    </>,
  );
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  // Holds for both summaries: while loading there is no opener, and an empty list draws nothing.
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.queryByText('Total')).toBeNull();
});

// The first two rows differ only in the capital C, and only the spelling with it earns a guest the
// note. For a host, the custom price leaves one note where an ordinary line leaves two.
test.each([
  ['A Custom price for you', false, 1],
  ['A custom price for you', false, 0],
  ['A Custom price for you', true, 1],
  ['Pool', true, 2],
])('a price with the line "%s" has, for a host (%p), %i notes', (title, isHost, count) => {
  expect(getPriceNotes([...sections, { lines: [line(title, '$1')] }], isHost)).toHaveLength(count);
});

// With a minimum of 30 the explanation names "30+ guests", and without one it speaks of the time
// of booking.
test.each([
  [30, /^The \$150\.50 deposit .* has 30\+ guests$/],
  [null, /^The \$150\.50 deposit .* at the time of booking$/],
])(
  'the deposit from %p guests on is explained, and each look into it is told once',
  async (guests, words) => {
    const track = watchEvents();
    // The texts must quote the 150.5 passed as `securityDepositAmount`, not the 12000 that stands
    // on the listing.
    const listing = {
      id: '7',
      country_code: 'US',
      security_deposit_minor: 12000,
      security_deposit_min_guests: guests,
    };
    await renderWithApp(
      <PriceSummary
        isCondensedWithoutBold
        sections={sections}
        listing={listing}
        securityDepositAmount={150.5}
      />,
    );
    expect(screen.getByText(/^A \$150\.50 security deposit/)).toBeOnTheScreen();

    await press(/Learn more/);
    expect(screen.getByText(words)).toBeOnTheScreen();
    await press('Close');
    const report = { enteredFrom: 'Checkout', listingId: '7' };
    // Compares the complete list of calls, so a repeated report, an extra one or a changed order
    // fails.
    expect(track.mock.calls).toEqual([
      ['guestPressedSecurityDepositLearnMore', report],
      ['guestPressedSecurityDepositLearnMoreExit', report],
    ]);
  },
);

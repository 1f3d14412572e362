/*
 * Checks the texts made from the server's offers, and that the figures parsed back from those
 * texts equal the amounts that went in. The offers are partial objects cast to the query's type,
 * so a case fills only the fields it is about.
 */
import { getPurchaseFigures } from './getPurchaseFigures';
import { getEntryCopy, getOfferCopies } from './offerCopy';
import type { PremiumInfo } from './premiumInfoQuery';

const offer = (currentPrice: number, fullPrice: number) => ({
  currentPrice,
  fullPrice,
  buyCopy: 'Join for {{price}}',
  disclaimerCopy: '{{price}}, not {{fullPrice}}',
  earlyBirdSpecial: { headerCopy: 'Early bird {{discount}}', text: 'Be quick' },
});
const copiesOf = (info: object) => getOfferCopies(info as PremiumInfo);

// The row with 1290 matters for the way back: its text "$1,290" has a thousands separator, which
// the parser has to read as 1290.
test.each([
  ['summerPass', 79, 79, { price: '$79', discountedPrice: undefined, buttonCopy: 'Join for $79' }],
  ['summerPass', 79, 1290, { price: '$1,290', discountedPrice: '$79', disclaimerCopy: '$79, not $1,290' }],
  ['monthlyPass', 20, 20, { price: '$20/mo', discountedPrice: undefined, buttonCopy: 'Join for $20/mo' }],
  ['monthlyPass', 19.99, 39.99, { price: '$39.99', discountedButtonCopy: 'Join for $19.99' }],
])('%s at %d of %d is worded, and charged as worded', (name, total, fullPrice, texts) => {
  const { passCopy, monthlyCopy } = copiesOf({ [name]: offer(total, fullPrice) });
  // Each row fills one offer, so the copy that is not undefined is the one under test.
  const copy = passCopy ?? monthlyCopy ?? undefined;

  expect(copy).toMatchObject(texts);
  expect(getPurchaseFigures(copy)).toMatchObject({ total, fullPrice, discount: fullPrice - total });
});

// (80 - 54) * 100 / 80 is 32.5, which rounds to 33. A full price of 0 gives 0 percent, and a
// monthly offer alongside removes the block.
test.each([
  [{ summerPass: offer(54, 80) }, { title: 'Early bird', description: 'Be quick', percentOff: 33 }],
  [{ summerPass: offer(54, 0) }, { title: 'Early bird', description: 'Be quick', percentOff: 0 }],
  [{ summerPass: offer(54, 80), monthlyPass: offer(20, 20) }, undefined],
])('the early-bird block, case %#', (info, block) => {
  expect(copiesOf(info).passCopy?.earlyBirdSpecial).toEqual(block);
});

test('the checkout’s card names what the booking would save, in the money of its listing', () => {
  // `earnableCredits` is left out and still reads "$0". The country turns only the saved fees into
  // CAD.
  const bookingUpsell = {
    upsellHeaderCopy: 'Save {{serviceFeesSaved}}, earn {{earnableCredits}}',
    serviceFeesSaved: 12.5,
  };

  const { title } = getEntryCopy('BOOKING_UPSELL', { bookingUpsell } as PremiumInfo, 'CA');
  expect(title).toBe('Save CAD $12.50, earn $0');
});

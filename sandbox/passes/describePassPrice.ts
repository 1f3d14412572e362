/*
 * Turns the price of a pass into the display lines and totals of a purchase. `pricePass` gives the
 * amounts at the present time, `creditFor` settles how much credit goes against them, and what
 * remains is the total. Amounts stay numbers until the end, because their sign and whether they
 * are 0 decide how a line is shown.
 */
import type { Context } from '../context';
import { countries } from '../data/countries';
import { listingById } from '../data/lookups';
import type { HostPass } from '../data/Pass';
import { moneyText } from '../pricing/money';
import { creditFor } from './planPurchase';
import { pricePass } from './pricePass';

const plain = { is_discount: false, is_total: false, is_subtotal: false, is_premium: false };

/** What a purchase would charge, line by line. The lines above the total add up to it. */
export function describePassPrice(pass: HostPass, useCredits: boolean, { world, viewer, now }: Context) {
  const price = pricePass(pass, now());
  const credits = creditFor(viewer, price.total, useCredits);
  const total = price.total - credits;
  const { country } = listingById(world, pass.listingId).address;
  const text = (amount: number) => moneyText(amount, country, viewer?.country);

  // Reductions are negative: a list price of 48000 and a month of 33600 give a discount line of
  // -14400. Lines of 0 drop out, so a pass without an offer shows none.
  const lines = [
    {
      amount: price.list,
      title:
        pass.ownPrice === price.list
          ? `${pass.hoursPerMonth} hours a month`
          : `${text(pass.hourly)} × ${pass.hoursPerMonth} hours`,
    },
    { amount: price.month - price.list, title: `Pass discount (${pass.discountPercent}%)` },
    { amount: -price.offer, title: 'Limited-time offer' },
    { amount: price.fee, title: 'Service fee' },
    { amount: -credits, title: 'Credits' },
  ].filter(({ amount }) => amount !== 0);
  // `hostFee` is reported beside the lines but is in none of them, as it is not part of what the
  // guest's lines add up to.
  return {
    __typename: 'GuestDisplayLineItemsForPassOutput',
    totalDisplayPrice: text(total),
    totalPrice: { amount: total, currencyCode: countries[country].currency },
    guestFee: price.fee,
    hostFee: price.hostFee,
    displaySections: [
      {
        lines: lines.map(({ amount, title }) => ({
          ...plain,
          title,
          amount: text(amount),
          is_discount: amount < 0,
        })),
      },
      { lines: [{ ...plain, title: 'Total', amount: text(total), is_total: true }] },
    ],
  };
}

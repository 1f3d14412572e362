import type { Cents } from '../data/countries';
import type { HostPass } from '../data/Pass';
import { fees, percentOf } from '../pricing/fees';

interface PassPrice {
  /** The hours bought one by one. */
  list: Cents;
  /** The host's price for a month of them. */
  month: Cents;
  fee: Cents;
  hostFee: Cents;
  /** Off a first month, while the offer runs. */
  offer: Cents;
  /** What a purchase charges, credits aside. */
  total: Cents;
}

type PricedTerms = Pick<HostPass, 'discountPercent' | 'hourly' | 'hoursPerMonth' | 'offer' | 'ownPrice'>;

const passFee = (amount: Cents): Cents => percentOf(amount, fees.guestPercent);

/** The one place where a pass's price is worked out. */
export function pricePass(pass: PricedTerms, now: Date): PassPrice {
  const oneByOne = Math.round(pass.hourly * pass.hoursPerMonth);
  const month = pass.ownPrice ?? oneByOne - percentOf(oneByOne, pass.discountPercent);
  const list = Math.max(oneByOne, month);
  const fee = passFee(month);
  const offer = pass.offer && now < pass.offer.until ? Math.min(pass.offer.amount, month) : 0;
  return {
    list,
    month,
    fee,
    hostFee: percentOf(month, fees.hostPercent),
    offer,
    total: month + fee - offer,
  };
}

import { inMoney, inRefund } from './sums';
import type { Wish } from './Wish';

/** News of the latest wish, or of the one before, which may be told instead of doing anything. */
type Meaning =
  | Partial<Pick<Wish, 'knows' | 'sums'>>
  /** It is there already, or gone: its own page says which, if it has one. */
  | { isOnItsPage: true }
  | {
      before: Wish['knows'];
      isInstead?: boolean;
      /** How the name of that wish begins. */
      about?: string;
      sums?: string;
    };

const readCents = (text = '0') => Math.round(Number(text.replaceAll(',', '')) * 100);

const SUM = String.raw`\$([\d.,]*\d)`;
const NOTHING_NEW = {};

/** The first that fits. */
const MEANINGS: [RegExp, (found: string[]) => Meaning][] = [
  // It says so of this press alone: an earlier one may have done it, for another price.
  [/we went no further|take a look, then confirm again/, () => ({ isOnItsPage: true })],
  [
    /cannot tell (yet|whether)|check whether it went through|check your connection/,
    () => ({ knows: 'it is unsure' }),
  ],
  [
    new RegExp(`^Your last (?:payment|request) went through.* for ${SUM}`),
    ([, sum]) => ({ before: 'it is done', about: 'book ', sums: inMoney(readCents(sum)) }),
  ],
  [/^Your last payment was interrupted, and nothing/, () => ({ before: 'it failed', about: 'book ' })],
  [
    /^Your earlier booking went through.* To book this one, too/,
    () => ({ before: 'it is done', isInstead: true, about: 'book ' }),
  ],
  // Of the same hours, and the confirmation shows which.
  [/^Your earlier booking went through/, () => ({ knows: 'it failed' })],
  [
    /^Your earlier payment went through: you have the pass “(.*)”/,
    ([, name]) => ({ before: 'it is done', isInstead: true, about: `buy ${name}` }),
  ],
  [
    /^Your earlier payment went through: you have the (.*)\. Nothing else/,
    ([, name = '']) => ({ before: 'it is done', isInstead: true, about: `buy the ${name}` }),
  ],
  [
    /^Your payment went through after all: you have the (.*)\./,
    ([, name = '']) => ({ before: 'it is done', about: `buy the ${name}` }),
  ],
  [
    /^(The pass is yours|You are a member now|Your (membership|pass) is canceled)/,
    () => ({ knows: 'it is done' }),
  ],
  [
    /^You(’|')re already a member|^You already have a pass for this space|^You have already booked this space|^This request is no longer open/,
    () => ({ isOnItsPage: true }),
  ],
  [/^Your earlier booking did not go through/, () => ({ before: 'it failed', about: 'book ' })],
  // Of a change, only the new price of it all is told.
  [/^The price has just changed.* in all/, () => ({ sums: undefined })],
  [
    new RegExp(`^(?:The price has just changed. )?Your (?:booking|pass) costs ${SUM}`),
    ([, sum]) => ({ sums: inMoney(readCents(sum)) }),
  ],
  [/^(Payment successful|The price has just changed|The deposit is)/, () => NOTHING_NEW],
  [/^Cancelled.*shows what you get back/, () => ({ knows: 'it is done', sums: undefined })],
  [
    new RegExp(`^Cancelled.*${SUM} will be refunded in cash(?: and ${SUM})?`),
    ([, cash, credits]) => ({ knows: 'it is done', sums: inRefund(readCents(cash), readCents(credits)) }),
  ],
  [
    new RegExp(`^Cancelled.*${SUM} will be refunded in credits`),
    ([, credits]) => ({ knows: 'it is done', sums: inRefund(0, readCents(credits)) }),
  ],
  [/^Cancelled/, () => ({ knows: 'it is done', sums: inRefund(0, 0) })],
  [
    /^(Changed|Done|Refund chosen|The refund is on its way|Your refund has been sent)/,
    () => ({ knows: 'it is done' }),
  ],
  // It tells the new terms, which may differ in their price alone.
  [/^Changes accepted! This request had just changed/, () => ({ knows: 'it is unsure', sums: undefined })],
  [
    /^(Changes (accepted|declined)|Declined\.|Request canceled|Your reservation was changed|Your request has been sent)/,
    () => ({ knows: 'it is done' }),
  ],
];

/** What a person takes a message for. A refusal is in the server's own words, so that is the rest. */
export function understand(words: string): Meaning {
  for (const [pattern, read] of MEANINGS) {
    const found = pattern.exec(words);
    if (found) return read(found);
  }
  return { knows: 'it failed' };
}

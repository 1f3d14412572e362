/*
 * Talks to the sandbox's marketplace directly through GraphQL, without drawing the app, to put
 * monthly passes through their life. Each query gives its root field the alias `answer`, which
 * lets one `send` unwrap them all. A refusal that the schema knows comes back as a value with a
 * `message`, while an answer without data is thrown. The marketplace reads the time from a
 * variable that only `wait` moves, so months can go by between two requests.
 */
import { ledgerOf } from '../sandbox/booking/ledger';
import { demoUser } from '../sandbox/data/lookups';
import type { GuestPassState } from '../sandbox/data/Pass';
import type { DemoPerson } from '../sandbox/demoAccounts';
import { ask } from '../sandbox/engine/ask';
import { createMarketplace } from '../sandbox/marketplace';
import { forgetCancellations } from './forgetCancellations';

/**
 * The selection shared by the list of passes and by the mutations made with `mutate`. It matches
 * `Held`, so a field that a test wants to read belongs in both.
 */
const PASS = `... on GuestPass { id state end hoursLeft price monthlyPriceWithFees creditsUsed autoRenewState renewAvailable
  pricePaid { amount } bookingStats { guestCanCancel hostCanCancel } pass { id discount hoursPerMonth } renewPass { id } }`;

export interface Held {
  id: string;
  state: GuestPassState;
  end: string;
  hoursLeft: number;
  price: number;
  monthlyPriceWithFees: number;
  creditsUsed: number;
  autoRenewState: string;
  renewAvailable: boolean;
  pricePaid: { amount: number };
  bookingStats: { guestCanCancel: boolean };
  pass: { id: string; discount: number; hoursPerMonth: number };
  renewPass: { id: string } | null;
  /**
   * Filled when a mutation was refused. The answer is then of the error type and has none of the
   * fields above, although the type promises them.
   */
  message?: string;
}
export interface ChargeInfo {
  activationChargeAmount: number;
  cancelCharges: number;
  cancelEligible: boolean;
  cancelHoursForfeited: number;
  /**
   * As in `Held`, set on a refusal, when the amounts are missing.
   */
  message?: string;
}

/** A guest who buys, keeps and ends monthly passes, and a clock that waits for nobody. */
export function openPassShop(person: DemoPerson) {
  // Held in a variable that the marketplace's `now` reads anew at each call, so a later change
  // reaches it.
  let now = Date.parse('2027-06-16T19:00:00Z');
  const marketplace = createMarketplace({ now: () => new Date(now) });
  const { world } = marketplace;
  const guest = demoUser(world, person);
  forgetCancellations(world);
  const token = marketplace.signIn(person);
  async function send<Answer>(query: string, input?: object): Promise<Answer> {
    const { data, error } = await ask<{ answer: Answer }>(marketplace, query, {
      token,
      variables: { input },
    });
    // Only missing data counts as a failure here. An error that comes along with data is not
    // reported.
    if (!data) throw new Error(error);
    return data.answer;
  }
  // Names of fields and types can't be GraphQL variables, so they are written into the text, and
  // only the input travels as a variable. The result is a function from an input to a pass or a
  // refusal.
  const mutate =
    (name: string, inputType: string, errorType: string) =>
    (input: object): Promise<Held> =>
      send(
        `mutation ($input: ${inputType}!) { answer: ${name}(input: $input) { ${PASS} ... on ${errorType} { message } } }`,
        input,
      );
  const passes = () => send<Held[]>(`{ answer: guestPassesV2(activeOrExpired: BOTH) { ${PASS} } }`);
  // Asks the server again each time, so the pass shows the state at the current clock. With
  // several matches the first one is taken.
  const find = async (test: (held: Held) => boolean): Promise<Held> => {
    const found = (await passes()).find(test);
    if (!found) throw new Error('The guest holds no such pass.');
    return found;
  };
  return {
    marketplace,
    world,
    guest,
    send,
    passes,
    find,
    // Takes milliseconds and adds them to the clock. No timers run here.
    wait(time: number) {
      now += time;
    },
    buyAgain: mutate('purchaseFullPass', 'PurchasePassInput', 'PurchasePassError'),
    changeCard: mutate(
      'guestPassV2UpdatePayment',
      'UpdateGuestPassV2PaymentInput',
      'UpdateGuestPassV2PaymentError',
    ),
    setAutoRenew: mutate(
      'updateGuestPassAutoRenew',
      'UpdateGuestPassAutoRenewInput',
      'UpdateGuestPassAutoRenewError',
    ),
    // The first purchase, unlike `buyAgain`, answers with a client secret. Of the pass it asks
    // only for `id`, `state` and `isActive`; use `find` for the rest.
    buy: (input: object) =>
      send<{ __typename: string; clientSecret: string; guestPass: Held; message: string }>(
        `mutation ($input: PurchasePassInput!) { answer: purchasePass(input: $input) { __typename
          ... on PaymentIntentOutput { clientSecret guestPass { id state isActive } } ... on PurchasePassError { message } } }`,
        input,
      ),
    // Whatever is in `more` joins the input beside the pass's id, and wins where the names are the
    // same.
    cancel: (guestPassId: string, more = {}) =>
      send<{ succeeded?: boolean; message?: string }>(
        `mutation ($input: CancelPassInput!) { answer: cancelPass(input: $input) {
          ... on MutationResult { succeeded } ... on CancelPassError { message } } }`,
        { guestPassId, ...more },
      ),
    chargeInfo: (guestPassId: string) =>
      send<ChargeInfo>(
        `query ($input: GuestPassChargeInfoInput!) { answer: guestPassChargeInfoV2(input: $input) {
          ... on GuestPassChargeInfo { activationChargeAmount cancelCharges cancelEligible cancelHoursForfeited }
          ... on GuestPassChargeInfoError { message } } }`,
        { guestPassId },
      ),
    history: (guestPassId: string) =>
      send<{ id: string; price: number }[]>(
        `query ($input: GetGuestPassPurchaseHistoryInput!) {
          answer: guestPassPurchaseHistory(input: $input) { id price } }`,
        { guestPassId },
      ),
    /** What has moved for this guest since the start, in cents. */
    movements: () =>
      ledgerOf(world)
        .filter(({ userId, kind }) => userId === guest.id && kind !== 'release')
        .map(({ kind, amount }) => [kind, amount]),
  };
}

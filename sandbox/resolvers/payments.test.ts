/*
 * Tests how cards are tokenized, saved, made the default and removed. Each test opens a
 * marketplace in memory with a fixed clock and signs in one demo person. A card number goes to the
 * processor first, which answers with a token, and only that token goes into the mutation that
 * saves the card. The checks read both the answers and the person's own card list.
 */
import { inspect } from 'node:util';
import { answerCards } from '../cards/answerCards';
import { demoUser } from '../data/lookups';
import type { GuestPass } from '../data/Pass';
import type { SavedCard, User } from '../data/User';
import type { DemoPerson } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

const CARD_FIELDS = 'id brand last4 expirationDate isDefault postalCode';
const ADD = `mutation ($data: AddPaymentSourceInput!) {
  answer: addPaymentSource(data: $data) { status message payment_sources { ${CARD_FIELDS} } }
}`;

type Card = { id: string; last4: string; isDefault: boolean };
type Answer = { status: string; message: string | null; payment_sources: Card[] | null };

/**
 * Leaving out the cards keeps those the demo person starts with. The only list the type allows is
 * an empty one, for tests that count from nothing.
 */
function openWallet(cards?: [], person: DemoPerson = 'guest') {
  // The card used by default expires in 07/31, the very month of this clock, so it is still good,
  // while 06/31 and 07/30 are past.
  const marketplace = createMarketplace({ now: new Date('2031-07-04T10:00Z') });
  const guest = demoUser(marketplace.world, person);
  if (cards) guest.cards = cards;
  const token = marketplace.signIn(person);

  const tokenize = (number: string, details: Record<string, string> = {}) => {
    const card = { number, exp_month: '07', exp_year: '31', cvc: '123', address_zip: '90210', ...details };
    // The details travel as form fields such as card[number] and card[cvc], and the processor is
    // called directly, without a server.
    return answerCards(marketplace, {
      method: 'POST',
      path: '/v1/tokens',
      headers: { authorization: `Basic ${btoa('pk_test_sandbox')}` },
      form: new URLSearchParams(Object.entries(card).map(([name, value]) => [`card[${name}]`, value])),
    });
  };
  const send = async (query: string, data: object) => {
    const { data: result, error } = await ask<{ answer: Answer }>(marketplace, query, {
      token,
      variables: { data },
    });
    // A refused card is an ordinary answer with the status FAILED, so an error here means that the
    // query itself went wrong.
    expect(error).toBeUndefined();
    return result?.answer;
  };
  const addCard = async (number: string) => {
    const { body } = await tokenize(number);
    return send(ADD, { token: (body as { id: string }).id });
  };
  // The input type is named after the mutation with a capital first letter: removePaymentSource
  // takes a RemovePaymentSourceInput.
  const choose = (mutation: 'removePaymentSource' | 'setDefaultPaymentSource', id?: string) =>
    send(
      `mutation ($data: ${mutation[0]?.toUpperCase()}${mutation.slice(1)}Input!) {
      answer: ${mutation}(data: $data) { status message }
    }`,
      { id },
    );
  const wallet = () => guest.cards.map(({ last4, isDefault }) => [last4, isDefault]);
  return { marketplace, guest, tokenize, send, addCard, choose, wallet };
}

// 4242424242424241 has a wrong check digit, whereas that of 4539578763621486 is right and the card
// is still declined. The other rows spoil one detail of a good card.
test.each([
  ['4242424242424241', {}, 'incorrect_number'],
  ['4539578763621486', {}, 'card_declined'],
  ['4242424242424242', { exp_month: '06' }, 'invalid_expiry_month'],
  ['4242424242424242', { exp_year: '30' }, 'invalid_expiry_year'],
  ['4242424242424242', { cvc: '12' }, 'invalid_cvc'],
])('the processor makes no token of %s with %j: %s', async (number, details, code) => {
  expect(await openWallet().tokenize(number, details)).toMatchObject({
    status: 402,
    body: { error: { code, message: expect.stringMatching(/^Your card/) } },
  });
});

// These numbers do get a token. The refusal comes only when the token is to be saved, and it must
// leave the wallet as empty as it was.
test.each([
  ['4000000000000002', /declined/],
  ['4000000000000069', /expired/],
  ['4000000000000127', /security code/],
  ['4000000000000119', /processing/],
])('the bank refuses to have %s saved', async (number, message) => {
  const { addCard, wallet } = openWallet([]);
  expect(await addCard(number)).toEqual({
    status: 'FAILED',
    message: expect.stringMatching(message),
    payment_sources: null,
  });
  expect(wallet()).toEqual([]);
});

test('a token saves one card, of which the marketplace keeps no secret', async () => {
  const { marketplace, tokenize, send } = openWallet();
  const { body } = await tokenize('378282246310005', { cvc: '9876' });
  const data = { token: (body as { id: string }).id };

  const saved = (await send(ADD, data))?.payment_sources;
  // The demo guest starts with two cards, so the new one is the third and does not become the
  // default.
  expect(saved).toHaveLength(3);
  expect(saved?.at(-1)).toEqual({
    id: expect.any(String),
    brand: 'American Express',
    last4: '0005',
    expirationDate: '2031-07-31',
    isDefault: false,
    postalCode: '90210',
  });
  // The first save used up the token, so the same request fails the second time.
  expect(await send(ADD, data)).toMatchObject({ status: 'FAILED' });

  // This second token is never redeemed, so the search below also covers what is kept while a card
  // waits to be saved.
  await tokenize('378282246310005', { cvc: '9876' });
  const { users, areas } = marketplace.world;
  // Without these options inspect shortens deep objects and long arrays, and a secret could sit in
  // the part left out. Finding last4 proves that the text reaches the saved card.
  const kept = inspect([users[0], areas, marketplace.requests], { depth: null, maxArrayLength: null });
  expect(kept).toContain("last4: '0005'");
  // The quotes around 9876 limit the match to a string of just these digits, since they could turn
  // up inside a longer value.
  for (const secret of ['378282246310005', "'9876'", data.token]) expect(kept).not.toContain(secret);
});

test('one card is the default, whatever comes and goes', async () => {
  const { guest, addCard, choose, wallet } = openWallet([]);
  await addCard('5555555555554444');
  await addCard('4242424242424242');
  // The first card became the default because the wallet was empty, and the second left that as it
  // was.
  expect(wallet()).toEqual([
    ['4444', true],
    ['4242', false],
  ]);
  await choose('setDefaultPaymentSource', guest.cards[1]?.id);
  expect(wallet()).toEqual([
    ['4444', false],
    ['4242', true],
  ]);
  // This removes the default card, so the one that remains has to take over.
  await choose('removePaymentSource', guest.cards[1]?.id);
  expect(wallet()).toEqual([['4444', true]]);

  // An id that is not among the person's own cards fails for both mutations and changes nothing.
  for (const mutation of ['setDefaultPaymentSource', 'removePaymentSource'] as const) {
    expect(await choose(mutation, 'card_2_visa')).toMatchObject({ status: 'FAILED' });
  }
  expect(wallet()).toEqual([['4444', true]]);
});

const PREMIUM = 'your Premium membership';
const COURT = 'your monthly pass for Pickleball After Dark';

// The third column is what follows "This card pays for" in the refusal, and a row without it
// expects the removal to succeed. The fourth changes a held pass beforehand, for instance by
// handing it to the premium member along with their first card.
test.each<[string, DemoPerson, string?, ((held: GuestPass, owner: User) => unknown)?]>([
  ['a membership', 'premium', `${PREMIUM}. Choose another card for it first.`],
  ['one that comes back after its pause', 'paused', `${PREMIUM}. Choose another card for it first.`],
  ['a Nivlo Pass', 'nivlo', 'your Nivlo Pass. Choose another card for it first.'],
  ['a cancelled membership', 'canceled'],
  ['a membership for one summer', 'summer'],
  ['a membership, or was to', 'unpaid'],
  ['a pass', 'guest', `${COURT}. Choose another card for it first.`],
  [
    'a membership and a pass',
    'premium',
    `${PREMIUM} and ${COURT}. Choose another card for them first.`,
    (held, { id, cards }) => Object.assign(held, { guestId: id, paymentSourceId: cards[0]?.id }),
  ],
  [
    'three passes',
    'passholder',
    'your monthly passes for Pickleball After Dark, Casita Pool, and Little Finnish Sauna. Choose another card for them first.',
  ],
  ['a pass that its guest lets end', 'guest', undefined, (held) => Object.assign(held, { autoRenew: false })],
  [
    'a pass that ends with the season',
    'guest',
    undefined,
    (held) => Object.assign(held, { end: new Date('2031-07-09T12:00Z') }),
  ],
])('a card that pays for %s', async (_what, person, renewals = '', prepare = undefined) => {
  const { marketplace, guest, choose } = openWallet(undefined, person);
  // This is the pass of user 1 whoever is signed in, which lets a row give it to somebody else.
  const held = marketplace.world.guestPasses.find(({ guestId }) => guestId === 1);
  if (held) prepare?.(held, guest);
  const [card, other] = guest.cards;
  const answer = await choose('removePaymentSource', card?.id);
  expect(answer).toEqual(
    renewals
      ? { status: 'FAILED', message: `This card pays for ${renewals}` }
      : { status: 'SUCCESS', message: null },
  );
  expect(guest.cards.includes(card as SavedCard)).toBe(!!renewals);
  // The second card can go in each case, so a refusal concerns the paying card and not the whole
  // wallet.
  expect(await choose('removePaymentSource', other?.id)).toMatchObject({ status: 'SUCCESS' });
});

import { randomBytes } from 'node:crypto';
import { redeemCardToken } from '../cards/cardTokens';
import { cardProblems } from '../cards/testCards';
import { type Context, type Resolvers, requireUser } from '../context';
import type { GuestPass } from '../data/Pass';
import type { SavedCard, User } from '../data/User';
import type { World } from '../data/World';
import { isRenewing, premiumsOf } from '../membership/Premium';
import { names } from '../membership/terms';
import { listingOfPass } from '../passes/heldPasses';
import { findNextMonth } from '../passes/renewPass';

type OwnCard = { data: { id: string } };

const outcome = (problem?: string) =>
  problem ? { status: 'FAILED', message: problem } : { status: 'SUCCESS' };

function chooseDefault(user: User, chosen: SavedCard | undefined): void {
  for (const card of user.cards) card.isDefault = card === chosen;
}

/** Changes one of the viewer's own cards, unless `change` says in a sentence why not. */
function withOwnCard(
  { data }: OwnCard,
  context: Context,
  change: (card: SavedCard, user: User) => string | undefined,
) {
  const user = requireUser(context);
  const card = user.cards.find(({ id }) => id === data.id);
  if (!card) return outcome("We couldn't find this card among yours.");
  return outcome(change(card, user));
}

/** One without another month to come would hold its card for good, since it takes no other. */
const isRenewed = (world: World, held: GuestPass) =>
  ['PAID', 'RENEWED'].includes(held.state) && held.autoRenew && !!findNextMonth(world, held);

const list = new Intl.ListFormat('en-US');

/** Whoever deletes a card is not told when a renewal fails for want of it, so another one has to take its place first. */
function findRenewalProblem(world: World, user: User, card: SavedCard): string | undefined {
  const memberships = premiumsOf(world)
    .filter((each) => each.userId === user.id && each.paymentSourceId === card.id && isRenewing(each))
    .map(({ type }) => `your ${type === 'NIVLO' ? names.NIVLO : 'Premium membership'}`);
  const places = world.guestPasses
    .filter((held) => held.guestId === user.id && held.paymentSourceId === card.id && isRenewed(world, held))
    .map((held) => listingOfPass(world, held).title);
  const count = memberships.length + places.length;
  if (count === 0) return undefined;

  const passes =
    places.length > 0 ? [`your monthly pass${places.length > 1 ? 'es' : ''} for ${list.format(places)}`] : [];
  return `This card pays for ${list.format([...memberships, ...passes])}. Choose another card for ${count > 1 ? 'them' : 'it'} first.`;
}

// A card is good through the last day of its month, which is day 0 of the next.
const expirationDate = ({ expiryYear, expiryMonth }: SavedCard) =>
  new Date(Date.UTC(expiryYear, expiryMonth, 0)).toISOString().slice(0, 10);

export const resolvers: Resolvers = {
  Query: {
    paymentSources: (_root, _args, context) => ({ paymentSources: requireUser(context).cards }),
  },

  Mutation: {
    addPaymentSource(_root, { data }: { data: { token: string } }, context) {
      const user = requireUser(context);
      const problem = saveCard(context.world, user, data.token);
      return { ...outcome(problem), payment_sources: problem ? null : user.cards };
    },

    setDefaultPaymentSource: (_root, args: OwnCard, context) =>
      withOwnCard(args, context, (card, user) => {
        chooseDefault(user, card);
        return undefined;
      }),

    removePaymentSource: (_root, args: OwnCard, context) =>
      withOwnCard(args, context, (card, user) => {
        const problem = findRenewalProblem(context.world, user, card);
        if (problem) return problem;
        user.cards = user.cards.filter((other) => other !== card);
        if (card.isDefault) chooseDefault(user, user.cards.at(-1));
        return undefined;
      }),
  },

  PaymentSource: {
    expirationDate,
    expiration_date: expirationDate,
    is_default: ({ isDefault }: SavedCard) => isDefault,
    postal_code: ({ postalCode }: SavedCard) => postalCode,
    type: () => 'card',
  },
};

/** Adds the card that a token stands for, or says in a sentence why not. */
function saveCard(world: World, user: User, token: string): string | undefined {
  const redeemed = redeemCardToken(world, token);
  if (!redeemed) return 'This card was not saved. Please enter it again.';
  const { problem, ...card } = redeemed;
  if (problem) return cardProblems[problem];
  const id = `card_${randomBytes(12).toString('hex')}`;
  user.cards.push({ ...card, id, isDefault: user.cards.length === 0 });
  return undefined;
}

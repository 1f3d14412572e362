import { randomBytes } from 'node:crypto';
import { redeemCardToken } from '../cards/cardTokens';
import { cardProblems } from '../cards/testCards';
import { type Context, type Resolvers, requireUser } from '../context';
import type { SavedCard, User } from '../data/User';
import type { World } from '../data/World';

type OwnCard = { data: { id: string } };

const outcome = (problem?: string) =>
  problem ? { status: 'FAILED', message: problem } : { status: 'SUCCESS' };

function chooseDefault(user: User, chosen: SavedCard | undefined): void {
  for (const card of user.cards) card.isDefault = card === chosen;
}

/** Changes one of the viewer's own cards. */
function withOwnCard({ data }: OwnCard, context: Context, change: (card: SavedCard, user: User) => void) {
  const user = requireUser(context);
  const card = user.cards.find(({ id }) => id === data.id);
  if (!card) return outcome("We couldn't find this card among yours.");
  change(card, user);
  return outcome();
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
      withOwnCard(args, context, (card, user) => chooseDefault(user, card)),

    removePaymentSource: (_root, args: OwnCard, context) =>
      withOwnCard(args, context, (card, user) => {
        user.cards = user.cards.filter((other) => other !== card);
        if (card.isDefault) chooseDefault(user, user.cards.at(-1));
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

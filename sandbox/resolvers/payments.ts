import { type Resolvers, requireUser } from '../context';
import type { SavedCard } from '../data/User';

export const resolvers: Resolvers = {
  Query: {
    paymentSources: (_root, _args, context) => ({ paymentSources: requireUser(context).cards }),
  },

  PaymentSource: {
    // A card is good through the last day of its month, which is day 0 of the next.
    expirationDate: ({ expiryYear, expiryMonth }: SavedCard) =>
      new Date(Date.UTC(expiryYear, expiryMonth, 0)).toISOString().slice(0, 10),
    postalCode: (_card, _args, context) => requireUser(context).postalCode,
    type: () => 'card',
  },
};

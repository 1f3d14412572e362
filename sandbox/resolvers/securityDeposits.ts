/*
 * Exposes the deposit rules, the two deposit mutations and the deposit field of a booking, leaving
 * the work to the deposit functions.
 */
import {
  type ClaimInput,
  claimDeposit,
  type DepositInput,
  depositRules,
  describeDeposit,
  saveDeposit,
} from '../booking/deposits';
import { hiddenFromJoined } from '../booking-invites/readingRights';
import { type Resolvers, succeeds } from '../context';
import type { Booking } from '../data/Booking';

export const resolvers: Resolvers = {
  Query: {
    getSecurityDepositConfiguration: () => ({
      min_guests: depositRules.minGuests,
      amounts_minor: depositRules.amounts,
    }),
  },

  Mutation: {
    // The work is passed to `succeeds` as a function, so it runs inside that helper and not before
    // it is called.
    savePoolSecurityDeposit: (_root, { data }: { data: DepositInput }, context) =>
      succeeds(() => saveDeposit(data, context)),
    submitHostClaim: (_root, { data }: { data: ClaimInput }, context) =>
      succeeds(() => claimDeposit(data, context)),
  },

  Booking: hiddenFromJoined({
    security_deposit: (booking: Booking, _args, context) => describeDeposit(booking, context),
  }),
};

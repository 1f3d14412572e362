/*
 * Tells which partner programme runs for a request and whether a listing type belongs to it. The
 * queries and programmeFor all build on runningProgrammes, so the flag and the region are decided
 * in one place.
 */
import { flagDefault, flagSetFor } from '../accounts/featureFlags';
import type { Context, Resolvers } from '../context';
import type { Listing } from '../data/Listing';
import { listingTypes } from '../data/tables/listingTypes';
import { sunsetSessions } from '../partners/sunsetSessions';

type ByListingType = { listingTypeId: number };

function runningProgrammes({ world, viewer, region, origin }: Context) {
  // A viewer's own setting wins even when it is false, since ?? falls through on null and
  // undefined alone. Requests without a viewer get the default.
  const isOn = (viewer && flagSetFor(world, 'partnerships', viewer.id)) ?? flagDefault(world, 'partnerships');
  return isOn && region === 'us' ? [sunsetSessions(origin)] : [];
}

const findProgramme = ({ listingTypeId }: ByListingType, context: Context) =>
  runningProgrammes(context).find((programme) => programme.listingTypeId === listingTypeId);

/** The programme that a listing belongs to, while it runs. */
export const programmeFor = ({ type }: Listing, context: Context) =>
  findProgramme({ listingTypeId: listingTypes[type].id }, context);

export const resolvers: Resolvers = {
  Query: {
    getActivePartnerships: (_root, _args, context) => runningProgrammes(context),

    // Having no programme is an ordinary answer here, so it comes back as a result with succeeded
    // false and not as an error.
    getPartnershipByListingTypeId: (_root, args: ByListingType, context) =>
      findProgramme(args, context) ?? {
        __typename: 'MutationResult',
        succeeded: false,
        message: 'This listing type has no partnership.',
      },

    isPartnership: (_root, args: ByListingType, context) => ({ value: !!findProgramme(args, context) }),
  },
};

/*
 * Records on the signed-in user whether they have rated the app, separately for android and ios,
 * and refuses other platforms before writing.
 */
import { type Resolvers, refuse, requireUser } from '../context';

export const resolvers: Resolvers = {
  Mutation: {
    setAppRated: (_root, { data }: { data: { platform: string; status: boolean } }, context) => {
      const user = requireUser(context);
      if (data.platform !== 'android' && data.platform !== 'ios') refuse('We have no app on that platform.');
      user.ratedApp[data.platform] = data.status;
      return { status: 'success' };
    },
  },
};

/*
 * Keeps, for each marketplace world, which user a device's push token belongs to. Signing in on a
 * device claims its token, and only the current owner can give it up.
 */
import { type Resolvers, refuse, requireUser } from '../context';
import { areaState } from '../data/areaState';

/** The id of the user whom each push token reaches. */
export const deviceOwnersOf = areaState(() => new Map<string, number>());

interface Args {
  device_token: string;
}

export const resolvers: Resolvers = {
  Mutation: {
    updateDeviceToken(_root, { device_token }: Args, context) {
      const user = requireUser(context);
      if (!device_token.trim()) refuse('The device token is required.');
      // `set` replaces an earlier owner, so a device that changes accounts reaches the latest user
      // alone.
      deviceOwnersOf(context.world).set(device_token, user.id);
      return true;
    },

    removeDeviceToken(_root, { device_token }: Args, context) {
      const user = requireUser(context);
      const owners = deviceOwnersOf(context.world);
      // False when the token is unknown or has passed to another user, whose entry then stays.
      return owners.get(device_token) === user.id && owners.delete(device_token);
    },
  },
};

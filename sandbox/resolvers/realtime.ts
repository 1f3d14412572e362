/*
 * Signs a signed-in user's subscription to a realtime channel. The names a user may ask for come
 * from channelsOf, which derives them from the user's id and the rooms they are in at that moment.
 */
import { type Resolvers, refuse, requireUser } from '../context';
import type { User } from '../data/User';
import type { World } from '../data/World';

export const resolvers: Resolvers = {
  Mutation: {
    authorizeRealtimeChannel: (_root, args: { socket_id: string; channel_name: string }, context) => {
      const user = requireUser(context);
      // The id is signed along with the name, so it must not be able to smuggle in another name.
      if (!/^\d+\.\d+$/.test(args.socket_id)) refuse('That is not a socket id.');
      // The whole name must match, so user 1 gets private-chat.1 but not private-chat.12.
      if (!channelsOf(context.world, user).includes(args.channel_name)) refuse('This channel is not yours.');
      // Kept as one string, because the text that is signed must be the text that is returned.
      const channelData = JSON.stringify({ user_id: String(user.id) });
      return {
        auth: context.signChannel(args.socket_id, args.channel_name, channelData),
        channel_data: channelData,
      };
    },
  },
};

function channelsOf(world: World, { id }: User): string[] {
  const rooms = world.rooms.filter(({ userIds }) => userIds.includes(id));
  return [
    `private-chat.${id}`,
    `private-reservation.${id}`,
    ...rooms.map((room) => `private-room.${room.id}`),
  ];
}

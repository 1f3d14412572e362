/*
 * Reads and changes which channels may reach the signed-in user. Both ways end in settingsOf, so a
 * change is answered with the full list as it stands afterwards.
 */
import { type Channel, channels, isOptedIn, setOptIn } from '../accounts/optIns';
import { type Context, type Resolvers, refuse, requireUser } from '../context';

function settingsOf(context: Context) {
  const user = requireUser(context);
  // The group id is the place in channels plus one, so reordering that list would change the ids.
  return channels.map((channel, index) => ({
    channel,
    is_opted_in: isOptedIn(context.world, user, channel),
    subscription_group_id: index + 1,
  }));
}

export const resolvers: Resolvers = {
  Query: {
    notificationSettings: (_root, _args, context) => settingsOf(context),
  },

  Mutation: {
    updateNotificationSettings: (
      _root,
      { data }: { data: { is_opted_in: boolean; channels: Channel[] } },
      context,
    ) => {
      const user = requireUser(context);
      // Refused before the loop, which would otherwise do nothing and still look like a success.
      if (data.channels.length === 0) refuse('Please choose a channel.');
      for (const channel of data.channels) setOptIn(context, user, channel, data.is_opted_in);
      return settingsOf(context);
    },
  },
};

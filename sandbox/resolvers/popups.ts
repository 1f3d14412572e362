/*
 * Lists the popups a viewer still has to answer and stores the answers. The answers lie in one map
 * per popup, and what they hold decides whether the popup is shown again. Naming an opening day
 * also opens the season of the host's seasonal listing.
 */
import { popupNames, popupsOf } from '../accounts/popups';
import { type Resolvers, refuse, requireUser } from '../context';
import { openSeason, seasonalListingOf } from '../hosting/seasonOpening';
import { tellingMembers } from '../passes/tellingMembers';

const isDue = (values: Map<string, string>) =>
  values.get('disabled') !== 'true' && !values.has('opt_in_date');

export const resolvers: Resolvers = {
  Query: {
    // Somebody who is not signed in gets an empty value instead of a refusal.
    getPopups: (_root, _args, { world, viewer }) =>
      viewer &&
      [...popupsOf(world, viewer.id)]
        .filter(([, values]) => isDue(values))
        .map(([name, values]) => ({
          id: popupNames.indexOf(name) + 1,
          name,
          user_data: Object.fromEntries(values),
        })),
  },

  Mutation: {
    setPopupVal: (_root, args: { popup_id: string; key: string; value: string }, context) => {
      const offered = popupsOf(context.world, requireUser(context).id);
      // The id "1" leads to index 0. Text such as "opt_in" becomes NaN, finds no name and ends in
      // the refusal below.
      const name = popupNames[Number(args.popup_id) - 1];
      const values = (name && offered.get(name)) ?? refuse('This popup was not offered to you.');
      const seasonal = seasonalListingOf(context.world, requireUser(context));
      // Any other key, or a host without a seasonal listing, only has the value stored.
      if (name === 'opt_in' && args.key === 'opt_in_date' && seasonal)
        tellingMembers(seasonal, context, () => openSeason(seasonal, args.value, context.now()));
      // Last, since a popup with a value does not return, and whoever was refused is to be asked again.
      values.set(args.key, args.value);
      return { success: true };
    },
  },
};

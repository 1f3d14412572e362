/*
 * Adds a person to somebody's favorite list: an existing account is used, otherwise one is created
 * with the list's owner as referrer, and its id then joins the collaborators.
 */
import { type Context, refuse } from '../context';
import { userById } from '../data/lookups';
import type { User } from '../data/User';
import type { World } from '../data/World';
import { findAccount, joinByReferral, type Newcomer } from '../referrals/joinByReferral';
import { type FavoriteList, favoriteListsOf, isMember } from './favoriteLists';

export const findByJoinCode = (world: World, code: string): FavoriteList | undefined =>
  favoriteListsOf(world).find(({ joinCode }) => joinCode === code);

/** Makes whoever has the invite link a collaborator, with the account that they have or a new one. */
export function joinList(list: FavoriteList, newcomer: Newcomer, context: Context): User {
  const known = findAccount(context.world, newcomer);
  // Checked before an account is created or the list changed.
  if (known?.id === list.ownerId) refuse('This is your own list. Send the link to your friends!');
  const user = known ?? joinByReferral(userById(context.world, list.ownerId), 'GUEST', newcomer, context);
  // Joining twice adds the id only once.
  if (!isMember(list, user.id)) list.collaboratorIds.push(user.id);
  return user;
}

/*
 * Fills a new account's record from a handful of required fields, gives it the next user id, and
 * appends it to the world's list. The caller gets that same object back, so changing it changes
 * the world.
 */
import type { User } from './User';
import { nextId, type World } from './World';

type NewUser = Pick<
  User,
  'firstName' | 'lastName' | 'email' | 'phone' | 'password' | 'country' | 'createdAt'
> &
  Partial<Omit<User, 'id'>>;

/** Opens an account; what is not given starts as it does for a newcomer. */
export function addUser(world: World, fields: NewUser): User {
  const id = nextId(world, 'user');
  // The given fields come last and so replace the defaults. The referral token ends in the id,
  // which keeps namesakes apart: MAYA7, MAYA8.
  const user: User = {
    id,
    postalCode: null,
    postalCodeSource: null,
    birthday: null,
    bio: null,
    avatarPath: null,
    facebookId: null,
    heardAboutUs: null,
    interests: [],
    acceptedChatRules: false,
    ratedApp: { android: false, ios: false },
    marketingOptInAt: null,
    referralToken: `${fields.firstName.replace(/[^a-z]/gi, '').toUpperCase()}${id}`,
    blockedUserIds: [],
    identityVerified: false,
    identityCheck: null,
    membership: null,
    credit: 0,
    memberCredit: 0,
    cards: [],
    isHost: false,
    isProHost: false,
    payoutAccountId: null,
    selectedListingId: null,
    ...fields,
  };
  world.users.push(user);
  return user;
}

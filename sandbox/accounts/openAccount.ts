/*
 * Adds a user without a phone number and records a yes or no for both text channels. A refusal
 * must be written down too, because a transactional channel with no recorded choice counts as on.
 */
import type { Context } from '../context';
import { addUser } from '../data/addUser';
import type { User } from '../data/User';
import { setOptIn } from './optIns';

type NewAccount = Pick<User, 'country' | 'email' | 'firstName' | 'lastName' | 'password'>;

/** Texts go only to who has agreed to them. */
export function openAccount(context: Context, account: NewAccount, agreedTo: string[] = []): User {
  const user = addUser(context.world, { ...account, phone: '', createdAt: context.now() });
  for (const channel of ['TEXT_TRANSACTIONAL', 'TEXT_MARKETING'] as const)
    setOptIn(context, user, channel, agreedTo.includes(channel));
  return user;
}

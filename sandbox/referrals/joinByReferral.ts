import { findEmailProblem, isStrong, opensWith, ownerOfEmail, WEAK_PASSWORD } from '../accounts/credentials';
import { openAccount } from '../accounts/openAccount';
import { type Context, refuse } from '../context';
import type { User } from '../data/User';
import type { World } from '../data/World';
import { milestones } from './milestones';
import { payReward, type Referral, refer, referralsOf } from './Referral';

export interface Newcomer {
  firstName: string;
  lastName: string;
  email: string;
  password: string;
}

const MAX_NAME = 50;

/** An erased account has an empty token, which nobody's link may find. */
export const ownerOfToken = (world: World, token: string): User | undefined =>
  token ? world.users.find(({ referralToken }) => referralToken === token) : undefined;

export function requireName(named: Pick<Newcomer, 'firstName' | 'lastName'>) {
  const [firstName, lastName] = [named.firstName.trim(), named.lastName.trim()];
  if (!firstName || !lastName) refuse('Please tell us your first and last name.');
  if (Math.max(firstName.length, lastName.length) > MAX_NAME)
    refuse(`Please keep each name to ${MAX_NAME} letters.`);
  return { firstName, lastName };
}

/** The account that an invited person has already. Its password must fit. */
export function findAccount(world: World, { email, password }: Newcomer): User | undefined {
  const owner = ownerOfEmail(world, email);
  if (owner?.password === '')
    refuse(
      'This email has an account without a password. In the app, “Private info” in your profile sets one. Leave the current password empty.',
    );
  if (owner && !opensWith(owner, password)) refuse('This email has an account, with another password.');
  return owner;
}

/**
 * Opens an account for somebody who was invited. As it is a new one, nobody is paid twice, or by their own link. Asked
 * again, after an answer that got lost, it is the same account.
 */
export function joinByReferral(
  referrer: User,
  invitedTo: Referral['invitedTo'],
  newcomer: Newcomer,
  context: Context,
): User {
  const { world, now } = context;
  const { firstName, lastName } = requireName(newcomer);
  const email = newcomer.email.trim().toLowerCase();
  const owner = ownerOfEmail(world, email);
  if (owner === referrer) refuse('This is your own link. Send it to a friend!');
  const hasJoined = ({ referrerId, userId }: Referral) => referrerId === referrer.id && userId === owner?.id;
  if (owner && opensWith(owner, newcomer.password) && referralsOf(world).some(hasJoined)) return owner;
  const emailProblem = findEmailProblem(world, email);
  if (emailProblem) refuse(emailProblem);
  if (!isStrong(newcomer.password)) refuse(WEAK_PASSWORD);

  const { country } = referrer;
  const user = openAccount(context, { firstName, lastName, email, password: newcomer.password, country });
  referralsOf(world).push(refer(referrer, user, invitedTo));
  payReward(world, user, milestones.welcome.payout, now());
  return user;
}

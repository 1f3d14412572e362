import type { User } from '../data/User';
import type { World } from '../data/World';

export const WEAK_PASSWORD = 'The password needs 6 characters, a number and a special character.';

export function isStrong(password: string): boolean {
  return password.length >= 6 && /\d/.test(password) && /[^a-z\d]/i.test(password);
}

/** An account made with a phone number has no password, and an empty one must not open it. */
export const opensWith = (user: User, password: string): boolean =>
  user.password !== '' && user.password === password;

export function ownerOfEmail(world: World, email: string): User | undefined {
  const wanted = email.trim().toLowerCase();
  return world.users.find((user) => user.email.toLowerCase() === wanted);
}

/** Why an account cannot have this address. `user` is left out for an account that is yet to be made. */
export function findEmailProblem(world: World, email: string, user?: User): string | undefined {
  if (!/^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(email)) return 'Please enter a valid email address.';
  if ((ownerOfEmail(world, email) ?? user) !== user) return 'This email is associated with another account.';
  return undefined;
}

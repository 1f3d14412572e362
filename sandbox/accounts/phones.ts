/*
 * Keeps a phone in two places: the number on the user, its dial code in state that belongs to the
 * world. A user whose code was never set gets that of their country, both when the phone is read
 * and when an owner is looked up by it.
 */
import { areaState } from '../data/areaState';
import { countries } from '../data/countries';
import type { User } from '../data/User';
import type { World } from '../data/World';

export interface Phone {
  dialCode: string;
  number: string;
}

/** By user id: a number need not be from the country of its account. */
const dialCodesOf = areaState(() => new Map<number, string>());

export function phoneOf(world: World, user: User): Phone | undefined {
  if (!user.phone) return undefined;
  return {
    dialCode: dialCodesOf(world).get(user.id) ?? countries[user.country].phoneCode,
    number: user.phone,
  };
}

export function setPhone(world: World, user: User, { dialCode, number }: Phone): void {
  user.phone = number;
  dialCodesOf(world).set(user.id, dialCode);
}

export function ownerOfPhone(world: World, { dialCode, number }: Phone): User | undefined {
  return world.users.find((user) => user.phone === number && phoneOf(world, user)?.dialCode === dialCode);
}

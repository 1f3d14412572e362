/*
 * Compares two states of a user and maps one to identify traits. Name and role go out under two
 * keys each.
 */
import { RoleEnum } from '@/core/enums/account';
import { PremiumState } from '@/core/enums/membership';
import type { User } from '@/core/stores/userStore';

/**
 * The user fields that getIdentifyTraits reads. A trait built from a further field needs an entry
 * here, or its change goes unnoticed.
 */
const IDENTITY_FIELDS = [
  'id',
  'email',
  'firstname',
  'lastname',
  'role',
  'mobile_number',
  'premium_state',
  'opt_in_date',
  'opt_in_id',
  'country_code_swimmer',
] as const;

/**
 * Without a previous user, one field that is not undefined is enough.
 */
export const hasIdentityChanged = (user: User, previous: User | null) =>
  IDENTITY_FIELDS.some((field) => user[field] !== previous?.[field]);

/** An account that is still being created has no name yet. */
export const getFullName = (user: User) => [user.firstname, user.lastname].filter(Boolean).join(' ');

export function getIdentifyTraits(user: User) {
  const name = getFullName(user);
  // Whoever is not a host is reported as a guest.
  const role = user.role === RoleEnum.Host ? 'Host' : 'Guest';

  return {
    name,
    fullName: name,
    firstName: user.firstname ?? '',
    lastName: user.lastname ?? '',
    email: user.email,
    role,
    userRole: role,
    userId: String(user.id),
    phoneNumber: user.mobile_number ?? '',
    premiumGuestMember: user.premium_state === PremiumState.ACTIVE ? 1 : 0,
    hasOptInBanner: Boolean(user.opt_in_id) && !user.opt_in_date && role !== 'Host',
    countryCodeGuest: user.country_code_swimmer,
  };
}

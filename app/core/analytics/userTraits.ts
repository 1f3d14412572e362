/*
 * Derives two sets of traits from a user record: a fixed one to identify the user, and a looser
 * one for the context of events, which leaves out most fields that have no value. A comparison of
 * selected fields tells whether the identity differs from an earlier record. The two sets find the
 * role differently, one from the single role field and the other from the list of roles.
 */
import { RoleEnum } from '@/core/enums/account';
import { PremiumState } from '@/core/enums/membership';
import { Localization } from '@/core/localization/Localization';
import { Logger } from '@/core/logging/Logger';
import type { User } from '@/core/stores/userStore';
import type { Properties } from '@/platform/analytics/types';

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
 * Without a previous user each field is compared with undefined, so a user with an id counts as
 * changed.
 */
export const hasIdentityChanged = (user: User, previous: User | null) =>
  IDENTITY_FIELDS.some((field) => user[field] !== previous?.[field]);

/** An account that is still being created has no name yet. */
export const getFullName = (user: User) => [user.firstname, user.lastname].filter(Boolean).join(' ');

export function getIdentifyTraits(user: User) {
  const name = getFullName(user);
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

/** The traits in the context of every event, by which the advertising destinations match a person. */
export function getUserTraits(user: User | null | undefined): Properties {
  if (!user) return {};
  const { firstname, lastname, date_birthday } = user;

  // The names go in together or not at all: with a first name but no last name the spread adds
  // nothing, and the empty defaults below stand.
  const whenPresent = {
    ...(firstname &&
      lastname && { firstName: firstname, lastName: lastname, name: `${firstname} ${lastname}` }),
    email: user.email,
    phone: user.mobile_number,
    birthday: date_birthday,
    id: user.id,
    role: getRole(user),
    phoneNumberCountryCode: user.country_phone_code,
    metaFormattedBirthdate: date_birthday && toCompactDate(date_birthday),
    facebook_id: user.facebook_id,
    currency: getCurrency(),
  };

  // The defaults come first and falsy values are filtered out, so a missing phone stays an empty
  // string instead of becoming null or undefined.
  return {
    firstName: '',
    lastName: '',
    name: '',
    phone: '',
    ...Object.fromEntries(Object.entries(whenPresent).filter(([, value]) => value)),
  };
}

/** "1990-05-14" gives "19900514". By hand, because this runs at the start and date-fns would slow it. */
const toCompactDate = (isoDate: string) => /^(\d{4})-?(\d\d)-?(\d\d)/.exec(isoDate)?.slice(1).join('');

function getRole({ roles }: User) {
  if (!roles?.length) return undefined;
  return roles.some(({ name }) => name.toLowerCase() === 'host') ? 'Host' : 'Guest';
}

/**
 * A failure to find the currency is reported and costs just this one trait, not the whole set.
 */
function getCurrency() {
  try {
    return Localization().getCurrency();
  } catch (error) {
    Logger.ddReport(error);
    return undefined;
  }
}

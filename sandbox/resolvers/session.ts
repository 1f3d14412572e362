/*
 * Serves the current user's own record and the feature flags that apply to a request. `meQuery`
 * returns the stored user as it is, and the `Me` resolvers then work out each requested field from
 * that record, some with the world, clock or origin from the context. `isUnderAge` stands apart
 * from the resolvers and takes the time as an argument, so its answer depends only on what it is
 * given.
 */
import { featureFlags, flagDefault, flagNames, flagSetFor } from '../accounts/featureFlags';
import { canBePaid } from '../accounts/payoutAccounts';
import { phoneOf } from '../accounts/phones';
import { type Resolvers, requireUser } from '../context';
import { BookingStatus } from '../data/Booking';
import { bookingsOfGuest, bookingsOfHost, listingsOfHost } from '../data/lookups';
import { rolesOf, verificationOf } from '../data/standing';
import { publicName, type User } from '../data/User';
import { seasonalListingOf } from '../hosting/seasonOpening';
import { listingsWithOpenSteps } from '../hosting/toDos';
import { messagesOf } from '../messages/Message';

const MINIMUM_AGE = 18;

export const resolvers: Resolvers = {
  Query: {
    meQuery: (_root, _args, context) => requireUser(context),

    // Needs no signed-in user: without a viewer `value` stays empty, while `default_value` still
    // answers for the region. The ids are positions in `flagNames` counted from 1, so reordering
    // that list changes them.
    featureFlagsForUser: (_root, _args, { world, viewer, region }) =>
      flagNames.map((name, index) => ({
        id: index + 1,
        name,
        description: featureFlags[name].description,
        default_value: flagDefault(world, name, region),
        value: viewer && flagSetFor(world, name, viewer.id),
      })),
  },

  // The parent is the user's record, so that any area can return a `Me` or add a field to it.
  Me: {
    accept_chat_rules: (user: User) => user.acceptedChatRules,
    android_rated: (user: User) => user.ratedApp.android,
    // A block is stored on the user who made it, so finding who blocked this one means going
    // through all users.
    blocked_by_user_ids: (user: User, _args, { world }) =>
      world.users.filter((other) => other.blockedUserIds.includes(user.id)).map(({ id }) => id),
    blocked_user_ids: (user: User) => user.blockedUserIds,
    country_code: (user: User) => user.country,
    country_code_swimmer: (user: User) => user.country,
    country_phone_code: (user: User, _args, { world }) => phoneOf(world, user)?.dialCode,
    // Credit is kept in hundredths, so 1250 is shown as 12.5.
    credit_balance: (user: User) => user.credit / 100,
    date_birthday: (user: User) => user.birthday,
    description: (user: User) => user.bio,
    facebook_id: (user: User) => user.facebookId,
    firstname: (user: User) => user.firstName || null,
    formatted_name: (user: User) => publicName(user) || null,
    // A pending booking counts unless its change was made by the host. One without a change counts
    // too, since undefined differs from 'host'.
    has_pending_bookings: (user: User, _args, { world }) =>
      bookingsOfHost(world, user.id).some(
        ({ status, change }) => status === BookingStatus.Pending && change?.by !== 'host',
      ),
    heard_about_us: (user: User) => user.heardAboutUs,
    img_url: (user: User, _args, { origin }) => user.avatarPath && origin + user.avatarPath,
    incomplete_post_onboarding_step_listing_ids: (user: User, _args, { world }) =>
      listingsWithOpenSteps(world, user).map(({ id }) => id),
    interested_in_space_types: (user: User) => user.interests,
    ios_rated: (user: User) => user.ratedApp.ios,
    is_pro_host: (user: User) => user.isProHost,
    is_under_age: (user: User, _args, context) => isUnderAge(user, context.now()),
    lastname: (user: User) => user.lastName || null,
    listing_ids: (user: User, _args, { world }) => listingsOfHost(world, user.id).map(({ id }) => id),
    mobile_number: (user: User) => user.phone || null,
    // Sorted newest first, so the first entry is the latest created; a guest without bookings gets
    // undefined.
    most_recent_booking_id: (user: User, _args, { world }) =>
      bookingsOfGuest(world, user.id).sort((a, b) => b.createdAt.getTime() - a.createdAt.getTime())[0]?.id,
    opt_in_id: (user: User, _args, { world }) => seasonalListingOf(world, user)?.id,
    opt_in_date: (user: User) => user.marketingOptInAt,
    postal_code_source: (user: User) => user.postalCodeSource,
    // A membership that is no longer active still differs from never having had one: INACTIVE
    // against NONE.
    premium_state: ({ membership }: User) => {
      if (!membership) return 'NONE';
      return membership.active ? 'ACTIVE' : 'INACTIVE';
    },
    premium_type: (user: User) => user.membership?.kind,
    referral_token: (user: User) => user.referralToken,
    roles: rolesOf,
    show_app_rate: () => false,
    stripe_account_onboard: (user: User, _args, { world }) => canBePaid(world, user),
    stripe_id: (user: User) => user.payoutAccountId,
    stripe_identity_verified: (user: User) => user.identityVerified,
    unread_message: (user: User, _args, { world }) =>
      messagesOf(world).some(({ receiverId, readAt }) => receiverId === user.id && !readAt),
    // The field is a list, though it holds just the one verification worked out for the user.
    verificationsPrivate: (user: User, _args, { world }) => [verificationOf(world, user)],
    zipcode: (user: User) => user.postalCode,
  },
};

/** An identity document says more than a birthday that was typed in. */
export function isUnderAge(
  { birthday, identityCheck }: Pick<User, 'birthday'> & Partial<Pick<User, 'identityCheck'>>,
  now: Date,
): boolean {
  // The identity check is read before the birthday, so either of these two answers settles the
  // matter whatever date was typed in. Any other answer, or no check at all, falls through to the
  // birthday.
  if (identityCheck?.answer === 'UNDER_AGE') return true;
  if (identityCheck?.answer === 'VERIFIED') return false;
  // An unknown birthday does not count as under age.
  if (!birthday) return false;
  // Works on a copy, because `setUTCFullYear` changes the date it is called on and would otherwise
  // alter the user's record.
  const comesOfAge = new Date(birthday);
  // Counted in UTC, so the server's time zone has no effect. A birthday of 29 February 2008 gives
  // 1 March 2026, since 2026 has no such day.
  comesOfAge.setUTCFullYear(comesOfAge.getUTCFullYear() + MINIMUM_AGE);
  // The comparison is strict, so from the very instant of the 18th birthday the user is of age.
  return now < comesOfAge;
}

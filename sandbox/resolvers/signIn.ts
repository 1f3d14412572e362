/*
 * Resolves account lookups, logins by mobile code or by email and password, sign-up, and the
 * confirmation of a signed-in user's number. Sending a code records the number in a map kept per
 * world, and a mobile login, a sign-up with a number or a confirmation later uses up that entry
 * through redeemCode. Sessions are opened only once the checks of the chosen route have passed. A
 * failed check usually ends in refuse, which does not return, so the code after it can rely on the
 * value being there.
 */
import { findEmailProblem, isStrong, opensWith, ownerOfEmail, WEAK_PASSWORD } from '../accounts/credentials';
import { openAccount } from '../accounts/openAccount';
import { ownerOfPhone, type Phone, phoneOf, setPhone } from '../accounts/phones';
import { type Context, type Resolvers, refuse, requireUser } from '../context';
import { areaState } from '../data/areaState';
import type { User } from '../data/User';
import type { World } from '../data/World';
import { demoAccounts } from '../demoAccounts';

type Maybe<T> = T | null | undefined;

/**
 * Names a phone in one of two ways: by dialling code and number, or by the email of an account
 * that has a phone saved.
 */
interface Recipient {
  country_phone_code?: Maybe<string>;
  mobile_number?: Maybe<string>;
  email?: Maybe<string>;
}

interface CodeRequest extends Recipient {
  verification_code_type: 'LOGIN' | 'VERIFY_MOBILE';
}

interface SignUp extends Recipient {
  email: string;
  password?: Maybe<string>;
  verification_code?: Maybe<string>;
  opt_in_notification_channels?: Maybe<string[]>;
}

const WRONG_CODE = "That code isn't right. Please check it and try again.";

/** The numbers that were sent a code and have not used it: number to dialling code. */
const awaitedCodesOf = areaState(() => new Map<string, string>());

export const resolvers: Resolvers = {
  Query: {
    // A malformed number is refused by readPhone, while a well-formed number without an owner
    // gives an undefined user_id.
    lookupMobileNumber: (_root, { data }: { data: Recipient }, { world }) => ({
      user_id: ownerOfPhone(world, readPhone(data))?.id,
    }),

    lookupEmail: (_root, { data }: { data: { email: string } }, { world, origin }) => {
      const user = ownerOfEmail(world, data.email);
      if (!user) return null;
      return {
        id: user.id,
        firstname: user.firstName || null,
        img_url: user.avatarPath && origin + user.avatarPath,
        mobile_number: user.phone.replace(/\d(?=\d\d)/g, '•') || null,
      };
    },
  },

  Mutation: {
    sendVerificationCodeToMobile: (_root, args: { data: CodeRequest; includeCode?: boolean }, context) => {
      const { world } = context;
      // Only VERIFY_MOBILE needs a signed-in user. For LOGIN, adder stays undefined and the
      // ownership check below is skipped.
      const adder = args.data.verification_code_type === 'VERIFY_MOBILE' ? requireUser(context) : undefined;
      const phone = phoneOfRecipient(world, args.data);
      if (adder && !isFreeFor(adder, world, phone)) refuse('Mobile number already verified.');
      // Asking again for the same number overwrites its entry, so one number has at most one
      // awaited code.
      awaitedCodesOf(world).set(phone.number, phone.dialCode);
      const text = `Your Lagunex code is ${demoAccounts.verificationCode}.`;
      return { status: 'success', text_body: args.includeCode ? text : null };
    },

    mobileLogin: (_root, { data }: { data: Recipient & { verification_code: string } }, context) => {
      const phone = phoneOfRecipient(context.world, data);
      const user = ownerOfPhone(context.world, phone) ?? refuse('No account has this number.');
      if (!redeemCode(context.world, phone, data.verification_code)) refuse(WRONG_CODE);
      return { id: user.id, access_token: context.openSession(user) };
    },

    emailLogin: (
      _root,
      args: { email: string; password: string; verification_code?: Maybe<string> },
      context,
    ) => {
      // Works in two calls: the right password without a code returns just the id, and the same
      // call with the code also returns an access token. The code is compared directly, so the map
      // of awaited numbers plays no part here.
      const user = ownerOfEmail(context.world, args.email);
      if (!user || !opensWith(user, args.password)) refuse('The email or password is incorrect.');
      if (!args.verification_code) return { id: user.id };
      if (args.verification_code !== demoAccounts.verificationCode) refuse(WRONG_CODE);
      return { id: user.id, access_token: context.openSession(user) };
    },

    signUp: (_root, { data }: { data: SignUp }, context) => {
      const user = register(data, context);
      return { status: 'USER_REGISTERED', id: user.id, access_token: context.openSession(user) };
    },

    verifyUserMobileNumber: (
      _root,
      { data }: { data: { mobile_number: string; verification_code: string } },
      context,
    ) => {
      const user = requireUser(context);
      const { world } = context;
      // The input carries no dialling code, so it comes from the entry stored when the code was
      // sent. Read it before redeemCode, which deletes that entry. If there is none, the fallback
      // '' cannot match the missing entry and the result is "failed".
      const phone = {
        number: data.mobile_number,
        dialCode: awaitedCodesOf(world).get(data.mobile_number) ?? '',
      };
      const isFree = isFreeFor(user, world, phone);
      // Ownership is tested first, so a number that belongs to someone else does not use up its
      // code.
      if (!isFree || !redeemCode(world, phone, data.verification_code)) return { status: 'failed' };
      setPhone(world, user, phone);
      return { status: 'success' };
    },
  },
};

/**
 * Every check runs before openAccount, so a refused sign-up leaves no account behind. Redeeming
 * the code comes last among them because it changes state: after an earlier refusal, such as a
 * weak password, the same code can still be used.
 */
function register(data: SignUp, context: Context): User {
  const { world, region } = context;
  const email = data.email.trim().toLowerCase();
  const password = data.password ?? '';
  const phone = data.mobile_number ? readPhone(data) : undefined;
  const emailProblem = findEmailProblem(world, email);
  if (emailProblem) refuse(emailProblem);
  // A password may be left out only when a number is given. One that is given must be strong
  // either way.
  if ((password || !phone) && !isStrong(password)) refuse(WEAK_PASSWORD);
  if (phone && ownerOfPhone(world, phone)) refuse('This number is associated with another account.');
  if (phone && !redeemCode(world, phone, data.verification_code)) refuse(WRONG_CODE);

  const user = openAccount(
    context,
    { firstName: '', lastName: '', email, password, country: region === 'au' ? 'AU' : 'US' },
    data.opt_in_notification_channels ?? [],
  );
  if (phone) setPhone(world, user, phone);
  return user;
}

function isFreeFor(user: User, world: World, phone: Phone): boolean {
  // A number without an owner falls back to the user, so both a free number and the user's own
  // count as free. The comparison is by object identity and needs the user object held in the
  // world.
  return (ownerOfPhone(world, phone) ?? user) === user;
}

function readPhone({ country_phone_code: dialCode, mobile_number: number }: Recipient): Phone {
  // Accepts digits only: "61" with "412345678" passes, while "+61" or a number with spaces is
  // refused.
  if (!dialCode?.match(/^\d{1,3}$/) || !number?.match(/^\d{7,12}$/))
    refuse('Please enter a valid mobile number.');
  return { dialCode, number };
}

function phoneOfRecipient(world: World, recipient: Recipient): Phone {
  // An email takes precedence: any number sent along with it is ignored in favour of the one saved
  // on the account.
  if (!recipient.email) return readPhone(recipient);
  const user = ownerOfEmail(world, recipient.email);
  return (user && phoneOf(world, user)) ?? refuse('This account has no mobile number.');
}

/** A code counts only for a number that was sent one, and only once. */
function redeemCode(world: World, { dialCode, number }: Phone, code: Maybe<string>): boolean {
  const awaited = awaitedCodesOf(world);
  // The order matters: delete runs only after number and code have matched, so a mistyped code
  // leaves the entry for another try. Map.delete returns true when it removes the entry, which
  // makes it the final result.
  return awaited.get(number) === dialCode && code === demoAccounts.verificationCode && awaited.delete(number);
}

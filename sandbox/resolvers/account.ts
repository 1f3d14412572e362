/*
 * Changes the signed-in user's details and deletes their account. An update first gathers the
 * problems with email, birthday and passwords, then hands the public fields to the profile's own
 * mutation, and sets the rest last. That order keeps a refused update from being saved in part.
 * Problems leave as JSON, with a list of messages under each field.
 */
import { findEmailProblem, isStrong, WEAK_PASSWORD } from '../accounts/credentials';
import { eraseUser } from '../accounts/eraseUser';
import { type Context, type Resolvers, refuse, requireUser } from '../context';
import type { User } from '../data/User';
import { resolvers as profile } from './profile';
import { isUnderAge } from './session';

type Change = Partial<
  Record<
    'first_name' | 'last_name' | 'bio' | 'image_url' | 'email' | 'dob' | 'current_password' | 'new_password',
    string | null
  >
>;

export const resolvers: Resolvers = {
  Mutation: {
    updateProfile(_root, change: Change, context) {
      const user = requireUser(context);
      const email = change.email?.trim().toLowerCase();
      const { dob, new_password } = change;

      // Null and a missing field both mean no change, but an empty string is checked. False and
      // undefined stand for no problem.
      refuseFields({
        email: email != null && findEmailProblem(context.world, email, user),
        dob: dob != null && findBirthdayProblem(dob, context.now()),
        current_password: new_password != null && findCurrentPasswordProblem(change, user),
        new_password: new_password != null && !isStrong(new_password) && WEAK_PASSWORD,
      });
      // This call saves the public fields when it succeeds, so it has to follow the other checks.
      refuseFields({ profile: savePublicFields(change, context) });

      user.email = email ?? user.email;
      user.birthday = dob ?? user.birthday;
      user.password = new_password ?? user.password;
      return user;
    },

    deleteUserAccount(_root, _args, context) {
      eraseUser(context, requireUser(context));
      return { message: 'Your account was deleted successfully.' };
    },
  },
};

function refuseFields(problems: Record<string, string | false | undefined>): void {
  // Several problems are reported together in one refusal, not one after another.
  const found = Object.entries(problems).flatMap(([field, problem]) => (problem ? [[field, [problem]]] : []));
  if (found.length > 0) refuse(JSON.stringify(Object.fromEntries(found)));
}

function findBirthdayProblem(birthday: string, now: Date) {
  // A day such as 1990-02-30 either rolls over into March or gives an invalid date, whose `toJSON`
  // is null. Neither equals the input.
  if (new Date(birthday).toJSON()?.slice(0, 10) !== birthday) return 'Please enter a valid birthday.';
  return isUnderAge({ birthday }, now) ? 'You must be at least 18 years old.' : undefined;
}

function findCurrentPasswordProblem({ current_password }: Change, { password }: User) {
  // An account made by phone or single sign-on has none to ask for.
  if (!password || current_password === password) return undefined;
  return current_password ? 'The current password is incorrect.' : 'Please enter your current password.';
}

/** By the public profile's own rules. Returns why nothing was saved, if so. */
function savePublicFields({ first_name, last_name, bio, image_url }: Change, context: Context) {
  const data = { firstname: first_name, lastname: last_name, description: bio, image_url, isModify: true };
  const result = profile.Mutation?.createProfile?.(undefined, { data }, context);
  const { status, message } = result as { status: boolean; message: string };
  return status ? undefined : message;
}

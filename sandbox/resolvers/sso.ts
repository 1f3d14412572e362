/*
 * Signs a person in through a simulated provider, opening an account if none exists. The token
 * must match the provider and the address of someone in PEOPLE; the account is then sought by
 * remembered token, next by email, and created as a last resort.
 */
import { ownerOfEmail } from '../accounts/credentials';
import { providerLinksOf } from '../accounts/providerLinks';
import { type Context, type Resolvers, refuse } from '../context';
import { addUser } from '../data/addUser';
import type { User } from '../data/User';
import { demoAccounts } from '../demoAccounts';

type Provider = 'APPLE' | 'FACEBOOK' | 'GOOGLE';

interface Person {
  name: string;
  email: string;
}

/** Whom the make-believe providers know. A token reads "google:maya@lagunex.test". */
const PEOPLE: Person[] = [
  demoAccounts.guest,
  demoAccounts.host,
  { name: 'Robin Waters', email: 'robin@lagunex.test' },
];

export const resolvers: Resolvers = {
  Mutation: {
    SsoAuth: (
      _root,
      { data: { provider, token } }: { data: { provider: Provider; token: string } },
      context,
    ) => {
      const { world, origin } = context;
      const person =
        PEOPLE.find(({ email }) => token === `${provider.toLowerCase()}:${email}`) ??
        refuse("We couldn't confirm this sign-in. Please try again.");

      // The remembered token goes first so that a user who has changed their address still reaches
      // the same account.
      const known =
        world.users.find(({ id }) => id === providerLinksOf(world).get(token)) ??
        ownerOfEmail(world, person.email);
      const user = known ?? openAccount(person, provider, context);
      // Also runs for an account found by email, which links that provider's token from its first
      // use.
      providerLinksOf(world).set(token, user.id);
      // Set once and then kept: user 7 gets "10150000007".
      if (provider === 'FACEBOOK') user.facebookId ??= String(10_150_000_000 + user.id);

      return {
        id: user.id,
        access_token: context.openSession(user),
        new_user: !known,
        firstname: user.firstName || null,
        lastname: user.lastName || null,
        date_birthday: user.birthday,
        img_url: user.avatarPath && origin + user.avatarPath,
        mobile_number: user.phone || null,
      };
    },
  },
};

function openAccount({ name, email }: Person, provider: Provider, { world, region, now }: Context): User {
  // Apple's token holds no name.
  const [firstName = '', lastName = ''] = provider === 'APPLE' ? [] : name.split(' ');
  const country = region === 'au' ? 'AU' : 'US';
  return addUser(world, { firstName, lastName, email, phone: '', password: '', country, createdAt: now() });
}

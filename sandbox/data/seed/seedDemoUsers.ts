/*
 * Creates the accounts that one can sign in with: the demo guest, the demo host and, on request,
 * the members. All take their credentials from demoAccounts and pass through settledAccount, which
 * fills in what they have in common, before addUser puts them into the world. Dates count back
 * from the world's creation, so the accounts keep their age whenever the world is made.
 */
import { type DemoMember, demoAccounts } from '../../demoAccounts';
import { avatarPath } from '../../pictures/urls';
import { addUser } from '../addUser';
import { memberIdsOf } from '../lookups';
import { DAY, shifted } from '../time';
import type { User } from '../User';
import type { World } from '../World';

/**
 * The part of a demo account that settledAccount needs; the name is split, and the rest is passed
 * on unchanged.
 */
type Account = { name: string; email: string; phone: string; password: string };

function settledAccount({ name, ...credentials }: Account) {
  // Only the first two words count: a single word leaves the last name empty, and a third word is
  // dropped.
  const [firstName = '', lastName = ''] = name.split(' ');
  return {
    ...credentials,
    firstName,
    lastName,
    country: 'US',
    postalCodeSource: 'USER_INPUT',
    heardAboutUs: 'FROM_A_FRIEND',
    acceptedChatRules: true,
    identityVerified: true,
  } as const;
}

export function seedDemoUsers(world: World): void {
  // Counting from the world's creation keeps the cards from expiring: a world made in 2030 gets
  // cards that run into 2033.
  const expiryYear = world.createdAt.getUTCFullYear() + 3;
  addUser(world, {
    ...settledAccount(demoAccounts.guest),
    createdAt: shifted(world.createdAt, -560 * DAY),
    postalCode: '90026',
    birthday: '1992-06-14',
    bio: 'Echo Park local, morning swimmer and the one who always plans the birthdays.',
    avatarPath: avatarPath(1, 'feminine'),
    interests: ['POOL', 'PICKLEBALL'],
    credit: 2500,
    cards: [
      {
        id: 'card_1_visa',
        brand: 'Visa',
        last4: '4242',
        expiryMonth: 8,
        expiryYear,
        postalCode: '90026',
        isDefault: true,
      },
      {
        id: 'card_1_mc',
        brand: 'MasterCard',
        last4: '4444',
        expiryMonth: 3,
        expiryYear,
        postalCode: '90012',
        isDefault: false,
      },
    ],
  });
  addUser(world, {
    ...settledAccount(demoAccounts.host),
    createdAt: shifted(world.createdAt, -980 * DAY),
    postalCode: '90027',
    birthday: '1981-02-03',
    bio: 'Landscape architect and father of two. We built this garden to be full of people, so come on over.',
    avatarPath: avatarPath(2, 'masculine'),
    interests: ['POOL', 'TENNIS'],
    cards: [
      {
        id: 'card_2_visa',
        brand: 'Visa',
        last4: '1881',
        expiryMonth: 11,
        expiryYear,
        postalCode: '90027',
        isDefault: true,
      },
    ],
    isHost: true,
    payoutAccountId: 'acct_2',
  });
}

/** One of those who hold something, with two cards. What they hold is the next step. */
export function addDemoMember(world: World, name: DemoMember): User {
  // What the member holds is taken out here, because settledAccount spreads everything except the
  // name into the new user.
  const { holds: _holds, ...account } = demoAccounts.members[name];
  // Read before addUser, while the length is still one short of the new user's place. With 40
  // users the number is 41, which keeps the card ids apart from those of other members.
  const number = world.users.length + 1;
  const expiry = { expiryMonth: 8, expiryYear: world.createdAt.getUTCFullYear() + 3 };
  const card = { ...expiry, postalCode: '90026' };
  const user = addUser(world, {
    ...settledAccount(account),
    createdAt: shifted(world.createdAt, -400 * DAY),
    postalCode: '90026',
    birthday: '1988-09-21',
    avatarPath: avatarPath(number),
    cards: [
      { ...card, id: `card_${number}_visa`, brand: 'Visa', last4: '4242', isDefault: true },
      { ...card, id: `card_${number}_mc`, brand: 'MasterCard', last4: '4444', isDefault: false },
    ],
  });
  // Records which user plays this member, so that the id can be found again by the member's name.
  memberIdsOf(world).set(name, user.id);
  return user;
}

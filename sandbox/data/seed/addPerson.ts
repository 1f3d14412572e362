/*
 * Makes up one user from the name families, the metro and the dice, and hands the whole record to
 * addUser. A running number, taken from how many users there are, goes into the email, phone, card
 * id, avatar and payout account. The dice are drawn in the order in which the fields are written,
 * so moving a field changes which draw it gets.
 */
import { demoAccounts } from '../../demoAccounts';
import { avatarPath } from '../../pictures/urls';
import { addUser } from '../addUser';
import type { Metro } from '../tables/metros';
import { guestBios, hostBios, nameFamilies } from '../tables/people';
import { DAY, shifted } from '../time';
import type { User } from '../User';
import type { World } from '../World';
import type { Dice } from './Dice';

/** Everybody joined before the oldest listing was made, so any guest may have been anywhere. */
const JOINED_DAYS_AGO = [730, 1900] as const;

/**
 * NFD splits an accented letter into its base and a mark, and the filter then drops the mark:
 * "José" becomes "jose" and "O'Neil" becomes "oneil".
 */
const plain = (name: string) =>
  name
    .normalize('NFD')
    .replace(/[^a-z]/gi, '')
    .toLowerCase();

export function addPerson(world: World, dice: Dice, metro: Metro, role: 'guest' | 'host'): User {
  const family = dice.pick(nameFamilies);
  const look = dice.pick(['feminine', 'masculine'] as const);
  const firstName = dice.pick(family[look].split(' '));
  const lastName = dice.pick(family.last.split(' '));
  const number = world.users.length + 1;
  // The prefix changes with each hundred and the last two digits count within it: with three
  // prefixes, number 237 takes the one at index 2 and ends in 37.
  const prefix = metro.phonePrefixes[Math.floor(number / 100) % metro.phonePrefixes.length];
  const isHost = role === 'host';
  // The birthday is put together without padding, which works because its month has one digit
  // after the fixed 0 and its day starts at 10. Stopping at 28 keeps the day valid in February
  // too.
  return addUser(world, {
    firstName,
    lastName,
    email: `${plain(firstName)}.${plain(lastName)}${number}@lagunex.test`,
    phone: `${prefix}${String(number % 100).padStart(2, '0')}`,
    password: demoAccounts[role].password,
    country: metro.country,
    createdAt: shifted(world.createdAt, -dice.between(...JOINED_DAYS_AGO) * DAY),
    postalCode: dice.pick(metro.neighbourhoods)[2],
    postalCodeSource: 'USER_INPUT',
    birthday: `${dice.between(1958, 1999)}-0${dice.between(1, 9)}-${dice.between(10, 28)}`,
    bio: dice.pick(isHost ? hostBios : guestBios),
    avatarPath: avatarPath(number, look),
    heardAboutUs: dice.pick(['FROM_A_FRIEND', 'ATTENDED_BOOKING', 'NEWS_ARTICLE']),
    acceptedChatRules: true,
    identityVerified: isHost || dice.chance(0.6),
    cards: [
      {
        id: `card_${number}`,
        brand: dice.pick(['Visa', 'MasterCard'] as const),
        last4: String(dice.between(1000, 9999)),
        expiryMonth: dice.between(1, 12),
        expiryYear: world.createdAt.getUTCFullYear() + dice.between(1, 4),
        postalCode: null,
        isDefault: true,
      },
    ],
    isHost,
    isProHost: isHost && dice.chance(0.2),
    payoutAccountId: isHost ? `acct_${number}` : null,
  });
}

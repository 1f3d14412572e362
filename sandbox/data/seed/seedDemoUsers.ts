import { type DemoRole, demoAccounts } from '../../demoAccounts';
import { avatarPath } from '../../pictures/urls';
import { addUser } from '../addUser';
import { DAY, shifted } from '../time';
import type { World } from '../World';

function settledAccount(role: DemoRole) {
  const { name, ...credentials } = demoAccounts[role];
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
  const expiryYear = world.createdAt.getUTCFullYear() + 3;
  addUser(world, {
    ...settledAccount('guest'),
    createdAt: shifted(world.createdAt, -560 * DAY),
    postalCode: '90026',
    birthday: '1992-06-14',
    about: 'Echo Park local, morning swimmer and the one who always plans the birthdays.',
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
    ...settledAccount('host'),
    createdAt: shifted(world.createdAt, -980 * DAY),
    postalCode: '90027',
    birthday: '1981-02-03',
    about:
      'Landscape architect and father of two. We built this garden to be full of people, so come on over.',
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

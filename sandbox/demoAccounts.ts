const PASSWORD = 'sunny-afternoon';

const member = (name: string, key: string, phoneEnding: number, holds: string) => ({
  name,
  email: `${key}@lagunex.test`,
  phone: `21355501${phoneEnding}`,
  password: PASSWORD,
  holds,
});

/** Who a visitor can be. These people exist only in the sandbox's memory. */
export const demoAccounts = {
  guest: { name: 'Maya Alvarez', email: 'maya@lagunex.test', phone: '2135550101', password: PASSWORD },
  host: { name: 'Daniel Okafor', email: 'daniel@lagunex.test', phone: '2135550102', password: PASSWORD },
  /** Guests who hold what the one above does not. */
  members: {
    premium: member('Priya Raman', 'premium', 11, 'Premium'),
    canceled: member('Marcus Bell', 'canceled', 12, 'Premium, canceled but paid for'),
    paused: member('Sofia Lindqvist', 'paused', 13, 'Premium, paused until May'),
    unpaid: member('Theo Marchetti', 'unpaid', 14, 'Premium, payment failed'),
    lapsed: member('Hannah Whitaker', 'lapsed', 15, 'Premium, ended'),
    nivlo: member('Kenji Nakamura', 'nivlo', 16, 'Nivlo pass'),
    summer: member('Camila Duarte', 'summer', 17, 'Zerazi Ziro'),
    passholder: member('Nora Castellanos', 'passholder', 18, 'Passes of hosts, one in each state'),
  },
  /** A number that no account has yet. */
  newcomerPhone: '2135550199',
  /** Accepted for every SMS and e-mail check. */
  verificationCode: '123456',
} as const;

export type DemoRole = 'guest' | 'host';
export type DemoMember = keyof typeof demoAccounts.members;
export type DemoPerson = DemoMember | DemoRole;

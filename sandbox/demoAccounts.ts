/** Who a visitor can be. These people exist only in the sandbox's memory. */
export const demoAccounts = {
  guest: {
    name: 'Maya Alvarez',
    email: 'maya@lagunex.test',
    phone: '2135550101',
    password: 'sunny-afternoon',
  },
  host: {
    name: 'Daniel Okafor',
    email: 'daniel@lagunex.test',
    phone: '2135550102',
    password: 'sunny-afternoon',
  },
  /** A number that no account has yet. */
  newcomerPhone: '2135550199',
  /** Accepted for every SMS and e-mail check. */
  verificationCode: '123456',
} as const;

export type DemoRole = 'guest' | 'host';

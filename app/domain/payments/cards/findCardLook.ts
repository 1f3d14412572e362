import type { IconName } from '@/components';

type CardLook = { icon: IconName; mask: string };

const MASK = '[0000] [0000] [0000] [0000]';
/** Grouped as on the card. It has one place more than the card's 15 digits, so that another card can be pasted over. */
const AMEX_MASK = '[0000] [000000] [000000]';

const LOOKS: [firstDigits: RegExp, look: CardLook][] = [
  [/^4/, { icon: 'Visa', mask: MASK }],
  [/^(5[1-5]|2[2-7])/, { icon: 'MasterCard', mask: MASK }],
  [/^3[47]/, { icon: 'AmericanExpress', mask: AMEX_MASK }],
  [/^(6011|64|65)/, { icon: 'DiscoverCard', mask: MASK }],
  [/^35/, { icon: 'Jcb', mask: MASK }],
];

/** How a card number is drawn while it is typed. */
export const findCardLook = (cardNumber: string): CardLook =>
  LOOKS.find(([firstDigits]) => firstDigits.test(cardNumber))?.[1] ?? { icon: 'UnknownCard', mask: MASK };

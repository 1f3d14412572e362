import type { SavedCard } from '../data/User';

export const cardProblems = {
  card_declined: 'Your card was declined.',
  expired_card: 'Your card has expired.',
  incorrect_cvc: "Your card's security code is incorrect.",
  insufficient_funds: 'Your card has insufficient funds.',
  processing_error: 'An error occurred while processing your card. Try again in a little bit.',
} as const;
export type CardProblem = keyof typeof cardProblems;

interface TestCard {
  brand: SavedCard['brand'];
  /** Its token is made, and the bank refuses the card as it is saved. */
  problem?: CardProblem;
}

/** The payment processor's published test numbers. Its test mode takes no other. */
export const testCards: Record<string, TestCard> = {
  '4242424242424242': { brand: 'Visa' },
  '4000056655665556': { brand: 'Visa' },
  '4000000360000006': { brand: 'Visa' },
  '4000001240000000': { brand: 'Visa' },
  '5555555555554444': { brand: 'MasterCard' },
  '2223003122003222': { brand: 'MasterCard' },
  '5200828282828210': { brand: 'MasterCard' },
  '5105105105105100': { brand: 'MasterCard' },
  '378282246310005': { brand: 'American Express' },
  '371449635398431': { brand: 'American Express' },
  '6011111111111117': { brand: 'Discover' },
  '6011000990139424': { brand: 'Discover' },
  '3566002020360505': { brand: 'JCB' },
  '3056930009020004': { brand: 'Diners Club' },
  '36227206271667': { brand: 'Diners Club' },
  '6200000000000005': { brand: 'UnionPay' },
  // Can be saved, and is declined at every charge: `findCardProblem` knows it.
  '4000000000000341': { brand: 'Visa' },
  // Can be saved, and wants its owner to confirm the payment for a pass: `wantsConfirmation` knows it.
  '4000002760003184': { brand: 'Visa' },
  '4000000000000002': { brand: 'Visa', problem: 'card_declined' },
  '4000000000009995': { brand: 'Visa', problem: 'insufficient_funds' },
  '4000000000000069': { brand: 'Visa', problem: 'expired_card' },
  '4000000000000127': { brand: 'Visa', problem: 'incorrect_cvc' },
  '4000000000000119': { brand: 'Visa', problem: 'processing_error' },
};

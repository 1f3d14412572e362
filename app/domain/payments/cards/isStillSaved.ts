import { areCardsMissing } from './getUserPaymentMethods';

type Card = { id: string | number };

/** Whether a chosen card is among the saved ones. While these are not known, nobody takes it for deleted. */
export const isStillSaved = (chosen: Card, cards: readonly Card[]) =>
  cards.some(({ id }) => String(id) === String(chosen.id)) || (cards.length === 0 && areCardsMissing());

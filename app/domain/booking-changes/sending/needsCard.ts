/** A deposit is held on a card. Beside it, a wallet can only pay what a change costs at once. */
export const needsCard = (newDeposit: number, newCharges = 0) => newDeposit > 0 && newCharges <= 0;

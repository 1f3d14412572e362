/** Enough for an hour at most places, so that the older texts speak of "a free Lagunex". */
export const isFreeVisit = (amount: number) => amount >= 50;

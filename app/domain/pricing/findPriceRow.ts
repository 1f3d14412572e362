/** What a party of that size pays. Of one that is larger than any, the last. */
export const findPriceRow = <Row extends { max_guests: number }>(
  rows: readonly Row[] | null | undefined,
  guests: number,
) => rows?.find(({ max_guests }) => guests <= max_guests) ?? rows?.at(-1);

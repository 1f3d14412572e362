interface PartySize {
  minGuests: number;
  maxGuests: number;
  title: string;
}

const TOPS: [top: number, title: string][] = [
  [5, 'Small groups'],
  [10, 'Large groups'],
  [15, 'Small gatherings'],
  [20, 'Large gatherings'],
  [30, 'Small events'],
  [40, 'Large events'],
  [50, 'Huge events'],
];
const DAILY_TOPS = [15, 30, 50];

/** The parties that hosts set a price for. The first has the id 1, the next 2 … */
export const partySizes: PartySize[] = TOPS.map(([maxGuests, title], index) => ({
  minGuests: (TOPS[index - 1]?.[0] ?? 0) + 1,
  maxGuests,
  title,
}));

export const dailyPartySizes = DAILY_TOPS.map((maxGuests, index) => ({
  minGuests: (DAILY_TOPS[index - 1] ?? 0) + 1,
  maxGuests,
}));

/** The most that any listing takes. */
export const MOST_GUESTS = 50;

/** What parties of that size are called. */
export const groupOf = ({ minGuests }: { minGuests: number }) =>
  partySizes.findLast((size) => size.minGuests <= minGuests)?.title;

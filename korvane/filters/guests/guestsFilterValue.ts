export const MIN_GUESTS = 1;
export const MAX_GUESTS = 999;
export const GUEST_TYPES = ['adults', 'children', 'infants', 'pets'] as const;

type GuestType = (typeof GUEST_TYPES)[number];
type GuestCounts = Record<GuestType, number>;

/** The counts and the total meet only when the mode changes: the side that is not shown may be stale. */
export type GuestsFilterValue = GuestCounts & {
  /** "less" asks for the four counts, "more" for the total. */
  mode: 'less' | 'more';
  totalGuests: number;
  mustAllowPets: boolean;
  mustAllowChildren: boolean;
};

export const DEFAULT_GUESTS_FILTER_VALUE: GuestsFilterValue = {
  mode: 'less',
  adults: 1,
  children: 0,
  infants: 0,
  pets: 0,
  totalGuests: 1,
  mustAllowPets: false,
  mustAllowChildren: false,
};

export function sumGuestTypes({ adults, children, infants, pets }: GuestCounts): number {
  return adults + children + infants + pets;
}

export function minForGuestType(type: GuestType): number {
  return type === 'adults' ? MIN_GUESTS : 0;
}

export function maxForGuestType(counts: GuestCounts, type: GuestType): number {
  return MAX_GUESTS - (sumGuestTypes(counts) - counts[type]);
}

export function syncLessToMore(value: GuestsFilterValue): GuestsFilterValue {
  return { ...value, mode: 'more', totalGuests: sumGuestTypes(value) };
}

/** Newcomers count as adults; when the party has shrunk, pets leave first and adults last. */
export function syncMoreToLess(value: GuestsFilterValue): GuestsFilterValue {
  const next: GuestsFilterValue = { ...value, mode: 'less' };
  next.adults += Math.max(0, value.totalGuests - sumGuestTypes(value));

  for (const type of [...GUEST_TYPES].reverse()) {
    const surplus = sumGuestTypes(next) - value.totalGuests;
    next[type] = Math.max(minForGuestType(type), next[type] - surplus);
  }
  return next;
}

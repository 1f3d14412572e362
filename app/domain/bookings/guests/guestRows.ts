export type GuestKind = 'adults' | 'children' | 'infants' | 'pets';
/** A party, counted by kind. */
export type GuestCounts = Record<GuestKind, number>;

type GuestRow = {
  kind: GuestKind;
  title: string;
  subtitle?: string;
  /** The smallest number that a booking can have. */
  least: number;
  /** How many of them a booking has. */
  booked: 'adult_guests' | 'children_guests' | 'infant_guests' | 'pet_guests';
};

export const GUEST_ROWS: readonly GuestRow[] = [
  { kind: 'adults', title: 'Adults', least: 1, booked: 'adult_guests' },
  { kind: 'children', title: 'Children (2-12)', least: 0, booked: 'children_guests' },
  {
    kind: 'infants',
    title: 'Infants (under 2)',
    subtitle: 'Younger than 2',
    least: 0,
    booked: 'infant_guests',
  },
  { kind: 'pets', title: 'Pets', least: 0, booked: 'pet_guests' },
];

import type { Pricing, SpaceDetails } from '../../Listing';
import type { AmenityKey } from '../amenities';
import type { ReasonKey } from '../bookingReasons';
import type { Trait } from '../metros';

/** One sort of place within a kind. Its names and pitches must hold for its details and amenities. */
export interface Theme {
  names: string[];
  pitches: string[];
  details?: SpaceDetails;
  /** What the pitch promises: always there, and free. */
  has?: AmenityKey[];
  needs?: Trait;
  warm?: true;
  /** The subject of its pictures, where the listing type is too broad. */
  picture?: string;
  /** Against the usual price of the kind. */
  priceLevel?: number;
  maxGuests?: number;
}

/** The words and ranges from which the listings of one type are made. */
export interface SpaceKind {
  themes: Theme[];
  /** Dollars an hour, from and to. */
  hourly: [number, number];
  /** Named twice, a scheme is twice as likely. */
  schemes: Pricing['scheme'][];
  maxGuests: number[];
  extras: AmenityKey[];
  /** The last line of a description. */
  invitations: string[];
  rules: string[];
  /** How reviews begin, by why the guest came. */
  reviews: [ReasonKey, string][];
}

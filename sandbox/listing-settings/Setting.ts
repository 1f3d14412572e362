import type { Listing } from '../data/Listing';
import type { World } from '../data/World';

/** What the host is shown, and what may come back from it. */
export interface Control {
  displayType: string;
  dataType: 'Boolean' | 'Float' | 'Int' | 'String' | 'StringArray';
  /** Without a listing, what a new one is offered. */
  options?(listing?: Listing): object[];
  rules?: object;
  /** The end of the sentence that turns the answer down: “Parking spaces” … */
  findFault(value: string, listing: Listing): string | undefined;
}

/** Where the answer lives in the listing that guests see. */
export interface Binding {
  /** Null where nothing is stored. */
  read(listing: Listing, world: World): string | null;
  write(listing: Listing, value: string, world: World): void;
}

/** In its words, {space} stands for what the listing is: a pool, a court. */
export interface Setting extends Control, Binding {
  fieldName: string;
  label: string;
  sublabel?: string;
  /** What a host who has said nothing is taken to mean. */
  defaultValue?: string;
}

export type Category =
  | 'Features'
  | 'Parking'
  | 'Privacy'
  | 'Restroom'
  | 'SpaceDetails'
  | 'V2Allowed'
  | 'V2Availability'
  | 'V2BookingPreferences'
  | 'V2CancellationPolicy'
  | 'V2Features'
  | 'V2GuestParking'
  | 'V2GuestRules'
  | 'V2ListingCourtType'
  | 'V2ListingPoolType'
  | 'V2Privacy'
  | 'V2Restroom'
  | 'V2SpaceDetails';

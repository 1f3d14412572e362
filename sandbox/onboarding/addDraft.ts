/*
 * Adds a new, nearly blank listing to the world and makes the given user a host. Texts,
 * coordinates and capacity start empty or at zero, beside working defaults for opening hours,
 * rules and a single price tier. Both the world and the user are changed in place, and the
 * returned object is the very one that was stored, so later edits to it are edits to the world.
 */
import { type Listing, ListingStatus, type ListingType } from '../data/Listing';
import { cancellationPolicies } from '../data/tables/policies';
import type { User } from '../data/User';
import { nextId, type World } from '../data/World';
import { timeZoneOf } from '../places/timeZoneOf';

/** A listing of which its host has told nothing but the kind. */
export function addDraft(world: World, host: User, type: ListingType, now: Date): Listing {
  const { country } = host;
  // The blank city, blank title and zero guests are values that findMissing turns away, so these
  // defaults never pass for answers of the host.
  const listing: Listing = {
    id: nextId(world, 'listing'),
    hostId: host.id,
    type,
    status: ListingStatus.Waitlisted,
    title: '',
    description: '',
    address: {
      street: '',
      neighbourhood: '',
      city: '',
      state: '',
      postalCode: '',
      country,
      latitude: 0,
      longitude: 0,
    },
    timeZone: timeZoneOf({ country }),
    photos: [],
    tourPath: null,
    details: {},
    stepFree: false,
    maxGuests: 0,
    instantUpTo: 30,
    pricing: { scheme: 'TIERED', tiers: [{ minGuests: 1, maxGuests: 5, hourly: 0 }] },
    dayDiscounts: {},
    promotions: {},
    deposit: null,
    featuredPromo: null,
    amenities: [],
    rules: {
      allows: { alcohol: true, loud_music: false, parties: true, smoking: false, third_party_vendors: true },
      children: true,
      infants: true,
      pets: 'NotAllowed',
      additional: null,
      securityCameras: false,
    },
    cancellationPolicy: cancellationPolicies.standard,
    availability: {
      days: [1, 2, 3, 4, 5, 6, 7],
      opens: 9,
      closes: 20,
      minHours: 1,
      bufferMinutes: 30,
      noticeHours: 0,
      windowDays: 180,
      pause: null,
      season: null,
      blocks: [],
    },
    arrival: {
      instructions: '',
      photos: [],
      greeting: 'MayGreet',
      parkingOptions: [],
      parkingNote: '',
    },
    responseMinutes: 60,
    stealth: false,
    closedForWinter: false,
    onboardingPercent: 0,
    createdAt: now,
  };
  world.listings.push(listing);
  // Only null or undefined is filled, so a host who already has a listing selected stays on it
  // when another draft is added.
  host.selectedListingId ??= listing.id;
  host.isHost = true;
  return listing;
}

import type { Cents, Country } from './countries';

export type ListingType =
  | 'artStudio'
  | 'basketballCourt'
  | 'dockedBoat'
  | 'home'
  | 'homeGym'
  | 'kitchen'
  | 'largeBackyard'
  | 'leisurespace'
  | 'musicStudio'
  | 'nivlo'
  | 'other'
  | 'pcBackyard'
  | 'pending'
  | 'pickleball'
  | 'pool'
  | 'privateLake'
  | 'roofDeck'
  | 'tennisCourt';

export const ListingStatus = {
  Live: 1,
  Waitlisted: 2,
  Deactivated: 3,
  AwaitingApproval: 4,
  CommercialLive: 5,
  CommercialWaitlisted: 6,
  Rejected: 7,
  Paused: 8,
} as const;
export type ListingStatus = (typeof ListingStatus)[keyof typeof ListingStatus];

/** 1 is Monday, 7 Sunday. */
export type Weekday = 1 | 2 | 3 | 4 | 5 | 6 | 7;

export interface Address {
  street: string;
  neighbourhood: string;
  city: string;
  state: string;
  postalCode: string;
  country: Country;
  latitude: number;
  longitude: number;
}

export interface Photo {
  id: number;
  /** Relative to the sandbox's origin. */
  path: string;
  cover: boolean;
  index: number;
  /** Set for a video. */
  playbackPath?: string;
}

/** A video tour that is being prepared, and which guests can't see yet. */
interface NewVideo {
  id: number;
  playbackPath: string;
  readyAt: Date;
}

export interface PriceTier {
  minGuests: number;
  maxGuests: number;
  hourly: Cents;
}

interface DailyPriceTier {
  minGuests: number;
  maxGuests: number;
  daily: Cents;
}

export type Pricing =
  | { scheme: 'PER_GUEST'; hourly: Cents; includedGuests: number; extraGuestHourly: Cents }
  | { scheme: 'TIERED'; tiers: [PriceTier, ...PriceTier[]] }
  | { scheme: 'DAILY'; daily: Cents }
  | { scheme: 'DAILY_TIERED'; tiers: [DailyPriceTier, ...DailyPriceTier[]] };

export type PromotionKind = 'longBooking' | 'offPeak' | 'sameDay';
export type DiscountKind = PromotionKind | 'host' | 'opening' | 'promo' | 'upsell' | 'weekday';

export interface Amenity {
  id: number;
  name: string;
  /** A search filter icon key, such as "HOT_TUB". */
  icon: string;
  category: string;
}

/** An amenity as one listing offers it. */
export interface ListingAmenity {
  id: number;
  listingId: number;
  amenity: Readonly<Amenity>;
  /** The host's own name for it. */
  title?: string;
  description: string;
  /** How many there are, where the host has counted them. */
  count?: number;
  /** 0 when it comes with the booking. */
  price: Cents;
  priceType: 'Flat' | 'PerGuest' | 'PerHour';
  enabled: boolean;
  /** The host does or prepares it, and so manages it apart. */
  isService?: boolean;
  /** Hours before a visit, until which guests can add it. */
  noticeHours?: number;
  /** The host has added it, and support has yet to look at it. */
  awaitsApproval?: boolean;
}

export interface CancellationPolicy {
  id: number;
  title: string;
  description: string;
  /** Cancelling is free until this long before the start. */
  hours: number;
  /** Only who has it can keep it. */
  isRetired?: boolean;
}

export type RuleSlug = 'alcohol' | 'loud_music' | 'parties' | 'smoking' | 'third_party_vendors';

export interface HouseRules {
  allows: Record<RuleSlug, boolean>;
  children: boolean;
  infants: boolean;
  pets: 'InSpace' | 'NotAllowed' | 'NotInSpace';
  additional: string | null;
  securityCameras: boolean;
}

export interface DayBlock {
  id: number;
  /** yyyy-MM-dd */
  day: string;
  /** Decimal hours on the listing's clock. */
  from: number;
  to: number;
}

/** As a block: nobody can book the day. */
export const ALL_DAY = { from: 0, to: 24 };

export type BookingMode = 'INSTANT_BOOK' | 'REQUEST_BOOK';

export interface Availability {
  days: Weekday[];
  /** Decimal hours on the listing's clock: 13.5 is 1:30 pm. */
  opens: number;
  closes: number;
  minHours: number;
  bufferMinutes: number;
  noticeHours: number;
  windowDays: number;
  /**
   * yyyy-MM-dd: the first day off season, and the day on which the listing opens again. A new one opens for the
   * first time, at the instant that its host has chosen.
   */
  pause: { from: string; to: string; opensAt?: Date } | null;
  /** Open in this part of each year only: MM-dd, both days included. It may run over the new year. */
  season: { from: string; to: string } | null;
  /** yyyy-MM-dd: from when the host has said that the listing is open this season. */
  startsOn?: string;
  /** Hours that the host keeps for themselves. From 0 to 24 is the whole day. */
  blocks: DayBlock[];
  /** By yyyy-MM-dd: whether guests book that day at once or ask first, where it is not as on other days. */
  dayModes?: Readonly<Record<string, BookingMode>>;
}

export interface AccessPhoto {
  id: number;
  path: string;
}

export interface Arrival {
  /** Like the street, for the host and confirmed guests only. */
  instructions: string;
  /** Of the way in, for the same people. */
  photos: readonly AccessPhoto[];
  greeting: 'MayGreet' | 'WillGreet' | 'WillNotGreet';
  entryMethod?: 'FrontDoor' | 'SideGate';
  /** When guests with a booking are told all this, and the street. Without it, as soon as they have booked. */
  toldWhen?: 'FortyEightHoursBefore' | 'Immediately' | 'TwentyFourHoursBefore';
  /** As the restroom, undefined until the host has said. */
  parkingSpaces?: number;
  /** Where else to park nearby. */
  parkingOptions: readonly string[];
  parkingNote: string;
  restroom?: 'NoRestroom' | 'PortableRestroom' | 'PrivateRestroom' | 'ResidenceRestroom';
}

/** Facts that only some kinds of space have. Lengths are in feet. */
export interface SpaceDetails {
  setting?: 'Indoor' | 'Mixed' | 'Outdoor';
  /** The host's own word for a space of the type "other". */
  customType?: string;
  poolType?: string;
  waterSystem?: 'Chlorine' | 'Saltwater';
  poolSize?: Readonly<{ length: number; width: number; shallowEnd: number; deepEnd: number }>;
  courtCount?: number;
  courtSize?: 'Full court' | 'Half court' | 'Non-regulation' | 'Regulation';
  courtSurface?: 'Asphalt' | 'Cement' | 'Clay' | 'Grass' | 'Hardcourt' | 'Hardwood';
  netType?: 'Fixed net' | 'Temporary net';
  homeType?: string;
  restrooms?: number;
  squareFeet?: number;
}

export interface PromoCode {
  id: number;
  code: string;
  percentOff: number;
  /** What guests read beside it while it is featured. */
  text?: string;
  redeemBy: Date;
  maxRedemptions: number;
  timesRedeemed: number;
  /** How many bookings of one guest it is good for; one without it. */
  usesPerGuest?: number;
  /** Nobody else can use it. */
  guestId?: number;
}

export interface Listing {
  id: number;
  hostId: number;
  type: ListingType;
  status: ListingStatus;
  /** What it was when its host took it off. */
  unlistedFrom?: ListingStatus;
  title: string;
  description: string;
  address: Address;
  timeZone: string;
  photos: Photo[];
  newVideo?: NewVideo;
  /** The page that shows the place all around. */
  tourPath: string | null;
  details: SpaceDetails;
  /** Undefined until the host has said. */
  privacy?: 'Secluded' | 'Private' | 'Partly visible';
  /** The host's own words for it. */
  privacyNote?: string;
  stepFree: boolean;
  /** The host's own words on getting around. */
  accessibilityNote?: string;
  /** What the host says it is great for; until then, it is what its reviewers came for. */
  greatFor?: readonly string[];
  /** 0 until a new listing's host has answered. */
  maxGuests: number;
  /** The largest party that books without asking; 0 when every booking is a request. */
  instantUpTo: number;
  /** What `instantUpTo` was, and will be again, while every booking is a request. */
  instantGroupSize?: number;
  /** What else it takes to book without asking. */
  instantTerms?: { noticeHours: number; verifiedOnly: boolean };
  pricing: Pricing;
  /** Percent off, by day of the week. */
  dayDiscounts: Partial<Record<Weekday, number>>;
  /** By yyyy-MM-dd, in percent: below 0 a discount, above it a surge, as `pricedOn` takes them. */
  dayPrices?: Readonly<Record<string, number>>;
  /** Percent off for bookings that fill quiet hours. */
  promotions: Partial<Record<PromotionKind, number>>;
  /** Its first bookings come at the discount of a grand opening. */
  hasOpeningOffer?: boolean;
  deposit: { amount: Cents; fromGuests: number } | null;
  /** The code that is shown to guests, and applies itself. `codesOf` knows the others. */
  featuredPromo: PromoCode | null;
  amenities: ListingAmenity[];
  rules: HouseRules;
  cancellationPolicy: Readonly<CancellationPolicy>;
  availability: Availability;
  arrival: Arrival;
  /** How long the host usually takes to answer. */
  responseMinutes: number;
  /** Out of search, open to those who have the link. */
  stealth: boolean;
  /** Guests are asked to check with the host whether the season has begun. */
  closedForWinter: boolean;
  onboardingPercent: number;
  createdAt: Date;
}

/** The largest party that the host lets book without asking, also while they have turned that off. */
export const instantGroupSizeOf = ({ instantUpTo, instantGroupSize = 0 }: Listing): number =>
  instantUpTo || instantGroupSize;

export function isLive({ status }: Listing): boolean {
  return status === ListingStatus.Live || status === ListingStatus.CommercialLive;
}

/** Its page opens for everybody who has the link. */
export const isPublished = (listing: Listing): boolean =>
  isLive(listing) || listing.status === ListingStatus.Paused;

/** Who is off season takes bookings for the time after it. */
export const takesBookings = (listing: Listing): boolean =>
  isLive(listing) || (listing.status === ListingStatus.Paused && listing.availability.pause !== null);

/** Its host is still listing it. */
export const isDraft = ({ status }: Listing): boolean =>
  status === ListingStatus.Waitlisted || status === ListingStatus.CommercialWaitlisted;

/** Guests can have it, free or paid. */
export function isOffered({ enabled, awaitsApproval }: ListingAmenity): boolean {
  return enabled && !awaitsApproval;
}

export const titleOf = ({ title, amenity }: ListingAmenity) => title || amenity.name;

/** What guests pay for is a service, whatever it is. */
export const isHostService = ({ isService, price }: ListingAmenity) => isService || price > 0;

/** It may take the host some time to prepare. What doesn't, guests can add while they are there. */
export const isInTime = ({ noticeHours = 0 }: ListingAmenity, start: Date, now: Date) =>
  noticeHours === 0 || start.getTime() - now.getTime() >= noticeHours * 3_600_000;

/** Whoever was never asked has promised none. */
export const hasRestroom = ({ arrival: { restroom } }: Listing) => !!restroom && restroom !== 'NoRestroom';

export const stillsOf = ({ photos }: Listing): Photo[] => photos.filter(({ playbackPath }) => !playbackPath);

/** The picture that stands for a listing. */
export const coverOf = ({ photos }: Pick<Listing, 'photos'>): Photo | undefined =>
  photos.find(({ cover }) => cover) ?? photos[0];

export const videoOf = ({ photos }: Listing): Photo | undefined =>
  photos.find(({ playbackPath }) => playbackPath);

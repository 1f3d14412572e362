import { config } from '@/core/config';
import { Region } from './Region';
import { type Season, seasonAround } from './seasonAround';

export const FEET_TO_METERS = 0.3048;
export const MILES_TO_KILOMETERS = 1.609344;

export type RegionValues = {
  language: string;
  currency: string;
  distance: 'mile' | 'kilometer';
  measure: 'foot' | 'meter';
  /** Written after a size that a host types in. */
  measureSmall: string;
  /** The calling code, without "+". */
  countryCode: string;
  /** The source of a pattern for the digits that follow the calling code. */
  phoneValidator: string;
  /** An input mask: each 0 in brackets is the place of a digit. */
  phoneFormatter: string;
  /** Ends with "/". */
  webUrl: string;
  /** A day in digits, with its year and without, as the patterns of `format`. */
  numericDate: string;
  numericDay: string;
  temperature: 'F' | 'C';
  weatherType: 'imperial' | 'metric';
  minAge: number;
  /** The cold season that is under way when the app starts, or else the next. */
  winterSeason: Season;
};

const NORTH_AMERICAN_PHONES = {
  countryCode: '1',
  phoneValidator: '^[2-9]\\d{9}$',
  phoneFormatter: '([000]) [000]-[0000]',
};

const METRIC = { distance: 'kilometer', temperature: 'C', weatherType: 'metric' } as const;
const FEET = { measure: 'foot', measureSmall: 'ft' } as const;
const DAY_FIRST = { numericDate: 'dd/MM/yyyy', numericDay: 'dd/MM' };

export const VALUES_BY_REGION: Record<Region, RegionValues> = {
  US: {
    ...NORTH_AMERICAN_PHONES,
    ...FEET,
    language: 'en-US',
    currency: 'USD',
    numericDate: 'MM/dd/yyyy',
    numericDay: 'MM/dd',
    distance: 'mile',
    temperature: 'F',
    weatherType: 'imperial',
    webUrl: config.WEB_URL_US,
    minAge: 18,
    winterSeason: seasonAround({ firstMonth: 11, months: 5 }),
  },
  CA: {
    ...NORTH_AMERICAN_PHONES,
    ...METRIC,
    ...FEET,
    language: 'en-CA',
    currency: 'CAD',
    numericDate: 'yyyy-MM-dd',
    numericDay: 'MM-dd',
    webUrl: config.WEB_URL_US,
    minAge: 18,
    winterSeason: seasonAround({ firstMonth: 10, months: 7 }),
  },
  AU: {
    ...METRIC,
    ...DAY_FIRST,
    language: 'en-AU',
    currency: 'AUD',
    measure: 'meter',
    measureSmall: 'm',
    countryCode: '61',
    phoneValidator: '^[2-478]\\d{8}$',
    phoneFormatter: '[000] [000] [000]',
    webUrl: config.WEB_URL_AU,
    minAge: 18,
    winterSeason: seasonAround({ firstMonth: 5, months: 5 }),
  },
  NZ: {
    ...METRIC,
    ...FEET,
    ...DAY_FIRST,
    language: 'en-NZ',
    currency: 'NZD',
    countryCode: '64',
    phoneValidator: '^(2\\d{7,9}|[34679]\\d{7})$',
    phoneFormatter: '[00] [000] [00000]',
    webUrl: config.WEB_URL_US,
    minAge: 18,
    winterSeason: seasonAround({ firstMonth: 5, months: 6 }),
  },
};

export const CountryName = {
  UnitedStates: 'United States',
  Canada: 'Canada',
  Australia: 'Australia',
  NewZealand: 'New Zealand',
} as const;
export type CountryName = (typeof CountryName)[keyof typeof CountryName];

/** By calling code; `region` holds the rules of its numbers. */
export const PhoneCodes: Readonly<Record<string, { countryName: string; region: Region }>> = {
  1: { countryName: `${CountryName.UnitedStates} / ${CountryName.Canada}`, region: Region.US },
  61: { countryName: CountryName.Australia, region: Region.AU },
  64: { countryName: CountryName.NewZealand, region: Region.NZ },
};

const POPULAR_IN_US = [
  'Los Angeles, CA',
  'Santa Monica, CA',
  'Beverly Hills, CA',
  'Pasadena, CA',
  'Long Beach, CA',
];

/** Where the region's marketplace has spaces. New Zealand searches the American one. */
export const popularDestinations: Record<Region, readonly string[]> = {
  US: POPULAR_IN_US,
  CA: ['Toronto, ON', 'North York, ON', 'Etobicoke, ON', 'Scarborough, ON'],
  AU: ['Sydney, NSW', 'Bondi, NSW', 'Manly, NSW', 'Mosman, NSW'],
  NZ: POPULAR_IN_US,
};

type RegionPlace = Readonly<{ address: string; latitude: number; longitude: number }>;

const LOS_ANGELES = { address: 'Los Angeles, CA', latitude: 34.0522342, longitude: -118.2436849 };
const SYDNEY = { address: 'Sydney NSW, Australia', latitude: -33.870453, longitude: 151.208755 };

/** Where things begin for whoever hasn't said where they are. */
export const regionPlaces: Record<Region, RegionPlace> = {
  US: LOS_ANGELES,
  CA: LOS_ANGELES,
  AU: SYDNEY,
  NZ: SYDNEY,
};

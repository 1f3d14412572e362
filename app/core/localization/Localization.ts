/*
 * Gives each region one object that formats money, dates, lists, lengths and phone numbers from
 * that region's row in the tables. `Localization` picks the region, from its argument or else from
 * the store, and makes the service on first use. A service is bound to its region for good, but
 * asks the store for the device's region whenever it formats a price, to decide whether the
 * currency's code goes in front. Formatters come from a shared cache keyed by language and
 * options.
 */
import { device } from '@/platform/device';
import { formatList, type ListOptions } from './formatList';
import { type DateOptions, dateFormatter, numberFormatter } from './formatters';
import { localeStore } from './localeStore';
import { isRegion, Region } from './Region';
import {
  FEET_TO_METERS,
  MILES_TO_KILOMETERS,
  PhoneCodes,
  popularDestinations,
  VALUES_BY_REGION,
} from './regionTables';

export type CurrencyOptions = {
  /**
   * Without the symbol the currency still sets the number of decimals: 25.5 dollars are "25.50".
   */
  includeSymbol?: boolean;
  currency?: string;
  /**
   * Keeps "$25.00", which is otherwise cut to "$25". Other cents show either way.
   */
  showZeroCents?: boolean;
  /** 1,200 becomes 1.2K. */
  abbreviate?: boolean;
  /** Puts the currency's code in front. On by default where the region is not the device's. */
  appendCurrency?: boolean;
};

type UnitDisplay = 'long' | 'short';

/** Input fields, and some of the server's prices, hold numbers as text. */
type Figure = number | string;

export type LocalizationService = ReturnType<typeof createService>;

/**
 * Services can be kept because none of them stores the device's region; a price prefix fixed at
 * creation would be wrong after a change of region.
 */
const services: Partial<Record<Region, LocalizationService>> = {};

/**
 * The store has no region until `initialize` has run, and US serves until then.
 */
const deviceRegion = () => localeStore.getState().region ?? Region.US;

/** The formats of a region. Anything but an upper-case region code means the device's region of the moment. */
export function Localization(region?: string | null): LocalizationService {
  // The choice is made once per call. A service obtained without a code stays with its region when
  // the device's region changes, so ask again rather than keep it.
  const chosen = isRegion(region) ? region : deviceRegion();
  services[chosen] ??= createService(chosen);
  return services[chosen];
}

function createService(region: Region) {
  const values = VALUES_BY_REGION[region];
  const { language } = values;

  // Without a `unitDisplay` the result is the bare number, still with at most two decimals.
  const formatLength = (length: number, unit: string, unitDisplay?: UnitDisplay) =>
    numberFormatter(language, {
      ...(unitDisplay && { style: 'unit', unit, unitDisplay }),
      maximumFractionDigits: 2,
    }).format(length);

  return {
    getRegion: () => region,
    getValuesFromRegion: (other?: Region | null) => VALUES_BY_REGION[other ?? region],
    getPopularDestinations: () => popularDestinations[region],
    // An entry of 0 or an empty text counts as a value; only a missing or null one gives way to
    // `default`.
    parseForRegion: <Value>(map: Partial<Record<Region, Value>> & { default: Value }) =>
      map[region] ?? map.default,
    // Services already handed out keep their formats; only their default for `appendCurrency`
    // follows. The store also writes the new region to storage.
    setGlobalRegion: (next: Region) => localeStore.setState({ region: next }),

    /** US dollars for New Zealand too, whatever `formatCurrency` shows there. */
    getCurrency: () => (region === Region.NZ ? VALUES_BY_REGION.US : values).currency,
    formatCurrency(amount: Figure | null | undefined, options: CurrencyOptions = {}) {
      const {
        includeSymbol = true,
        currency = values.currency,
        showZeroCents = false,
        abbreviate = false,
        appendCurrency = region !== deviceRegion(),
      } = options;
      // A missing amount and an empty text both count as 0.
      const exact = formatMoney(Number(amount ?? 0), { language, currency, includeSymbol, abbreviate });
      // Cuts only a whole ".00": "$25.00" becomes "$25", and "$25.50" stays. The lookahead spares
      // a currency with three decimals, as in "25.000".
      const text = showZeroCents ? exact : exact.replace(/\.00(?!\d)/, '');
      return appendCurrency ? `${currency} ${text}` : text;
    },
    // A minus sign is dropped with the other characters, so the result is never negative. Text
    // without a number gives 0.
    parseCurrency: (text?: string | null) => Number.parseFloat(text?.replace(/[^\d.]/g, '') ?? '') || 0,

    // The phone's zone is written into the options and so becomes part of the cache key. After a
    // change of zone, a new formatter is made instead of the old one being reused.
    formatDate: (date: Date | number, options: DateOptions = { dateStyle: 'full' }) =>
      dateFormatter(language, { ...options, timeZone: options.timeZone || device.timeZone() }).format(date),
    listItems: (texts: readonly string[], options?: ListOptions) => formatList(texts, language, options),

    // Takes miles in every region. Rounding down follows the conversion, so 3.456 miles give 5 km
    // in Canada.
    formatDistance(miles: number, unitDisplay: UnitDisplay = 'long', floor = false) {
      const distance = region === Region.US ? miles : miles * MILES_TO_KILOMETERS;
      return formatLength(floor ? Math.floor(distance) : distance, values.distance, unitDisplay);
    },
    // Feet become metres only in Australia. With `convert` off the number stays as given, but a
    // unit, if asked for, is still the region's own.
    formatSize(feet: number, unitDisplay?: UnitDisplay, convert = true) {
      const size = region === Region.AU && convert ? feet * FEET_TO_METERS : feet;
      return formatLength(size, values.measure, unitDisplay);
    },
    // These four ignore the region and don't round; a text that isn't a number gives NaN.
    convertFeetToMeters: (feet: Figure) => Number(feet) * FEET_TO_METERS,
    convertMetersToFeet: (meters: Figure) => Number(meters) / FEET_TO_METERS,
    convertMilesToKilometers: (miles: Figure) => Number(miles) * MILES_TO_KILOMETERS,
    convertKilometersToMiles: (kilometers: Figure) => Number(kilometers) / MILES_TO_KILOMETERS,

    // The calling code decides whose pattern applies, and one that isn't in the table makes the
    // number invalid. The default is "1" in every region, while `formatPhoneNumber` defaults to
    // the region's own code.
    validatePhoneNumber(number = '', callingCode = '1') {
      const country = PhoneCodes[callingCode];
      return !!country && new RegExp(VALUES_BY_REGION[country.region].phoneValidator).test(number);
    },
    // Joins the parts as they are: the number must come without its calling code, and nothing in
    // it is checked or removed.
    formatPhoneNumber: (number = '', callingCode = values.countryCode) => `+${callingCode}${number}`,
  };
}

type MoneyFormat = { language: string; currency: string; includeSymbol: boolean; abbreviate: boolean };

/**
 * The index is the number of divisions by 1,000, so the list's length also limits the loop.
 */
const THOUSANDS = ['', 'K', 'M', 'B', 'T'];

function formatMoney(amount: number, { language, currency, includeSymbol, abbreviate }: MoneyFormat) {
  const withSymbol = { style: 'currency', currency } as const;

  if (abbreviate) {
    // Hermes ignores compact notation for a currency, so the figure is shortened here.
    let figure = amount;
    let step = 0;
    // The limit is 999.95 because one decimal would round that up to 1,000: 999,990 goes through
    // 999.99 to 0.99999 and reads "1M", not "1,000K". Past the last suffix the figure just grows.
    for (; Math.abs(figure) >= 999.95 && step < THOUSANDS.length - 1; step++) figure /= 1000;
    const options = { ...(includeSymbol && withSymbol), minimumFractionDigits: 0, maximumFractionDigits: 1 };
    return numberFormatter(language, options).format(figure) + THOUSANDS[step];
  }

  const money = numberFormatter(language, withSymbol);
  if (includeSymbol) return money.format(amount);
  // The decimals are taken from the currency's own formatter, since a plain one would write 25.5
  // instead of "25.50".
  const { minimumFractionDigits, maximumFractionDigits } = money.resolvedOptions();
  return numberFormatter(language, { minimumFractionDigits, maximumFractionDigits }).format(amount);
}

import { isRegion, Region } from './Region';
import { CountryName } from './regionTables';

const NAMES: Record<Region, CountryName> = {
  US: CountryName.UnitedStates,
  CA: CountryName.Canada,
  AU: CountryName.Australia,
  NZ: CountryName.NewZealand,
};

/** For analytics, where an unknown country has always been the two letters "US". */
export function countryCodeToCountryName(code?: string | null) {
  const region = code?.toUpperCase();
  return isRegion(region) ? NAMES[region] : Region.US;
}

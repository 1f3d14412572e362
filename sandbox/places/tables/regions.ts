/** Short name first, as it stands in an address. */
export const countryNames = {
  US: ['USA', 'United States'],
  CA: ['Canada', 'Canada'],
  AU: ['Australia', 'Australia'],
  NZ: ['New Zealand', 'New Zealand'],
  GB: ['UK', 'United Kingdom'],
  FR: ['France', 'France'],
  IT: ['Italy', 'Italy'],
  JP: ['Japan', 'Japan'],
  MX: ['Mexico', 'Mexico'],
} as const;

/**
 * Follows the keys of `countryNames`, so a country added there is allowed here at once, and
 * looking up its names needs no check for undefined. Both names of a pair matter: `describePlace`
 * writes the first where a place has no state, and `findPlaces` takes the words of both, so that
 * "USA" and "United States" each lead to the same places. `states` is partial over these codes, so
 * a new country needs no states.
 */
export type CountryCode = keyof typeof countryNames;

/**
 * The full name, then a point to stand for the whole state, in degrees: south and west are
 * negative, as in Tasmania's -42, 146.6. The gazetteer takes this point as the state's position.
 * The short code is the key, not part of the row, and it is unique only within a country: WA is
 * Washington in the US and Western Australia in Australia, so look up the country first.
 */
type State = [name: string, latitude: number, longitude: number];

// biome-ignore format: a table reads best one row a line
export const states: Partial<Record<CountryCode, Record<string, State>>> = {
  US: {
    AK: ['Alaska', 64.2, -152.5], AL: ['Alabama', 32.8, -86.8], AR: ['Arkansas', 34.8, -92.2],
    AZ: ['Arizona', 34.3, -111.7], CA: ['California', 37.2, -119.3], CO: ['Colorado', 39, -105.5],
    CT: ['Connecticut', 41.6, -72.7], DC: ['District of Columbia', 38.9, -77], DE: ['Delaware', 39, -75.5],
    FL: ['Florida', 28.6, -82.4], GA: ['Georgia', 32.6, -83.4], HI: ['Hawaii', 20.8, -156.4],
    IA: ['Iowa', 42, -93.5], ID: ['Idaho', 44.4, -114.6], IL: ['Illinois', 40, -89.2], IN: ['Indiana', 39.9, -86.3],
    KS: ['Kansas', 38.5, -98.4], KY: ['Kentucky', 37.5, -85.3], LA: ['Louisiana', 31.1, -92],
    MA: ['Massachusetts', 42.3, -71.8], MD: ['Maryland', 39, -76.8], ME: ['Maine', 45.4, -69.2],
    MI: ['Michigan', 44.3, -85.4], MN: ['Minnesota', 46.3, -94.3], MO: ['Missouri', 38.4, -92.5],
    MS: ['Mississippi', 32.7, -89.7], MT: ['Montana', 47, -109.6], NC: ['North Carolina', 35.5, -79.4],
    ND: ['North Dakota', 47.4, -100.5], NE: ['Nebraska', 41.5, -99.8], NH: ['New Hampshire', 43.7, -71.6],
    NJ: ['New Jersey', 40.2, -74.7], NM: ['New Mexico', 34.4, -106.1], NV: ['Nevada', 39.3, -116.6],
    NY: ['New York', 42.9, -75.5], OH: ['Ohio', 40.3, -82.8], OK: ['Oklahoma', 35.6, -97.5],
    OR: ['Oregon', 43.9, -120.6], PA: ['Pennsylvania', 40.9, -77.8], RI: ['Rhode Island', 41.7, -71.6],
    SC: ['South Carolina', 33.9, -80.9], SD: ['South Dakota', 44.4, -100.2], TN: ['Tennessee', 35.9, -86.4],
    TX: ['Texas', 31.5, -99.3], UT: ['Utah', 39.3, -111.7], VA: ['Virginia', 37.5, -78.8],
    VT: ['Vermont', 44.1, -72.7], WA: ['Washington', 47.4, -120.4], WI: ['Wisconsin', 44.6, -89.9],
    WV: ['West Virginia', 38.6, -80.6], WY: ['Wyoming', 43, -107.5],
  },
  CA: {
    AB: ['Alberta', 54.5, -115], BC: ['British Columbia', 54.7, -125], MB: ['Manitoba', 55, -97.5],
    NB: ['New Brunswick', 46.5, -66.4], NL: ['Newfoundland and Labrador', 53.1, -57.7],
    NS: ['Nova Scotia', 45.1, -63], ON: ['Ontario', 50, -86], QC: ['Quebec', 52, -71.9],
    SK: ['Saskatchewan', 54, -106],
  },
  AU: {
    ACT: ['Australian Capital Territory', -35.5, 149], NSW: ['New South Wales', -32, 147],
    NT: ['Northern Territory', -19.5, 133.4], QLD: ['Queensland', -22.6, 144.6],
    SA: ['South Australia', -30, 135.8], TAS: ['Tasmania', -42, 146.6], VIC: ['Victoria', -36.9, 144.3],
    WA: ['Western Australia', -25.3, 122.3],
  },
};

const KLARNA_COUNTRIES = 'US CA AU NZ GB IE FR ES DE AT BE DK FI IT NL NO SE'.split(' ');

/** Whether Klarna may be offered for a listing of this country, an upper-case code of two letters. */
export const isValidKlarnaCountry = (countryCode?: string | null) =>
  !!countryCode && KLARNA_COUNTRIES.includes(countryCode);

/** `endpoint` is the API region that holds the country's accounts and listings. */
export const countries = {
  US: { endpoint: 'us', phoneCode: '1', currency: 'USD' },
  CA: { endpoint: 'us', phoneCode: '1', currency: 'CAD' },
  AU: { endpoint: 'au', phoneCode: '61', currency: 'AUD' },
  NZ: { endpoint: 'us', phoneCode: '64', currency: 'NZD' },
} as const;

export type Country = keyof typeof countries;
export type Endpoint = (typeof countries)[Country]['endpoint'];

/** Money is whole cents of the country's currency, so that sums are exact. */
export type Cents = number;

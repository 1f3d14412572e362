import { type Cents, type Country, countries } from '../data/countries';

/** As the app writes it: $1,025.00, and CAD $1,025.00 for somebody from elsewhere. */
export function moneyText(amount: Cents, country: Country, readerCountry: Country = country): string {
  const digits = (Math.abs(amount) / 100).toLocaleString('en-US', { minimumFractionDigits: 2 });
  const { currency } = countries[country];
  const isForeign = country !== readerCountry;
  return `${isForeign ? `${currency} ` : ''}${amount < 0 ? '-' : ''}$${digits}`;
}

import type { PassForm } from '@/screens/App/host/pool-passes/passFormDocuments';

type PricedTerms = Pick<PassForm, 'discount' | 'hourlyPrice' | 'hoursPerMonth'>;

/** What guests will pay the host for a month, rounded as the server rounds it. */
export function passPrice({ hourlyPrice, hoursPerMonth, discount }: PricedTerms): number {
  const cents = Math.round(hourlyPrice * 100) * hoursPerMonth;
  return (cents - Math.round((cents * discount) / 100)) / 100;
}

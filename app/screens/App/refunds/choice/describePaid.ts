import { Localization } from '@/core/localization/Localization';

type Paid = {
  money: number;
  credits: number;
  deposit: number;
  /** Of the money, what is on its way back whatever the guest chooses: a lifeguard's. */
  returned?: number;
  countryCode?: string;
};

/** What a booking has cost its guest. The deposit was paid on top of the money. */
export function describePaid({ money, credits, deposit, returned, countryCode }: Paid) {
  const write = (amount: number) => Localization(countryCode).formatCurrency(amount, { showZeroCents: true });
  const all = write(money + deposit);
  const paid = credits ? `You paid ${write(credits)} in credits and ${all} in cash` : `You paid ${all}`;
  const whole = deposit
    ? `${paid}, including a ${write(deposit)} security deposit. In addition to the above, the security deposit will be fully refunded to the original payment method.`
    : paid;
  return returned ? `${whole}\n${write(returned)} is already on its way back to your card` : whole;
}

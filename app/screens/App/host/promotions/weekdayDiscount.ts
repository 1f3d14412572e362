export const WEEKDAY_DISCOUNT_CHOICES = ['No Discount', '10%', '20%', '30%', '40%', '50%'];

const [NO_DISCOUNT = ''] = WEEKDAY_DISCOUNT_CHOICES;
const MONDAY_TO_THURSDAY = [1, 2, 3, 4];

/** What a host has chosen, read from the first day. It may be a percentage that is no longer on offer. */
export function convertDiscountInitializer(days: readonly { discount_percentage: number }[]): string {
  const percentage = days[0]?.discount_percentage;
  return percentage ? `${percentage}%` : NO_DISCOUNT;
}

/** As the server takes it. */
export function convertDiscount(value: string): string {
  const days = value === NO_DISCOUNT ? [] : MONDAY_TO_THURSDAY;
  return JSON.stringify(days.map((day) => ({ day_number: day, discount_percentage: value.slice(0, -1) })));
}

export const describeDiscount = (value: string) =>
  value === NO_DISCOUNT ? value : `${value} off (Mon - Thur)`;

/** What a host can take off, as they read it. The server may have stored another percentage. */
export const OFF_PEAK_DATA = ['No Discount', '10% off', '20% off', '30% off', '40% off', '50% off'];

const [NO_DISCOUNT = ''] = OFF_PEAK_DATA;

export const percentToText = (percent: number) => (percent === 0 ? NO_DISCOUNT : `${percent}% off`);

export const textToPercent = (text: string) =>
  text === NO_DISCOUNT ? 0 : Number(text.replace(/%|\soff/gi, '').trim());

const percentOf = (text: string) => Number.parseInt(text, 10) || 0;

/** The choices, with the stored one among them, even if it is no longer on offer. */
export const choicesWith = (stored: string, choices: readonly string[]) =>
  choices.includes(stored)
    ? choices
    : [...choices, stored].sort((one, other) => percentOf(one) - percentOf(other));

/** Where a host sets several discounts, and the server has no words of its own. */
export const ALL_COUNT = 'If several apply to a visit, guests get all of them.';

const toOption = (text: string) => ({ value: text, description: text });

export const DISCOUNT_OPTIONS = OFF_PEAK_DATA.map(toOption);

export const discountOptionsWith = (percent: number) =>
  choicesWith(percentToText(percent), OFF_PEAK_DATA).map(toOption);

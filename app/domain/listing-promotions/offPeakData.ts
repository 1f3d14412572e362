/** What a host can take off, as they read it. The server may have stored another percentage. */
export const OFF_PEAK_DATA = ['No Discount', '10% off', '20% off', '30% off', '40% off', '50% off'];

const [NO_DISCOUNT = ''] = OFF_PEAK_DATA;

export const percentToText = (percent: number) => (percent === 0 ? NO_DISCOUNT : `${percent}% off`);

export const textToPercent = (text: string) =>
  text === NO_DISCOUNT ? 0 : Number(text.replace(/%|\soff/gi, '').trim());

export const DISCOUNT_OPTIONS = OFF_PEAK_DATA.map((text) => ({ value: text, description: text }));

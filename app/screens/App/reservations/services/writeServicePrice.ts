/** 45 and 87.50: what follows the dollar sign. */
export const writeServicePrice = (price: number) => (Number.isInteger(price) ? `${price}` : price.toFixed(2));

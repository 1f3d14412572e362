const STEP = 5;

const ALL = Array.from({ length: 100 / STEP }, (_, index) => {
  const value = (index + 1) * STEP;
  return { value, label: `${value}% discount` };
});

/** Those that a listing can show to everyone: worth a look, and never a free stay. */
const FOR_EVERYONE = ALL.slice(1, -1);

type Flow = { isFeaturedPromoFlow?: boolean; minDiscount?: number };

export const discountOptionsFor = ({ isFeaturedPromoFlow, minDiscount }: Flow) =>
  isFeaturedPromoFlow || minDiscount === 10 ? FOR_EVERYONE : ALL;

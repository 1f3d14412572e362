/** 10% to 95%. */
export const abandonCartDiscountOptions = Array.from({ length: 18 }, (_, index) => {
  // Steps of 5 that start at 10: index 0 gives (0 + 2) * 5 = 10, and the last index, 17, gives 95.
  const value = (index + 2) * 5;
  return { label: `${value}% discount`, value };
});

/** In days. */
export const abandonCartExpirationOptions = [
  { label: '3 days', value: 3 },
  { label: '7 days', value: 7 },
  { label: '1 month', value: 30 },
];

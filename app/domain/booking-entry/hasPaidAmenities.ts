export type WithAmenities = {
  enabled_premium_amenities?: readonly { price_amount?: number | null }[] | null;
};

/** Whether a guest must see the price of an amenity before paying. One without a price is no gift. */
export const hasPaidAmenities = ({ enabled_premium_amenities }: WithAmenities) =>
  enabled_premium_amenities?.some(({ price_amount }) => price_amount !== 0) ?? false;

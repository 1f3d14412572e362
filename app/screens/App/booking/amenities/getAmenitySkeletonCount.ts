const USUAL = 5;
const FEWEST = 3;
const MOST = 8;

/** How many rows stand for so many amenities. */
export const getAmenitySkeletonCount = (amenities: number) =>
  amenities > 0 ? Math.min(MOST, Math.max(FEWEST, amenities)) : USUAL;

import pluralize from 'pluralize';

/** A change knows only the paid ones: a booking can have others that are free. */
export const countPaidAmenities = ({ length }: readonly unknown[], word = 'amenity') =>
  length > 0 ? pluralize(word, length, true) : 'No paid amenities';

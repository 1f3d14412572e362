import pluralize from 'pluralize';

/** Describes stored values that aren't among the options, in the same style. */
export const describeStored = {
  advanceBookingNotice: (hours: number) => `I need ${pluralize('hour', hours, true)} before a booking`,
  futureBookingLimit: (days: number) => `Up to ${pluralize('day', days, true)} in advance`,
  bookingBufferTime: (minutes: number) => `I need ${pluralize('minute', minutes, true)} of buffer time`,
  minBookingLength: (hours: number) => pluralize('hour', hours, true),
};

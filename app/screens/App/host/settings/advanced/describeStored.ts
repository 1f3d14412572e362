import pluralize from 'pluralize';

/** What stored values are called that the host can't pick here, in the manner of those that they can. */
export const describeStored = {
  advanceBookingNotice: (hours: number) => `I need ${pluralize('hour', hours, true)} before a booking`,
  futureBookingLimit: (days: number) => `Up to ${pluralize('day', days, true)} in advance`,
  bookingBufferTime: (minutes: number) => `I need ${pluralize('minute', minutes, true)} of buffer time`,
  minBookingLength: (hours: number) => pluralize('hour', hours, true),
};

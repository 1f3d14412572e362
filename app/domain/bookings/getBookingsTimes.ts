const HALF_HOUR = 30;
const HOUR = 60;

/** The half hours that bookings ("HH:mm" to "HH:mm") and the buffer around them take, as decimal hours. */
export function getBookingsTimes(
  bookings: readonly { from: string; to: string }[],
  bufferMinutes = 30,
): number[] {
  const taken = new Set<number>();
  for (const { from, to } of bookings) {
    const limit = toMinutes(to) + HOUR + bufferMinutes;
    for (let time = toMinutes(from) - bufferMinutes + HALF_HOUR; time < limit; time += HALF_HOUR) {
      taken.add(time / HOUR);
    }
  }
  return [...taken];
}

function toMinutes(clock: string) {
  const [hours, minutes] = clock.split(':');
  return Number(hours) * HOUR + Number(minutes);
}

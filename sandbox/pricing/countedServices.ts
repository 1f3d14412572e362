import type { BookedService, Booking } from '../data/Booking';
import type { Cents } from '../data/countries';
import type { SummaryInput } from './SummaryInput';

/** What a booking's host keeps of its price: they pay the monitor. */
export function keptByHost({ services = [], cancellation, price }: Booking): Cents {
  const monitor = cancellation ? undefined : services.find(({ kind }) => kind === 'monitor');
  return price.hostEarnings - (monitor?.price ?? 0);
}

/**
 * Those who belong in a price summary. Unless the asker says so, it is whoever the reader pays for, so that the
 * price of a booking and that of its change hold the same things.
 */
export function countedServices(booking: Booking, input: SummaryInput): BookedService[] {
  const forHost = input.display_for_host ?? false;
  const isCounted = {
    lifeguard: input.include_lifeguard_in_calculations ?? !forHost,
    monitor: (input.include_monitor_in_calculations ?? forHost) && !booking.cancellation,
  };
  return (booking.services ?? []).filter((service) => isCounted[service.kind]);
}

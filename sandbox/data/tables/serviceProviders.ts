/*
 * Lists the people who can be booked as an extra service, three for each of two kinds, with their
 * hourly rates.
 */
import type { BookedService } from '../Booking';
import type { Cents } from '../countries';

export interface ServiceProvider {
  id: number;
  /**
   * Taken from the booking's own type, so a provider cannot have a kind that a booked service does
   * not know.
   */
  kind: BookedService['kind'];
  firstName: string;
  lastName: string;
  /**
   * In cents: at 3500, two hours come to 7000, or 70.00.
   */
  perHour: Cents;
}

/**
 * Ids run on across both kinds, so an id alone identifies a person. Within each kind two people
 * charge the same and the third charges more, so a price cannot be derived from the kind.
 */
export const serviceProviders: ServiceProvider[] = [
  { id: 1, kind: 'lifeguard', firstName: 'Marina', lastName: 'Okafor', perHour: 3500 },
  { id: 2, kind: 'lifeguard', firstName: 'Theo', lastName: 'Lindqvist', perHour: 3500 },
  { id: 3, kind: 'lifeguard', firstName: 'Camila', lastName: 'Vega', perHour: 4200 },
  { id: 4, kind: 'monitor', firstName: 'Jamal', lastName: 'Greer', perHour: 2800 },
  { id: 5, kind: 'monitor', firstName: 'Ruth', lastName: 'Whitaker', perHour: 2800 },
  { id: 6, kind: 'monitor', firstName: 'Kenji', lastName: 'Mori', perHour: 3200 },
];

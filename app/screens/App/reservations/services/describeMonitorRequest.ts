/*
 * Turns the stage of a monitor request into the icon, title, body and button label of its sheet,
 * filling in the first name and price from the offer. It is a pure function, so the sheet can call
 * it on each render.
 */
import type { ServiceAvailability } from '@/domain/reservations/serviceDocuments';
import { readFirstName } from './readFirstName';
import { writeServicePrice } from './writeServicePrice';

/**
 * The switch below handles each of these without a default, so a new status needs its own case or
 * the result may be undefined.
 */
export type MonitorRequestStatus = 'not_initiated' | 'booked' | 'failed';

/** What the sheet says at each stage. */
export function describeMonitorRequest(status: MonitorRequestStatus, monitor?: ServiceAvailability | null) {
  const name = readFirstName(monitor);
  // The loose comparison with null below catches undefined too, yet lets a price of 0 through. 112
  // is written as 112, and 87.5 as 87.50.
  const price = monitor?.service?.price;
  switch (status) {
    case 'not_initiated':
      return {
        icon: 'LifeMonitor',
        title: 'Request a monitor',
        body: 'Host without the hassle. Hire a monitor to manage your booking and coordinate with the guest for you. Monitors are local and can show up to your location, if needed.',
        button: price == null ? 'Request a monitor' : `Request a monitor for $ ${writeServicePrice(price)}`,
      };
    case 'booked':
      return {
        icon: 'LifeMonitor',
        title: `Meet your monitor, ${name} !`,
        body: `${name} will arrive 15 minutes before the booking start time, will check your guests in, ensure a correct guest count and that l your guests leave on time. `,
        button: 'Sounds great',
      };
    case 'failed':
      return {
        icon: 'LifeMonitorFailed',
        title: 'We weren’t able to fulfill your monitor request',
        body: 'No monitors were available to take on this booking.  You will not be charged for your request.',
        button: 'Okay',
      };
  }
}

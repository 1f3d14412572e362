/*
 * Registers the route of the reminders about a reservation and shows a placeholder for them.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ReservationRulesScreen: { bookingId?: string | number } | undefined;
  }
}

export function ReservationRulesScreen() {
  return <NotBuiltYet title="Some quick reminders" />;
}

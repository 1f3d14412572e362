/*
 * Mounts the host calendar's three screens in a navigation stack of their own and declares the
 * parameters that open it. The first parameters reach DailyCalendar as initialParams. When a
 * mounted calendar is given a new visit, an effect passes the later ones on by navigating inside
 * the stack.
 */
import { useNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useRef } from 'react';
import { IndependentStack } from '@/core/navigation/IndependentStack';
import type { RootRoutes } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import type { CalendarRoutes } from './CalendarRoutes';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    CalendarScreen:
      | {
          poolId?: string;
          isTab?: boolean;
          fromHostingTab?: boolean;
          enteredFrom?: string;
          linkHandlingID?: unknown;
        }
      | undefined;
  }
}

const Stack = createNativeStackNavigator<CalendarRoutes>();

type Props = { route: { params?: RootRoutes['CalendarScreen'] } };

/** The host's calendar as a stack of its own. The calendar tab and a calendar opened above it each mount one. */
export function Calendar({ route: { params } }: Props) {
  const stack = useNavigationContainerRef<CalendarRoutes>();

  // The same poolId with linkHandlingID 1 and then 2 gives two different texts, so a repeated link
  // still counts as a new visit.
  const visit = `${params?.poolId} ${params?.linkHandlingID}`;
  const shownVisit = useRef(visit);
  useEffect(() => {
    // The ref starts at the first visit, so mounting doesn't navigate. Without a poolId, both
    // screen and ref stay as they are.
    if (visit === shownVisit.current || !params?.poolId) return;
    shownVisit.current = visit;
    // With pop, this returns to the DailyCalendar already in the stack instead of pushing a second
    // one.
    stack.navigate('DailyCalendar', params, { pop: true });
  }, [visit, params, stack]);

  return (
    <IndependentStack stack={stack}>
      <Stack.Navigator {...stackDefaults}>
        <Stack.Screen
          name="DailyCalendar"
          getComponent={() => require('./DailyCalendar').DailyCalendar}
          initialParams={params}
        />
        <Stack.Screen
          name="ManageDates"
          getComponent={() => require('./manage-dates/ManageDates').ManageDates}
        />
        <Stack.Screen
          name="PriceDetails"
          getComponent={() => require('./prices/PriceDetails').PriceDetails}
        />
      </Stack.Navigator>
    </IndependentStack>
  );
}

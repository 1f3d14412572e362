import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useNavigationState } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Calendar } from '@/screens/App/host/calendar/Calendar';
import type { HostTabRoute } from '@/screens/App/navigation/HostTabRoute';

/** The calendar is mounted anew each time the tab is opened. A screen above the tabs doesn't end the visit. */
export function CalendarTab({ navigation, route }: BottomTabScreenProps<HostTabRoute, 'CalendarTab'>) {
  const isVisited = useNavigationState((tabs) => tabs.routes[tabs.index]?.key === route.key);

  // Parameters such as the listing apply to one visit only.
  const wasVisited = useRef(false);
  useEffect(() => {
    if (!isVisited && wasVisited.current) navigation.replaceParams({ isTab: true });
    wasVisited.current = isVisited;
  }, [isVisited, navigation]);

  return isVisited && <Calendar route={route} />;
}

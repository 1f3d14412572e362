import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useNavigationState } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Calendar } from '@/screens/App/host/calendar/Calendar';
import type { HostTabRoute } from '@/screens/App/navigation/HostTabRoute';

/** Every visit to the tab starts afresh. A screen opened on top of the tabs does not end the visit. */
export function CalendarTab({ navigation, route }: BottomTabScreenProps<HostTabRoute, 'CalendarTab'>) {
  const isVisited = useNavigationState((tabs) => tabs.routes[tabs.index]?.key === route.key);

  // What one visit was opened for, such as a listing, is not for the next.
  const wasVisited = useRef(false);
  useEffect(() => {
    if (!isVisited && wasVisited.current) navigation.replaceParams({ isTab: true });
    wasVisited.current = isVisited;
  }, [isVisited, navigation]);

  return isVisited && <Calendar route={route} />;
}

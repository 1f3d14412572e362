import { useNavigationState, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';

/** Makes every visit to a tab start afresh. A screen opened on top of the tabs does not end the visit. */
export function UnmountOnBlur({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  const isCurrentTab = useNavigationState((tabs) => tabs.routes[tabs.index]?.key === key);
  return isCurrentTab ? children : null;
}

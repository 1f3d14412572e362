import { useEffect, useEffectEvent, useState } from 'react';
import { PillTabs } from '@/components/controls/PillTabs';

export type ReservationsTab = 'today' | 'upcoming' | 'past';

const TABS: { value: ReservationsTab; label: string }[] = [
  { value: 'today', label: 'Today' },
  { value: 'upcoming', label: 'Upcoming' },
  { value: 'past', label: 'Book again' },
];

type Props = {
  /** Another one later on is chosen, too. */
  incomingInitialTab: ReservationsTab;
  onStateChange(tab: ReservationsTab): void;
  todayCount?: number;
  upcomingCount?: number;
  pastCount?: number;
  /** New counts leave the choice alone. */
  skipAutoUpdate?: boolean;
};

/** The guest's three lists of bookings. It chooses the first that has any, once the counts are known. */
export function ReservationStatusPills(props: Props) {
  const { incomingInitialTab, onStateChange, skipAutoUpdate = false } = props;
  const { todayCount = 0, upcomingCount = 0, pastCount = 0 } = props;
  const [selected, setSelected] = useState(incomingInitialTab);
  const [given, setGiven] = useState(incomingInitialTab);
  if (given !== incomingInitialTab) {
    setGiven(incomingInitialTab);
    setSelected(incomingInitialTab);
  }

  function select(tab: ReservationsTab) {
    setSelected(tab);
    onStateChange(tab);
  }

  const followCounts = useEffectEvent((counts: number[]) => {
    const first = TABS.find((_, index) => (counts[index] ?? 0) > 0);
    if (first && !skipAutoUpdate) select(first.value);
  });
  useEffect(
    () => followCounts([todayCount, upcomingCount, pastCount]),
    [todayCount, upcomingCount, pastCount],
  );

  return <PillTabs tabs={TABS} chosen={selected} onChoose={select} look="filled" />;
}

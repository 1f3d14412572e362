/*
 * Draws the form's panels in the order given and lets a choice of day lead on to the next panel.
 * The caller holds which panel is open, while the chosen day lives in the find-space store, where
 * the cards and the calendar sheet can both change it. The date panel watches that value and moves
 * on when it changes.
 */
import { differenceInCalendarDays } from 'date-fns';
import { Button } from 'korvane';
import { type ComponentType, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { verticalSpacing } from '@/components';
import { useToday } from '@/components/utils/time/deviceClock';
import { writeDay } from '@/components/utils/time/writeTime';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import { SegmentService } from '@/core/analytics/SegmentService';
import { Panels, useFindSpaceStore } from '@/domain/search/findSpaceStore';
import { SearchPanel } from '@/domain/search/panels/SearchPanel';
import { readDay } from '@/domain/search/searchDates';
import { DateSelector } from './DateSelector';
import { GuestsPanel } from './GuestsPanel';
import type { PanelProps } from './PanelProps';
import { TimePanel } from './TimePanel';

/**
 * A panel without an entry here is skipped by `Content`, yet it would still be passed as `next` to
 * the one before it.
 */
const DRAWN: Partial<Record<Panels, ComponentType<PanelProps>>> = {
  [Panels.datePanel]: DatePanel,
  [Panels.timePanel]: TimePanel,
  [Panels.guestsPanel]: GuestsPanel,
};

type Props = { panels: readonly Panels[]; openPanel?: Panels; setOpenPanel(panel?: Panels): void };

export const Content = ({ panels, openPanel, setOpenPanel }: Props) =>
  panels.map((panel, index) => {
    const Panel = DRAWN[panel];
    return (
      Panel && (
        <Panel key={panel} active={panel === openPanel} setActive={setOpenPanel} next={panels[index + 1]} />
      )
    );
  });

function getDateString(day: string | undefined, today: string) {
  if (!day) return undefined;
  const date = readDay(day);
  const ahead = differenceInCalendarDays(date, readDay(today));
  // With today at 2031-07-20, the 21st is 1 day ahead and gives 'Tomorrow'. The 23rd gives index 3
  // and a past day a negative one; neither finds a word, so the date is written out.
  return ['Today', 'Tomorrow'][ahead] ?? writeDay(date, 'July 04, 2024');
}

function DatePanel({ active, setActive, next }: PanelProps) {
  const selectedDate = useFindSpaceStore((state) => state.selectedDate);
  const today = useToday(DEVICE_ZONE);

  // Goes on to the next panel whatever changed the day: a card, the calendar or the form's "Clear".
  const shownDate = useRef(selectedDate);
  const leadOn = useEffectEvent(() => setActive(next));
  // The ref starts with the day at mount, so the panel that is open at first stays open until the
  // day really changes.
  useEffect(() => {
    if (shownDate.current === selectedDate) return;
    shownDate.current = selectedDate;
    leadOn();
  }, [selectedDate]);

  function chooseAnyDay() {
    useFindSpaceStore.setState({ selectedDate: undefined });
    // Needed beside the effect above: if no day was chosen before, the store value stays undefined
    // and the effect does not run.
    setActive(next);
    SegmentService.client?.userPressedFindASpaceAnyday({});
  }

  return (
    <SearchPanel
      open={active}
      onPress={() => setActive(Panels.datePanel)}
      question="When would you like to book?"
      label="When?"
      value={getDateString(selectedDate, today)}
      placeholder="Any day"
    >
      <DateSelector today={today} onChoose={() => setActive(next)} />
      <Button variant="ghost" underline onPress={chooseAnyDay} style={styles.anyDay}>
        Any day is fine
      </Button>
    </SearchPanel>
  );
}

const styles = StyleSheet.create({
  anyDay: { alignSelf: 'center', marginTop: verticalSpacing.small },
});

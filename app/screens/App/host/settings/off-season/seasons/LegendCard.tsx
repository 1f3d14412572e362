/*
 * Shows three legend rows in a card and keeps the sheet beside it. Both off-peak seasons have the
 * same colour and legend, so one row stands for the two.
 */
import { colors } from 'korvane';
import { useRef } from 'react';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { SeasonCard } from './SeasonCard';
import { SeasonIcon } from './SeasonIcon';
import { SeasonsOnLagunex } from './SeasonsOnLagunex';

/** The calendar's colours. A press tells more of them. */
export function LegendCard() {
  // Empty until the sheet has mounted, so a press before that does nothing.
  const sheet = useRef<SheetHandle>(null);

  return (
    <>
      <SeasonCard
        title="Legend"
        right={<LagunexSvg icon="OutlinedInfo" width={20} height={20} color={colors['blackAlpha-full']} />}
        onPress={() => sheet.current?.present()}
      >
        <SeasonIcon season="peak" />
        <SeasonIcon season="off-peak-pre" />
        <SeasonIcon season="off-season" />
      </SeasonCard>
      <SeasonsOnLagunex sheetRef={sheet} />
    </>
  );
}

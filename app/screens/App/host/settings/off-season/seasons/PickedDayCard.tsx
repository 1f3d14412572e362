/*
 * Looks up the season of the chosen day and fills both the card and its sheet of tips from the
 * same details. The two are siblings that share a ref: the card's press presents the sheet.
 * Nothing is stored, so another `selectedDate` changes the caption, title, tile and tips together.
 */
import { colors, presets, Text } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { BoldedText } from '@/components/text/BoldedText';
import { writeDay } from '@/components/utils/time/writeTime';
import { getSeason } from './getSeason';
import { SeasonCard } from './SeasonCard';
import { SeasonTile } from './SeasonTile';
import { SeasonTips } from './SeasonTips';
import { SEASON_DETAILS } from './seasonDetails';

/** What the season of the chosen day is like. A press gives advice for it. */
export function PickedDayCard({ startDate, selectedDate }: { startDate?: string; selectedDate: string }) {
  const sheet = useRef<SheetHandle>(null);
  // Only month and day count: in the US, 2026-05-22 is still "off-peak-pre", and 2026-05-23 is
  // "peak".
  const season = getSeason(selectedDate);
  const info = SEASON_DETAILS[season];

  return (
    <>
      <SeasonCard
        caption={[startDate, selectedDate]
          .flatMap((date) => (date ? writeDay(date, 'Jul 4') : []))
          .join(' - ')}
        title={`You selected a ${info.label} date`}
        right={<SeasonTile season={season} />}
        onPress={() => sheet.current?.present()}
      >
        <BoldedText preset="caption" color="secondary" description={info.selectedDescription} />
        <View style={styles.tip}>
          <LagunexSvg icon="LightbulbV2" width={20} height={20} color={colors['blackAlpha-full']} />
          <Text preset="subheadline-small" weight="medium" style={styles.link}>
            {info.tip}
          </Text>
        </View>
      </SeasonCard>
      <SeasonTips sheetRef={sheet} seasonInfo={info} />
    </>
  );
}

/**
 * `flex: 1` gives the link the width left beside the bulb, so that a long text wraps inside the
 * row.
 */
const styles = StyleSheet.create({
  tip: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
  link: { flex: 1, textDecorationLine: 'underline' },
});

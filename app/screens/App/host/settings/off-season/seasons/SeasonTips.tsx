/*
 * Fills the shared sheet with the tips of the season it is given, under a bulb icon. Each tip goes
 * through `wordForSpace` with the listing's type and then to BoldedText, which needs the asterisks
 * still in place.
 */
import { colors, radius } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { BoldedText } from '@/components/text/BoldedText';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import type { ListingTypeName } from '@/core/enums/listing';
import { SeasonSheet } from './SeasonSheet';
import type { SeasonInfo } from './seasonDetails';

/**
 * `seasonInfo` is an entry of SEASON_DETAILS, of which only `tipsContent` is used. The tip texts
 * serve as React keys, so they must differ within a season.
 */
type Props = { sheetRef: Ref<SheetHandle>; seasonInfo: SeasonInfo; listingType: ListingTypeName };

/** Tips for one season. */
export const SeasonTips = ({ sheetRef, seasonInfo: { tipsContent }, listingType }: Props) => (
  <SeasonSheet
    sheetRef={sheetRef}
    title={tipsContent.title}
    icon={
      <View style={styles.disc}>
        <LagunexSvg icon="LightbulbV2" width={24} height={24} color={colors['blackAlpha-full']} />
      </View>
    }
  >
    {tipsContent.tips.map((tip) => (
      <BoldedText key={tip} description={wordForSpace(tip, listingType)} />
    ))}
  </SeasonSheet>
);

const styles = StyleSheet.create({
  disc: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['background-tertiary'],
  },
});

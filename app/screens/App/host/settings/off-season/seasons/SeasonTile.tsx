/*
 * Draws a season's icon on a square of the colour that its days have in the calendar.
 */
import { colors, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { moderateScale } from '@/components/theme/scaling';
import { SEASON_DETAILS, SEASONAL_COLORS, type Season } from './seasonDetails';

export const SeasonTile = ({ season }: { season: Season }) => (
  <View style={[styles.tile, { backgroundColor: SEASONAL_COLORS[season] }]}>
    <LagunexSvg icon={SEASON_DETAILS[season].icon} color={colors['blackAlpha-full']} />
  </View>
);

/**
 * Must stand above `styles`, which reads it as the module loads. The component reads `styles` only
 * when it renders.
 */
const SIDE = moderateScale(32);

const styles = StyleSheet.create({
  tile: {
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
  },
});

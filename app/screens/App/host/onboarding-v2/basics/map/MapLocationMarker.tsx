/*
 * Draws an icon in a solid blue disc, inside a larger translucent halo. It has no position of its
 * own, so the parent has to centre it.
 */
import { colors, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, type LagunexSvgProps } from '@/components';

/**
 * The outer size, halo included. Half of it, 34, is the distance from the centre to the edge.
 */
export const MARKER_SIZE = 68;

type Props = { iconName: LagunexSvgProps['icon']; iconColor?: string };

/** The pin that stays in the middle while the map moves under it. */
export const MapLocationMarker = ({ iconName, iconColor = 'white' }: Props) => (
  <View style={styles.halo}>
    <View style={styles.disc}>
      <LagunexSvg icon={iconName} width={22} height={22} color={iconColor} />
    </View>
  </View>
);

/**
 * The halo's color appends an alpha of 4D, about 30%, so `colors.blue` has to be a six-digit hex
 * value.
 */
const styles = StyleSheet.create({
  halo: {
    width: MARKER_SIZE,
    height: MARKER_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: `${colors.blue}4D`,
  },
  disc: {
    width: 43,
    height: 43,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors.blue,
  },
});

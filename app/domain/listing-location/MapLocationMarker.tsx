/*
 * Draws a map pin as a solid disc with an icon, centred on a larger, see-through circle of the
 * same colour.
 */
import { colors, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, type LagunexSvgProps } from '@/components';

export const MARKER_SIZE = 68;

type Props = { iconName: LagunexSvgProps['icon']; iconColor?: string; color?: string };

/**
 * Two hex digits put behind the colour as its opacity: 4D is 77 of 255, about 30%. So `color` has
 * to be six-digit hex, as a name would give 'white4D'.
 */
const HALO_ALPHA = '4D';

/** The pin at a listing's address. */
export const MapLocationMarker = ({ iconName, iconColor = 'white', color = colors['accent-500'] }: Props) => (
  <View style={[styles.halo, { backgroundColor: color + HALO_ALPHA }]}>
    <View style={[styles.disc, { backgroundColor: color }]}>
      <LagunexSvg icon={iconName} width={22} height={22} color={iconColor} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  halo: {
    width: MARKER_SIZE,
    height: MARKER_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
  disc: {
    width: 43,
    height: 43,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
});

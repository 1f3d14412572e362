/*
 * Draws the top of a plan sheet: the picture, or an accent background without one, with a white
 * wave over its lower edge and a close button that calls onClose.
 */
import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ResponsiveImage } from '@/components';
import { CloseCorner } from '@/components/sheet/CloseCorner';
import { WaveCrest } from '@/components/sheet/WaveCrest';

type Props = { picture?: string | null; onClose(): void };

/** The space that the pass is for, running out into the sheet. */
export function PlanSheetHeader({ picture, onClose }: Props) {
  return (
    <View style={styles.header}>
      {!!picture && <ResponsiveImage source={picture} containerStyle={StyleSheet.absoluteFill} />}
      <WaveCrest fill={colors.white} style={styles.wave} />
      <CloseCorner onPress={onClose} />
    </View>
  );
}

/**
 * The fixed height gives the absolutely placed picture and wave a box to fill, and hidden overflow
 * trims the wave's extra unit at the bottom.
 */
const styles = StyleSheet.create({
  header: { height: 144, overflow: 'hidden', backgroundColor: colors['accent-200'] },
  wave: { position: 'absolute', left: 0, right: 0, bottom: -1 },
});

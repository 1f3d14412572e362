import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { moderateScale } from '@/components/theme/scaling';

/** The large mark at the end of a row with one choice. The row takes the press, the role and the state. */
export const RadioMark = ({ selected }: { selected: boolean }) => (
  <View style={[styles.ring, selected && styles.disc]}>
    {selected && <LagunexSvg icon="Check" width={CHECK} height={CHECK} color={colors.white} />}
  </View>
);

const RING = moderateScale(30);
const CHECK = moderateScale(18);

const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    borderWidth: 1,
    borderColor: colors['border-primary'],
  },
  disc: { borderWidth: 0, backgroundColor: colors['background-btn-primary'] },
});

import { colors, Icon, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/components';

/** The mark at the end of a row: one look for a single and for several choices. */
export const RadioController = ({ selected }: { selected: boolean }) => (
  <View style={[styles.ring, selected && styles.disc]}>
    {selected && <Icon name="check" width={14} color="white" />}
  </View>
);

const styles = StyleSheet.create({
  ring: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.full,
    borderColor: colors['gray-1'],
  },
  disc: { borderColor: palette.black, backgroundColor: palette.black },
});

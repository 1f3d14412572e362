import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';

type Props = {
  /** As text. */
  charge: string;
};

/** The first booking with a pass that is still being bought pays for the pass too. */
export const MembershipGettingChargedWarning = ({ charge }: Props) => (
  <View style={styles.row}>
    <LagunexSvg icon="Error" color={colors['red-500']} />
    <Text preset="caption" color="red" style={styles.words}>
      You will additionally be charged {charge} when this booking is confirmed to complete the purchase of
      your Pass.
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[2], marginTop: presets[2] },
  words: { flexShrink: 1 },
});

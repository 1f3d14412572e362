/*
 * Warns the host of a listing on the retired policy that leaving it is permanent. The caller
 * decides when it applies: with visible false the component returns false, which React renders as
 * nothing, so it takes up no space.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';

/** For a listing whose policy no other can choose any more. */
export const DeprecationNotice = ({ visible }: { visible: boolean }) =>
  visible && (
    <View style={styles.notice}>
      <Text preset="subheadline" color="secondary">
        <Text weight="bold">Note:</Text> We no longer support the “Not Chill” cancellation policy. Changing to
        a different option is recommended and permanent.
      </Text>
    </View>
  );

const styles = StyleSheet.create({
  notice: { padding: presets[3], borderRadius: radius.md, backgroundColor: colors['gray-3'] },
});

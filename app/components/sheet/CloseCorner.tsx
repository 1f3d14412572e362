import { IconButton, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';

/** The way out of a sheet, over its picture. */
export const CloseCorner = ({ onPress }: { onPress(): void }) => (
  <View style={styles.corner}>
    <IconButton icon="x" variant="tertiary" size="xs" shadow accessibilityLabel="Close" onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({ corner: { position: 'absolute', top: presets[3], right: presets[3] } });

import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';

export const SheetWords = ({ title, message }: { title: string; message: string }) => (
  <View style={styles.words}>
    <Text role="heading" preset="title-3" weight="extrabold" style={styles.centred}>
      {title}
    </Text>
    <Text color="secondary" style={styles.centred}>
      {message}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  words: { gap: presets[1], maxWidth: 340 },
  centred: { textAlign: 'center' },
});

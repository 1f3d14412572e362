import { type IconName, Pill } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { TagProps } from './TagProps';

/** A tag of the second generation: half a row wide, and as high as its neighbour. */
export const TagPill = ({ label, icon, isChosen, onPress }: TagProps & { icon: IconName }) => (
  <View style={styles.half}>
    <Pill variant="column" iconName={icon} selected={isChosen} onPress={onPress} style={styles.pill}>
      {label}
    </Pill>
  </View>
);

const styles = StyleSheet.create({
  half: { flex: 1 },
  // Icons stand in line, however many lines the words beside take.
  pill: { flexGrow: 1, minHeight: 96, justifyContent: 'flex-start' },
});

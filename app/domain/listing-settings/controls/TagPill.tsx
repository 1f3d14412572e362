import { type IconName, Pill } from 'korvane';
import { StyleSheet } from 'react-native';
import type { TagProps } from './TagProps';

/** A tag of the second generation: half a row wide, and as high as its neighbour. */
export const TagPill = ({ label, icon, isChosen, onPress }: TagProps & { icon: IconName }) => (
  <Pill variant="column" iconName={icon} selected={isChosen} onPress={onPress} style={styles.pill}>
    {label}
  </Pill>
);

const styles = StyleSheet.create({ pill: { flex: 1, minHeight: 96 } });

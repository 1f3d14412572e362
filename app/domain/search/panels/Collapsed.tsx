import { Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { panelStyles } from './panelStyles';

type Props = {
  label: string;
  /** An empty text is a value too. */
  value?: string;
  placeholder?: string;
};

/** A closed panel's header: the question in a word or two, and the answer so far. */
export function Collapsed({ label, value, placeholder }: Props) {
  return (
    <View style={[panelStyles.header, styles.row]}>
      <Text preset="body" weight="bold" color="primary" style={styles.label}>
        {label}
      </Text>
      <Text
        preset="subheadline"
        numberOfLines={2}
        weight={value === undefined ? 'medium' : 'semibold'}
        color={value === undefined ? 'secondary' : 'blue'}
        style={styles.value}
      >
        {value ?? placeholder}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: horizontalSpacing.small },
  label: { maxWidth: '50%' },
  // An answer can be as long as "3hr within 5:00 PM – 11:30 PM".
  value: { flex: 1, textAlign: 'right' },
});

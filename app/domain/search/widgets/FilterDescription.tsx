import { Text } from 'korvane';
import { StyleSheet } from 'react-native';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';

/** A line of its own above the choices, if the filter has one. */
export const FilterDescription = ({ filter }: { filter: SearchFilter }) =>
  !!filter.description && (
    <Text preset="subheadline" color="secondary" style={styles.line}>
      {filter.description}
    </Text>
  );

const styles = StyleSheet.create({
  line: { width: '100%' },
});

/*
 * Stacks a bold header over up to two secondary lines; one that is undefined or empty is left out,
 * so `line2` can also stand directly under the header.
 */
import { Text } from 'korvane';
import { StyleSheet, View } from 'react-native';

type Props = { header: string; line1?: string; line2?: string };

export const DetailsRow = ({ header, line1, line2 }: Props) => (
  <View style={styles.row}>
    <Text weight="bold">{header}</Text>
    {!!line1 && (
      <Text preset="subheadline" weight="medium" color="secondary">
        {line1}
      </Text>
    )}
    {!!line2 && (
      <Text preset="subheadline" weight="regular" color="secondary">
        {line2}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({ row: { gap: 2 } });

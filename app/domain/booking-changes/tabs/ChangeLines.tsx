import { Text } from 'korvane';
import { StyleSheet } from 'react-native';

type Props = {
  before: readonly string[];
  /** Nothing where the change leaves them alone. */
  after?: readonly string[];
};

/** What a booking was, struck through, above what it becomes. */
export const ChangeLines = ({ before, after }: Props) => (
  <>
    {before.map((line) => (
      <Text
        key={line}
        preset="subheadline"
        color="secondary"
        numberOfLines={2}
        aria-label={after && `Before: ${line}`}
        style={after && styles.former}
      >
        {line}
      </Text>
    ))}
    {after?.map((line) => (
      <Text key={line} preset="subheadline" weight="semibold" color="blue" numberOfLines={2}>
        {line}
      </Text>
    ))}
  </>
);

const styles = StyleSheet.create({
  former: { textDecorationLine: 'line-through' },
});

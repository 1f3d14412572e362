import { colors, IconButton, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';

type Props = {
  /** The month, as it is to be read: "June 2027". */
  title: string;
  /** By how many months to turn. Without it there are no arrows. */
  onTurn?(by: 1 | -1): void;
  isFirst?: boolean;
  isLast?: boolean;
  /** For a calendar that is the main thing on its screen. */
  hasFilledArrows?: boolean;
};

/** The name of the month on show, between the arrows that turn it. */
export const MonthHeading = ({
  title,
  onTurn,
  isFirst = false,
  isLast = false,
  hasFilledArrows = false,
}: Props) => (
  <View style={styles.heading}>
    {onTurn && (
      <IconButton
        size="xs"
        icon="caret-left"
        accessibilityLabel="Previous month"
        disabled={isFirst}
        {...(hasFilledArrows && !isFirst && filled)}
        onPress={() => onTurn(-1)}
      />
    )}
    <Text role="heading" aria-live="polite" preset="headline" weight="bold" style={styles.title}>
      {title}
    </Text>
    {onTurn && (
      <IconButton
        size="xs"
        icon="caret-right"
        accessibilityLabel="Next month"
        disabled={isLast}
        {...(hasFilledArrows && !isLast && filled)}
        onPress={() => onTurn(1)}
      />
    )}
  </View>
);

const filled = { iconColor: 'white', style: { backgroundColor: colors['background-accent'] } } as const;

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', minHeight: 40, paddingHorizontal: presets[2] },
  title: { flex: 1, textAlign: 'center' },
});

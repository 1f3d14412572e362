import { colors, Text, Touchable } from 'korvane';
import { ActivityIndicator, StyleSheet } from 'react-native';

type Props = { onPress(): void; loading: boolean; disabled: boolean };

/** Stands in the header of a step. */
export const PassSetupSaveBarButton = ({ onPress, loading, disabled }: Props) => (
  <Touchable
    aria-label="Save & exit"
    aria-busy={loading}
    disabled={disabled}
    onPress={onPress}
    style={styles.button}
  >
    <Text preset="subheadline" weight="semibold" color="blue" style={loading && styles.hidden}>
      Save & exit
    </Text>
    {loading && (
      <ActivityIndicator
        aria-hidden
        size="small"
        color={colors['accent-500']}
        style={StyleSheet.absoluteFill}
      />
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  button: { minHeight: 44, justifyContent: 'center' },
  // Keeps its room, so that the title stays in its place.
  hidden: { opacity: 0 },
});

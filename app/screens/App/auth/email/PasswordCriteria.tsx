/*
 * Shows one password rule, which turns green and gains a tick once met.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';

/**
 * A rule without `metCriteria` counts as not met.
 */
type Props = { criteria: string; metCriteria?: boolean };

/**
 * The tick's "Met" label tells screen readers what the colour tells the eye.
 */
export function PasswordCriteria({ criteria, metCriteria = false }: Props) {
  return (
    <View style={styles.row}>
      <Text
        preset="subheadline"
        weight={metCriteria ? 'medium' : 'regular'}
        color={metCriteria ? 'green' : 'secondary'}
        style={styles.text}
      >
        {criteria}
      </Text>
      {metCriteria && (
        <LagunexSvg icon="CheckBold" aria-label="Met" width={16} height={16} color={colors['green-500']} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
  text: { flexShrink: 1 },
});

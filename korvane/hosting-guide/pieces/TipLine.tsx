/*
 * Shows a lightbulb beside a tip. A plain string gets its Typography here; anything else is drawn
 * as it comes, so a string mixed with elements must already be wrapped, since React Native allows
 * no bare text in a View.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../icons/Icon';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';

export function TipLine({ children }: { children: ReactNode }) {
  return (
    <View style={styles.tip}>
      <Icon name="lightbulb" width={20} color="text-warning" />
      <View style={styles.text}>
        {typeof children === 'string' ? <Typography size="sm">{children}</Typography> : children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tip: {
    flexDirection: 'row',
    gap: 10,
    padding: 12,
    borderRadius: radius.md,
    backgroundColor: colors['yellow-100'],
  },
  text: { flex: 1 },
});

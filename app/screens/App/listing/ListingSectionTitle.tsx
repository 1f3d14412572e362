/*
 * Sets a section's title in bold with the heading role, which lets screen readers announce it as a
 * heading, and keeps a gap below.
 */
import { Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { verticalSpacing } from '@/components';

export function ListingSectionTitle({ children }: { children: ReactNode }) {
  return (
    <View style={styles.title}>
      <Text role="heading" preset="title-3" weight="bold">
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: verticalSpacing.medium },
});

/*
 * Stacks a bold heading, an optional subtitle, an optional description and then the children, with
 * the same gap between them.
 */
import { presets, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = { title: string; subtitle?: string; description?: string | null; children?: ReactNode };

/** One titled entry of the things to know about a listing. */
export function InfoItem({ title, subtitle, description, children }: Props) {
  // The `!!` turns an empty string into `false`, so that no bare string lands directly in a
  // `View`; React Native wants text inside `Text`.
  return (
    <View style={styles.item}>
      <Text role="heading" weight="bold">
        {title}
      </Text>
      {!!subtitle && (
        <Text preset="subheadline" weight="semibold">
          {subtitle}
        </Text>
      )}
      {!!description && (
        <Text preset="subheadline" color="secondary">
          {description}
        </Text>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { gap: presets[1] },
});

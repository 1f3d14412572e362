/*
 * Lays out a heading row with the caller's content below it, all inside one touchable, so a press
 * on any of it calls `onPress`.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * An empty caption counts as none. The `!!` turns it into false, because React Native does not
 * accept a bare string in a View.
 */
type Props = { caption?: string; title: string; right: ReactNode; onPress(): void; children: ReactNode };

/** Stands under the calendar, and opens a sheet that says more. */
export const SeasonCard = ({ caption, title, right, onPress, children }: Props) => (
  <Touchable onPress={onPress} style={styles.card}>
    <View style={styles.heading}>
      <View style={styles.titles}>
        {!!caption && (
          <Text preset="subheadline-small" color="secondary">
            {caption}
          </Text>
        )}
        <Text preset="body" weight="semibold">
          {title}
        </Text>
      </View>
      {right}
    </View>
    {children}
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-secondary'],
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  titles: { flex: 1 },
});

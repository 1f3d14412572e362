import { colors, presets, radius, Text } from 'korvane';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

type Props = { title?: string; onTitlePress?(): void; children: ReactNode };

export function DebugSection({ title, onTitlePress, children }: Props) {
  return (
    <View>
      {!!title && (
        <Pressable
          role={onTitlePress ? 'button' : 'heading'}
          tabIndex={onTitlePress ? 0 : -1}
          onPress={onTitlePress}
          style={styles.title}
        >
          <Text preset="headline">{title}</Text>
        </Pressable>
      )}
      <View style={styles.rows}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { minHeight: 44, justifyContent: 'center', paddingHorizontal: presets[1], cursor: 'auto' },
  rows: {
    paddingVertical: presets[1],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
    overflow: 'hidden',
  },
});

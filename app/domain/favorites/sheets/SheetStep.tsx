import { colors, presets, Text } from 'korvane';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

type Props = { title: string; message?: string; loading: boolean; children: ReactNode };

/** A short sheet's content. It keeps its room and its state under the spinner, so nothing jumps or is lost. */
export function SheetStep({ title, message, loading, children }: Props) {
  return (
    <View>
      {/* Else the phone moves the content to another parent to hide it, and a field loses the focus. */}
      <View collapsable={false} aria-hidden={loading} style={[styles.step, loading && styles.hidden]}>
        <View style={styles.words}>
          <Text role="heading" preset="title-3">
            {title}
          </Text>
          {!!message && (
            <Text preset="subheadline" color="secondary">
              {message}
            </Text>
          )}
        </View>
        {children}
      </View>
      {loading && (
        <ActivityIndicator
          accessibilityLabel="Please wait"
          size="large"
          color={colors['accent-500']}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  step: { gap: presets[4], paddingTop: presets[1], paddingBottom: presets[4] },
  words: { gap: presets[1] },
  hidden: { opacity: 0, pointerEvents: 'none' },
});

import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

export function HorizontalScroll({ style, ...rest }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  return (
    <ScrollView
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...rest}
      horizontal
      style={[styles.scroll, style]}
    />
  );
}

const styles = StyleSheet.create({
  // A scroll view would otherwise take all the height that its column has left.
  scroll: { flexGrow: 0 },
});

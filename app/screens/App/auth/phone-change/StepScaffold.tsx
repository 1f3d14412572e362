/*
 * Wraps ScreenLayout in the header, spacing and padded footer that the phone-change steps share.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, ScreenLayout, type ScreenLayoutProps } from '@/components';

/** The frame of both steps. */
export function StepScaffold({ footer, ...rest }: ScreenLayoutProps) {
  // The rest is spread last, so a step can override the presets above it; the footer is taken out
  // first and keeps its padded wrapper.
  return (
    <ScreenLayout
      headerPreset="largeBold"
      titlePresetOverride="title-3"
      addHorizontalSpacing
      overrideStyle={styles.frame}
      safeAreaProps={{ edges: [] }}
      keyboardAwareScrollViewProps={{ contentContainerStyle: styles.body }}
      footer={<View style={styles.footer}>{footer}</View>}
      {...rest}
    />
  );
}

const styles = StyleSheet.create({
  frame: { paddingTop: presets[2] },
  body: { gap: presets[3] },
  footer: { paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
});

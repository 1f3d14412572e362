/*
 * Lays out an opt-in step from the slots its caller fills. Picture, title, text and children share
 * one scroll body, and the buttons are its sibling below, which is what keeps them from scrolling
 * away. It holds no state of its own.
 */
import { presets } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { CentredText } from '@/components/text/CentredText';
import { horizontalSpacing } from '@/components/theme/spacing';

type Props = {
  /** Above the title, from side to side. */
  picture?: ReactNode;
  title: string;
  text: string;
  children?: ReactNode;
  /** Stay in reach while the rest scrolls. */
  buttons: ReactNode;
};

/** What the three steps have in common. */
export function OptInStep({ picture, title, text, children, buttons }: Props) {
  // Added to the buttons' own padding rather than replacing it: where the inset is 0, they still
  // keep `presets[3]` from the edge.
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={styles.step}>
      <ScrollBody showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
        {picture}
        <View style={styles.words}>
          <CentredText role="heading" preset="title-3" weight="bold">
            {title}
          </CentredText>
          <CentredText preset="subheadline" color="secondary">
            {text}
          </CentredText>
          {children}
        </View>
      </ScrollBody>
      <View style={[styles.buttons, { paddingBottom: bottom + presets[3] }]}>{buttons}</View>
    </View>
  );
}

/**
 * `flexGrow` lets the content of a short step fill the height, yet a long one can outgrow the
 * screen and scroll.
 */
const styles = StyleSheet.create({
  step: { flex: 1 },
  body: { flexGrow: 1, paddingBottom: presets[3] },
  words: { gap: presets[2], paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  buttons: { gap: presets[1], paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
});

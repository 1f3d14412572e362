/*
 * Lays out one step of a sheet as a title, an answer that fills the remaining height, and a button
 * below a divider.
 */
import { presets, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Divider } from '@/components/primitives/Divider';
import { horizontalSpacing } from '@/components/theme/spacing';

type Props = {
  title: string;
  /**
   * Spread onto the button as its props. The caller decides when it is disabled, since this
   * component knows nothing of the answer.
   */
  action: { text: string; disabled: boolean; onPress(): void };
  /** Scrolls by itself. */
  children: ReactNode;
};

/** A question, its answer, and the button that leads on. */
export const ReasonStep = ({ title, action, children }: Props) => (
  <View style={styles.step}>
    <Text role="heading" preset="title-3" weight="bold" style={styles.margins}>
      {title}
    </Text>
    <View style={[styles.answer, styles.margins]}>{children}</View>
    <Divider />
    <View style={[styles.footer, styles.margins]}>
      <Button preset="fullWidthPrimary" {...action} />
    </View>
  </View>
);

/**
 * Both `flex: 1` entries are needed: the step fills its parent, and the answer then pushes the
 * footer to the bottom.
 */
const styles = StyleSheet.create({
  step: { flex: 1 },
  margins: { paddingHorizontal: horizontalSpacing.midLarge },
  answer: { flex: 1, paddingTop: presets[2] },
  footer: { paddingVertical: presets[3] },
});

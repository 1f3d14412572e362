/*
 * Lays out an optional note above a row with the main button and, if `onGoBack` is given, a link
 * back. It holds no state; the step decides the words and when to disable.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { horizontalSpacing } from '@/components/theme/spacing';

type Props = {
  /** What to know before going on. */
  note?: string;
  label: string;
  /**
   * Affects the main button only, so going back stays possible.
   */
  disabled?: boolean;
  onPress(): void;
  onGoBack?(): void;
};

/** The buttons of a step: on, and maybe back. */
export const Footer = ({ note, label, disabled, onPress, onGoBack }: Props) => (
  <View style={styles.footer}>
    {!!note && (
      <Text preset="subheadline" color="secondary">
        {note}
      </Text>
    )}
    <View style={styles.buttons}>
      {onGoBack && <Button preset="linkInline2" text="Go back" onPress={onGoBack} />}
      <Button preset="fullWidthBlack" text={label} disabled={disabled} onPress={onPress} style={styles.on} />
    </View>
  </View>
);

/**
 * `on` takes the width that the link leaves, or the whole row without one.
 */
const styles = StyleSheet.create({
  footer: {
    gap: presets[2],
    paddingTop: presets[2],
    paddingBottom: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  on: { flex: 1, paddingHorizontal: presets[3] },
});

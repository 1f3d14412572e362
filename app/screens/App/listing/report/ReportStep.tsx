/*
 * Lays out one step of the report sheet: a cross on top, a heading with the step's content in the
 * middle, and one wide button in the footer. The body takes the height that is left, which keeps
 * the footer at the bottom. The caller decides what the button does, while the cross closes the
 * sheet by itself.
 */
import { useBottomSheet } from '@gorhom/bottom-sheet';
import { Button, type ButtonProps, presets, radius, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { SheetCross } from '@/components/sheet/parts/SheetCross';

type Props = {
  title: string;
  children: ReactNode;
  /** At the foot. */
  action: Pick<ButtonProps, 'children' | 'disabled' | 'onPress'>;
};

/** The frame of both steps. */
export function ReportStep({ title, children, action }: Props) {
  // Comes from the context of the surrounding sheet, so a step can be rendered only inside one;
  // the hook throws elsewhere.
  const sheet = useBottomSheet();

  return (
    <View style={styles.step}>
      <SheetCross onPress={() => sheet.close()} style={styles.close} />
      <View style={styles.body}>
        <Text role="heading" preset="title-3" weight="bold">
          {title}
        </Text>
        {children}
      </View>
      <LinedFooter style={styles.footer}>
        <Button
          size="lg"
          fullWidth
          typographyProps={{ weight: 'bold' }}
          {...action}
          style={[styles.button, action.disabled && styles.idle]}
        />
      </LinedFooter>
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  close: { marginTop: presets[3], marginBottom: presets[2], marginLeft: horizontalSpacing.midLarge },
  body: { flex: 1, gap: presets[3], paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  button: { borderRadius: radius.sm },
  idle: { opacity: 0.2 },
  footer: { paddingBottom: presets[3] },
});

import { presets, Text } from 'korvane';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/components/button/Button';
import { DoubleTapGuard } from '@/components/controls/DoubleTapGuard';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useSnapPoints } from '@/components/sheet/useSnapPoints';
import { horizontalSpacing } from '@/components/theme/spacing';

type Choice = Pick<ButtonProps, 'preset' | 'disabled'> & { text: string; onPress(): void };

type Props = {
  sheetRef: Ref<SheetHandle>;
  title: string;
  text?: string;
  /** In percent of the screen. */
  height: number;
  /** In points, for short screens. */
  minHeight: number;
  action: Choice;
  wayOut: Choice;
  /**
   * Change this number each time the sheet is opened by a button in the same place, so that a double tap there doesn't
   * answer the question.
   */
  turn?: number;
  children?: ReactNode;
};

/** A question with two buttons, in a sheet that belongs to its screen. */
export function QuestionSheet({
  sheetRef,
  title,
  text,
  height,
  minHeight,
  action,
  wayOut,
  turn,
  children,
}: Props) {
  return (
    <BottomSheet
      forwardRef={sheetRef}
      snapPoints={useSnapPoints(height, minHeight)}
      fixFontScaling
      dismissPreset="leftX"
      backdropBehavior="close"
      accessibilityLabel={title}
    >
      <View style={styles.content}>
        <Text role="heading" preset="title-3" weight="bold">
          {title}
        </Text>
        {!!text && (
          <Text preset="subheadline" color="secondary">
            {text}
          </Text>
        )}
        {children}
        <View style={styles.end}>
          <DoubleTapGuard key={turn}>
            <View style={styles.buttons}>
              <Button preset="fullWidthPrimary" {...action} />
              <Button preset="linkInline3" {...wayOut} style={styles.wayOut} />
            </View>
          </DoubleTapGuard>
        </View>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: {
    flex: 1,
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingBottom: presets[4],
  },
  end: { flexGrow: 1, justifyContent: 'flex-end' },
  buttons: { gap: presets[3] },
  wayOut: { alignSelf: 'center' },
});

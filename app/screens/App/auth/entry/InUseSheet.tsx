/*
 * Draws a modal bottom sheet with a title, a close button, the caller's text and one action
 * button. Opening it puts the keyboard away. The close button runs closeModal and the action runs
 * onAction, so what either does is up to the caller. Remaining sheet props go through to
 * BottomSheet.
 */
import { presets } from 'korvane';
import type { ReactNode, Ref } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import {
  BottomSheet,
  type BottomSheetProps,
  Button,
  ScreenLayout,
  type SheetHandle,
  useSnapPoints,
} from '@/components';

export type InUseSheetProps = Omit<BottomSheetProps, 'forwardRef' | 'children'> & {
  ref: Ref<SheetHandle>;
  closeModal(): void;
};

type Props = InUseSheetProps & { title: string; action: string; onAction(): void; children: ReactNode };

/** What the sheets about a taken number and a taken address have in common. */
export function InUseSheet({ ref, title, action, onAction, closeModal, children, ...sheet }: Props) {
  const snapPoints = useSnapPoints(55, 420);

  return (
    <BottomSheet
      isModal
      forwardRef={ref}
      snapPoints={snapPoints}
      accessibilityLabel={title}
      {...sheet}
      onAnimate={(from, to, ...positions) => {
        // The form below still has the keyboard, which would hide the sheet.
        if (to >= 0) Keyboard.dismiss();
        // A caller's onAnimate has to be called from here, because this handler comes after the
        // spread and replaces it. On closing, the target index is -1 and the keyboard is left
        // alone.
        sheet.onAnimate?.(from, to, ...positions);
      }}
    >
      <ScreenLayout
        headerPreset="largeBold"
        titlePresetOverride="title-3"
        title={title}
        leftType="close"
        onLeftPress={() => closeModal()}
        addHorizontalSpacing
        ignorePaddingBottom
        overrideStyle={styles.frame}
      >
        <View style={styles.words}>{children}</View>
        <Button preset="fullWidthBlue" text={action} onPress={() => onAction()} style={styles.action} />
      </ScreenLayout>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  frame: { marginTop: presets[2] },
  words: { flexGrow: 1, gap: presets[2] },
  action: { marginTop: presets[3], marginBottom: presets[4] },
});

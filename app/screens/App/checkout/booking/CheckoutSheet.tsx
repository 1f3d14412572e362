import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { presets, Text } from 'korvane';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, Button, Divider, horizontalSpacing, type SheetHandle } from '@/components';

type Props = {
  forwardRef: Ref<SheetHandle>;
  title: string;
  /** Of the screen: "80%". */
  height: string;
  /** Without it there is nothing to save. */
  save?: { text: string; onPress(): void };
  /** When the sheet has gone. */
  onClose?(): void;
  children: ReactNode;
};

/** Changes one part of the booking that is being paid. */
export function CheckoutSheet({ forwardRef, title, height, save, onClose, children }: Props) {
  return (
    <BottomSheet
      isModal
      forwardRef={forwardRef}
      snapPoints={[height]}
      wavePreset="waveOnly"
      dismissPreset="leftX"
      accessibilityLabel={title}
      onClose={onClose}
    >
      <BottomSheetScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text role="heading" preset="title-4" weight="bold">
          {title}
        </Text>
        {children}
      </BottomSheetScrollView>
      {save && (
        <>
          <Divider />
          <View style={styles.footer}>
            <Button preset="fullWidthPrimary" text={save.text} onPress={save.onPress} />
          </View>
        </>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[5] },
  footer: { paddingVertical: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
});

/*
 * Provides the common frame for a checkout sheet: one fixed height, a title, scrolling content and
 * an optional save button. The caller owns the ref, and presents and closes the sheet through it.
 * Saving does not close the sheet by itself; that is up to the caller's handler.
 */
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
  save?: { text: string; disabled?: boolean; onPress(): void };
  /** The content brings its own margins. */
  isFullWidth?: boolean;
  /** When the sheet has gone. */
  onClose?(): void;
  children: ReactNode;
};

/** Changes one part of the booking that is being paid. */
export function CheckoutSheet({ forwardRef, title, height, save, isFullWidth, onClose, children }: Props) {
  // The footer sits outside the scroll view, so the save button stays in view however long the
  // content is. At full width the side margins move from the whole content to the title alone. The
  // save object is spread onto the button, so its keys must be names of button props.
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
      <BottomSheetScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, !isFullWidth && styles.margins]}
      >
        <Text role="heading" preset="title-4" weight="bold" style={isFullWidth && styles.margins}>
          {title}
        </Text>
        {children}
      </BottomSheetScrollView>
      {save && (
        <>
          <Divider />
          <View style={styles.footer}>
            <Button preset="fullWidthPrimary" {...save} />
          </View>
        </>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: presets[3], paddingBottom: presets[5] },
  margins: { paddingHorizontal: horizontalSpacing.midLarge },
  footer: { paddingVertical: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
});

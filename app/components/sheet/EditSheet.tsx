/*
 * Shows a modal sheet of one fixed height, with a heading and scrolling content, and a save button
 * beneath when the caller supplies one. The owner opens it through `forwardRef` and hears through
 * `onClose` that it has gone. Saving only calls the caller's `onPress`; closing the sheet
 * afterwards is left to the caller.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { presets, Text } from 'korvane';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Divider } from '@/components/primitives/Divider';
import { horizontalSpacing } from '@/components/theme/spacing';
import { BottomSheet } from './BottomSheet';
import type { SheetHandle } from './SheetHandle';

type EditSheetProps = {
  forwardRef: Ref<SheetHandle>;
  /**
   * Also read out as the name of the whole sheet.
   */
  title: string;
  /**
   * Nothing is drawn for a missing or empty one.
   */
  subtitle?: string;
  /** A share of the screen's height, such as "80%". */
  height: string;
  /** Without it there is nothing to save. */
  save?: { text: string; disabled?: boolean; onPress(): void };
  /** The content brings its own margins. */
  isFullWidth?: boolean;
  /** Called when the sheet has gone. */
  onClose?(): void;
  children: ReactNode;
};

/** Edits one part of something under review: an `EditTab` opens it. */
export function EditSheet({
  forwardRef,
  title,
  subtitle,
  height,
  save,
  isFullWidth,
  onClose,
  children,
}: EditSheetProps) {
  // The single snap point turns off sizing by content, so long content scrolls instead of raising
  // the sheet. The footer stands outside the scroll view and stays in sight. Taps on a button in
  // the content work while the keyboard is up, instead of merely closing it.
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
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, !isFullWidth && styles.margins]}
      >
        <View style={[styles.heading, isFullWidth && styles.margins]}>
          <Text role="heading" preset="title-4" weight="bold">
            {title}
          </Text>
          {!!subtitle && (
            <Text preset="subheadline" color="secondary">
              {subtitle}
            </Text>
          )}
        </View>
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

/**
 * `margins` goes to either the content or the heading, never both: with `isFullWidth` the children
 * reach the edges while the heading keeps its inset.
 */
const styles = StyleSheet.create({
  heading: { gap: presets[1] },
  content: { gap: presets[3], paddingBottom: presets[5] },
  margins: { paddingHorizontal: horizontalSpacing.midLarge },
  footer: { paddingVertical: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
});

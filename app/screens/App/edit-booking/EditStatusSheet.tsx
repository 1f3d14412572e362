/*
 * Shows the outcome of a request in a bottom sheet that is driven by the context alone. Setting
 * statusSheet there presents it; the button merely dismisses it, and the closing then runs the
 * stored onPress and clears the state.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { colors, presets } from 'korvane';
import { useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BottomSheet, Button, horizontalSpacing, LagunexSvg, type SheetHandle } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { useScreenHeight } from '@/components/utils/device/useScreenHeight';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';

/**
 * Looked up by statusType; the entry found is spread into the icon as its props.
 */
const PICTURES = {
  success: { icon: 'CheckFilled', color: colors['text-success'] },
  error: { icon: 'Alert', color: colors['text-danger'] },
} as const;

/** The outcome of whatever was sent, over every step of the flow. */
export function EditStatusSheet() {
  const { statusSheet, setStatusSheet } = useEditBookingContext();
  const sheet = useRef<SheetHandle>(null);
  const screenHeight = useScreenHeight();
  const { fontScale } = useWindowDimensions();
  // Two fifths of the screen, but at least 340 times the font scale and at most nine tenths. On a
  // height of 600 that gives 340 rather than 240; at a font scale of 2 the 680 is cut to 540.
  const height = Math.min(Math.max(screenHeight * 0.4, LEAST_HEIGHT * fontScale), screenHeight * 0.9);
  useEffect(() => {
    if (statusSheet) sheet.current?.present();
  }, [statusSheet]);

  // The action runs before the state is cleared, and a status without onPress is only cleared.
  // Otherwise the old outcome would stay in the context after the sheet has gone.
  function finish() {
    statusSheet?.onPress?.();
    setStatusSheet(undefined);
  }

  const picture = statusSheet && PICTURES[statusSheet.statusType];
  return (
    <BottomSheet
      isModal
      forwardRef={sheet}
      snapPoints={[height]}
      dismissPreset="leftX"
      backdropBehavior="close"
      accessibilityLabel={statusSheet?.title}
      // Once, when the sheet has gone, whatever has closed it.
      onClose={finish}
    >
      <BottomSheetScrollView contentContainerStyle={styles.body} showsVerticalScrollIndicator={false}>
        {picture && <LagunexSvg {...picture} width={56} height={56} />}
        <CentredText role="heading" preset="title-4" weight="bold">
          {statusSheet?.title}
        </CentredText>
        <CentredText color="secondary">{statusSheet?.description}</CentredText>
      </BottomSheetScrollView>
      <View style={styles.footer}>
        <Button
          preset="fullWidthPrimary"
          text={statusSheet?.ctaText ?? 'Okay'}
          style={statusSheet?.statusType !== 'success' && styles.plain}
          onPress={() => sheet.current?.dismiss()}
        />
      </View>
    </BottomSheet>
  );
}

/** On a small phone, or in large type, the words would lie out of sight. */
const LEAST_HEIGHT = 340;

const styles = StyleSheet.create({
  body: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  footer: { paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[3] },
  plain: { backgroundColor: colors['gray-dark'] },
});

/*
 * Presents a sheet about all-in prices once three conditions hold together: such pricing applies,
 * the sheet has not been recorded as dismissed, and this screen is in front. An effect opens it
 * through a ref and records it in the sheets store straight away. The backdrop, the cross and the
 * button can each close it, and none of them has to record anything.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, LagunexSvg, moderateScale, type SheetHandle } from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { SheetCross } from '@/components/sheet/parts/SheetCross';
import { useIsInFront } from '@/components/sheet/queue/useIsInFront';
import { sheetsStore, useSheetsStore } from '@/core/stores/sheetsStore';
import { useIsInAllPricing } from '@/domain/pricing/isInAllPricing';

/**
 * The same name is used to read and to write the record. Under a changed name, the sheet would
 * count as not yet shown.
 */
const NAME = 'all-in-pricing-v2';

/** Explains all-in prices the first time that they are shown. */
export function AllInPricingSheet() {
  const sheet = useRef<SheetHandle>(null);
  const { bottom } = useSafeAreaInsets();
  const isInAllIn = useIsInAllPricing();
  const wasShown = useSheetsStore((state) => state.isSheetDismissed(NAME));
  // Explore stays mounted while a membership is bought on another tab.
  const isInFront = useIsInFront();
  // Derived on each render, so a sheet that is held back by another tab becomes due when this
  // screen comes to the front.
  const isDue = isInAllIn && !wasShown && isInFront;
  // The ref is read at the press; before the sheet is mounted, the call does nothing.
  const dismiss = () => sheet.current?.dismiss();

  // Recorded on presenting, not on closing, so a sheet that is never closed by hand still counts
  // as shown. When the record turns isDue false, the effect runs again and returns early, which
  // leaves the open sheet alone.
  useEffect(() => {
    if (!isDue) return;
    sheet.current?.present();
    sheetsStore.getState().pushFirstTimeSheet({ name: NAME, isDismissed: true });
  }, [isDue]);

  return (
    <CustomSheet
      sheetRef={sheet}
      hideHandle
      hideSpacing
      backdropPressBehavior="close"
      accessibilityLabel="Prices"
    >
      <View style={[styles.body, { paddingBottom: bottom + presets[4] }]}>
        <SheetCross onPress={dismiss} style={styles.close} />
        <View style={styles.message}>
          <LagunexSvg icon="AllInPricing" width={moderateScale(112)} height={moderateScale(130)} />
          <Text preset="headline" color="secondary" style={styles.words}>
            Now you'll see one price for your Deze, all fees included.
          </Text>
        </View>
        <Touchable onPress={dismiss} style={styles.button}>
          <Text weight="bold" color="white">
            Got it
          </Text>
        </Touchable>
      </View>
    </CustomSheet>
  );
}

/**
 * The const assertion keeps the literal types that the style properties ask for; as plain strings
 * they would not fit once spread.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  body: { paddingTop: presets[2] },
  close: { alignSelf: 'flex-end', margin: presets[2], marginRight: presets[3] },
  message: { ...centred, gap: presets[3], paddingHorizontal: horizontalSpacing.massive },
  words: { textAlign: 'center' },
  button: {
    ...centred,
    minHeight: presets[6],
    marginTop: presets[4],
    marginHorizontal: horizontalSpacing.midLarge,
    borderRadius: radius.full,
    backgroundColor: colors['accent-950'],
  },
});

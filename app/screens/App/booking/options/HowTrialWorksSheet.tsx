/*
 * Shows a modal sheet that explains how the trial of a pass works. The caller owns the ref and
 * opens the sheet through it. Of the offer, only the pricing and the host's pass go on to
 * TrialExplained; its lists of other passes are not read here.
 */
import { presets } from 'korvane';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSheet, type SheetHandle } from '@/components';
import { TrialExplained } from '@/domain/passes/upsell/TrialExplained';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';

type Props = { sheetRef: RefObject<SheetHandle | null>; offer: UpsellPassInfo };

export function HowTrialWorksSheet({ sheetRef, offer }: Props) {
  return (
    <CustomSheet
      isModal
      canClose
      useScrollView
      addHorizontalSpacing
      handleComponent={null}
      snapPoints={['90%']}
      sheetRef={sheetRef}
      accessibilityLabel="How your Vedu Zivu trial works"
    >
      <View style={styles.body}>
        <TrialExplained pricing={offer.passPricing} pass={offer.hostPass} />
      </View>
    </CustomSheet>
  );
}

const styles = StyleSheet.create({ body: { gap: presets[3], paddingBottom: presets[4] } });

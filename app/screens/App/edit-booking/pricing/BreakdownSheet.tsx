/*
 * Shows the price sections of a changed booking in a modal sheet that takes up 65% of the height
 * and scrolls when they need more. It keeps no state: the parent opens it through the handle in
 * `forwardRef` and passes the price in.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { presets } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet, type SheetHandle } from '@/components';
import { PriceSummary } from '@/domain/price-breakdown/PriceSummary';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';

type Props = { forwardRef: Ref<SheetHandle>; price: PricingSummaryResult; isHost: boolean };

/** All that the changed booking costs, line by line. */
export function BreakdownSheet({ forwardRef, price, isHost }: Props) {
  // Added to the padding below the list, so that its last line can be scrolled clear of the
  // system's bottom edge.
  const { bottom } = useSafeAreaInsets();

  return (
    <BottomSheet
      isModal
      forwardRef={forwardRef}
      snapPoints={['65%']}
      wavePreset="waveOnly"
      dismissPreset="leftX"
      backdropBehavior="close"
      accessibilityLabel="Price breakdown"
    >
      <BottomSheetScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + presets[3] }]}
      >
        <PriceSummary showTitle showInfo isHost={isHost} sections={price.sections} />
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });

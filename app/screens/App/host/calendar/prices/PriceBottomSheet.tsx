/*
 * Lays out a modal sheet with a heading, a picker for the percentage and a part that saves it. The
 * picker and the saving part exchange nothing through this component: it only passes onSave and
 * loading on to the latter. The caller opens the sheet through forwardRef.
 */
import { presets } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { SheetHeading } from '@/components/sheet/parts/SheetHeading';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { useSnapPoints } from '@/components/sheet/useSnapPoints';
import { horizontalSpacing } from '@/components/theme/spacing';
import { SegmentService } from '@/core/analytics/SegmentService';
import { type PriceChange, PriceModifierInfo } from './PriceModifierInfo';
import { PriceModifierSelector } from './PriceModifierSelector';

const TITLE = 'Set discount or surge';
const CONTENT_HEIGHT = 472;

type Props = { forwardRef: Ref<SheetHandle>; onSave(change: PriceChange): void; loading: boolean };

/** Lets the host choose a discount or surge for the selected days. */
export function PriceBottomSheet({ forwardRef, onSave, loading }: Props) {
  // The same handle goes to BottomSheet and is used by close below.
  const sheet = useSheetHandle(forwardRef);
  const snapPoints = useSnapPoints(55, CONTENT_HEIGHT);

  // Runs from the heading's close button; a tap on the backdrop is left to BottomSheet and doesn't
  // pass through here. Without an analytics client the event is skipped and the sheet is still
  // dismissed.
  const close = () => {
    SegmentService.client?.hostCalendarCloseApplyDiscountOrBoost({});
    sheet.current?.dismiss();
  };

  return (
    <BottomSheet
      isModal
      fixFontScaling
      forwardRef={sheet}
      snapPoints={snapPoints}
      accessibilityLabel={TITLE}
      backdropBehavior="close"
      // The sheet's own drag gesture would swallow the picker's swipes.
      enableContentPanningGesture={false}
    >
      <View style={styles.sheet}>
        <SheetHeading title={TITLE} onClose={close} />
        <PriceModifierSelector />
        <View style={styles.margins}>
          <PriceModifierInfo onSave={onSave} loading={loading} />
        </View>
      </View>
    </BottomSheet>
  );
}

/**
 * The spare height is spread between the three parts. The picker stays outside the margins, so it
 * can use the full width.
 */
const styles = StyleSheet.create({
  sheet: { flexGrow: 1, justifyContent: 'space-between', paddingBottom: presets[3] },
  margins: { paddingHorizontal: horizontalSpacing.midLarge },
});

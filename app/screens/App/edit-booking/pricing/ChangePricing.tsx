import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { colors, presets, Text } from 'korvane';
import { type ReactNode, type Ref, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet, DotsLoader, LoadFailure, type SheetHandle } from '@/components';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { needsCard } from '@/domain/booking-changes/sending/needsCard';
import type { GuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { PriceSummary } from '@/domain/price-breakdown/PriceSummary';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';
import { EditPaymentSources } from './EditPaymentSources';
import { LinkedHeading } from './LinkedHeading';

type Props = {
  change: GuestPriceDifference;
  /** Nothing more is to be paid from here. */
  isSettled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** What the change is for, where that is no part of the amounts below. */
  purpose?: ReactNode;
  /** The amounts, as a guest or a host is to see them. */
  children: ReactNode;
  /** Shown even where the price stays as it is. */
  notice?: ReactNode;
};

/** What a change does to the money. Nothing where the guest's price stays as it is. */
export function ChangePricing({ change, isSettled = false, style, purpose, children, notice }: Props) {
  const { currentUserIsHost: isHost, editInProgress } = useEditBookingContext();
  const breakdown = useRef<SheetHandle>(null);
  const { lastCharges, newDeposit, loading, price } = change;

  if (change.hasFailed)
    return (
      <View style={style}>
        <LoadFailure message="The price could not be loaded." onRetry={change.retry} />
      </View>
    );
  if (lastCharges === undefined)
    return loading ? (
      <View style={style}>
        <DotsLoader size={8} style={styles.loader} />
      </View>
    ) : null;
  // Credits that go back are no part of the guest's price.
  const hasAmounts = lastCharges !== 0 || !!purpose;
  if (!hasAmounts && !notice) return null;

  const isPaid = !isHost && !isSettled && (lastCharges > 0 || newDeposit > 0);
  return (
    <View style={[styles.block, style]}>
      {hasAmounts && (
        <View aria-busy={loading} style={[styles.amounts, loading && styles.outdated]}>
          {purpose && <View style={styles.purpose}>{purpose}</View>}
          <LinkedHeading
            link="View breakdown"
            aria-label="View price breakdown"
            disabled={editInProgress}
            onPress={() => breakdown.current?.present()}
          >
            <Text preset="headline">{isHost ? 'Earnings' : 'Pay'}</Text>
          </LinkedHeading>
          {children}
        </View>
      )}
      {notice}
      {isPaid && (
        <EditPaymentSources newCharges={lastCharges} cardsAlone={needsCard(newDeposit, lastCharges)} />
      )}
      <BreakdownSheet forwardRef={breakdown} price={price} isHost={isHost} />
    </View>
  );
}

type BreakdownSheetProps = { forwardRef: Ref<SheetHandle>; price: PricingSummaryResult; isHost: boolean };

/** All that the changed booking costs, line by line. */
function BreakdownSheet({ forwardRef, price, isHost }: BreakdownSheetProps) {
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

const styles = StyleSheet.create({
  loader: { alignSelf: 'center', marginVertical: presets[4] },
  block: { gap: presets[3] },
  amounts: { gap: presets[2] },
  // The next price is on its way.
  outdated: { opacity: 0.4 },
  purpose: {
    paddingVertical: presets[3],
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  content: { flexGrow: 1 },
});

/*
 * Fills the sheet that explains a cancellation: its date, any refund, the reasons, and the policy
 * that applied. One call to getReservationInfoDetails supplies these parts for the viewer's role,
 * and Refund and DetailItems draw them. Asking the host for a refund leads out of the sheet to
 * another screen, through a callback that only the policy box receives.
 */
import { colors, presets, Text } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CustomSheet,
  Divider,
  LagunexSvg,
  moderateScale,
  type SheetHandle,
  useAppNavigation,
} from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { useReservationContext } from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import { type DetailItem, getReservationInfoDetails, type RefundDetails } from './getReservationInfoDetails';

type Props = {
  sheetRef: Ref<SheetHandle>;
  reservation: Reservation;
  isPartnershipReservation: boolean;
};

/** Why a booking was cancelled, and what became of the money. */
export function CancelledBookingInfoSheet({ sheetRef, reservation, isPartnershipReservation }: Props) {
  // The parent presents the sheet through sheetRef; this handle lets the sheet also dismiss
  // itself.
  const sheet = useSheetHandle(sheetRef);
  const navigation = useAppNavigation();
  const { isHost } = useReservationContext();
  // Read from the same function and role as the notice that opens the sheet, so that the two
  // agree.
  const details = getReservationInfoDetails(reservation, isHost);
  const { cancellationRefund: refund, cancellationPolicy: policy } = details;
  const title = `Booking #${reservation.id} was cancelled`;

  // The sheet is dismissed before the navigation, as nothing else here closes it when the guest
  // moves on.
  const requestRefund = () => {
    sheet.current?.dismiss();
    navigation.navigate('InitiateRefund', { reservation });
  };

  // A partnership reservation hides the policy box, and with it the way to request a refund; the
  // refund and the reasons are still told.
  return (
    <CustomSheet
      isModal
      enableDynamicResize
      useScrollView
      canClose
      addHorizontalSpacing
      overrideBounces={false}
      handleComponent={null}
      sheetRef={sheet}
      accessibilityLabel={title}
    >
      <View style={styles.content}>
        <View>
          <Text role="heading" preset="headline" weight="bold">
            {title}
          </Text>
          <Text preset="subheadline" color="secondary">
            {details.cancellationDate}
          </Text>
        </View>
        {refund && <Refund {...refund} />}
        <DetailItems items={details.cancellationDetails} />
        {policy && !isPartnershipReservation && (
          <DetailItems items={policy} onRequestRefund={requestRefund} />
        )}
      </View>
    </CustomSheet>
  );
}

/**
 * One row for each way the money went back. The icon doubles as the key, so no two ways in a
 * refund may share one.
 */
function Refund({ title, details }: RefundDetails) {
  return (
    <View style={styles.refund}>
      <Text preset="subheadline" weight="bold">
        {title}
      </Text>
      {details.map(({ icon, description }) => (
        <View key={icon} style={styles.way}>
          <LagunexSvg icon={icon} width={32} height={32} />
          <Text preset="subheadline" color="secondary" style={styles.words}>
            {description}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The callback may be left out only where no item has showUserCanRequestRefund set, or the link
 * would be drawn and do nothing.
 */
type DetailItemsProps = { items: readonly DetailItem[]; onRequestRefund?(): void };

/** Titled texts in one box. */
function DetailItems({ items, onRequestRefund }: DetailItemsProps) {
  // Items without words are dropped before the indexes are given out. If the first of three is
  // empty, the second gets index 0 and the box does not open with a divider.
  const told = items.filter(({ description }) => description);
  // Without this, a grey padded box would remain with nothing in it.
  if (told.length === 0) return null;

  // Titles are the keys, so they have to differ within one box.
  return (
    <View style={styles.box}>
      {told.map(({ title, description, showUserCanRequestRefund }, index) => (
        <View key={title} style={styles.item}>
          {index > 0 && <Divider style={styles.divider} />}
          <Text preset="subheadline" weight="bold">
            {title}
          </Text>
          <Text preset="subheadline" color="secondary">
            {description}
          </Text>
          {showUserCanRequestRefund && (
            <Text preset="subheadline" color="secondary" style={styles.request}>
              You may request a refund from the Host up to 48 hours after the cancellation. Refunds are at the
              Host's sole discretion.{' '}
              <Text preset="subheadline" color="text-accent" role="link" onPress={onRequestRefund}>
                Click{' '}
                <Text preset="subheadline" weight="bold" color="text-accent">
                  here
                </Text>{' '}
                to proceed
              </Text>
            </Text>
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * The space below a divider is its margin plus the item's own gap: (presets[3] - presets[1]) +
 * presets[1] = presets[3]. That equals the box's gap above it, so a change to one of them needs
 * the others changed too.
 */
const styles = StyleSheet.create({
  content: { gap: presets[3], paddingBottom: presets[3] },
  refund: {
    gap: presets[3],
    padding: presets[3],
    borderRadius: moderateScale(8),
    backgroundColor: colors['neutralLight-200'],
  },
  way: { flexDirection: 'row', gap: presets[2] + presets[1] },
  words: { flex: 1 },
  box: {
    gap: presets[3],
    padding: presets[3],
    borderRadius: moderateScale(8),
    backgroundColor: colors['neutralLight-200'],
  },
  item: { gap: presets[1] },
  divider: { marginBottom: presets[3] - presets[1], backgroundColor: colors['neutralLight-400'] },
  request: { marginTop: presets[2] },
});

/*
 * Asks one question before a partnership reservation is cancelled, sends the request, and tells
 * how it went. The page's data is refreshed before the answer is interpreted, and only then does
 * the answer decide whether the sheet closes. A refusal is logged and leaves the question open for
 * another try; otherwise the sheet is dismissed and the parent is told.
 */
import { colors, presets, Text } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  Button,
  DotsLoader,
  DoubleTapGuard,
  horizontalSpacing,
  type SheetHandle,
  ToastTypes,
  useSubmit,
} from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import type { MutationAnswer } from '@/core/graphql/readMutationAnswer';
import { Logger } from '@/core/logging/Logger';
import { showToast } from '@/core/toast/showToast';
import { tellUndone } from '@/core/toast/tellRefusal';
import { tellQuicker } from '@/domain/reservations/cancellation/tellQuicker';
import { useCancelReservation } from '@/domain/reservations/cancellation/useCancelReservation';
import type { Reservation } from '@/domain/reservations/reservationDetails';

type Props = {
  sheetRef: Ref<SheetHandle>;
  reservationId: string;
  isHost: boolean;
  refresh(): Promise<Reservation | undefined>;
  onCancelled(): void;
};

/** A partner's programme has no terms of cancellation, so one question is enough. */
export function ConfirmCancelPartnershipReservation({
  sheetRef,
  reservationId,
  isHost,
  refresh,
  onCancelled,
}: Props) {
  const sheet = useSheetHandle(sheetRef);
  // Added to the sheet's lower padding, so the last button keeps clear of the system's bar at the
  // bottom edge.
  const { bottom } = useSafeAreaInsets();
  const cancelReservation = useCancelReservation();

  // The second value is true while the request and the refresh are running, and puts the loader
  // over the sheet.
  const [cancel, isCancelling] = useSubmit(async () => {
    const answer = await cancelReservation({
      booking_id: Number(reservationId),
      cancel_reason: 'Other',
      cancel_reason_message: `${isHost ? 'Host' : 'Guest'} cancelled the partnership reservation`,
    });
    // Awaited whatever the answer was, because a refusal can also mean that the reservation shown
    // is out of date.
    await refresh();
    // When `tellQuicker` returns true, neither the refusal nor the success message below is used,
    // yet the sheet still closes and `onCancelled` still runs.
    if (!tellQuicker(answer)) {
      // Returning here skips the dismissal and `onCancelled`, so the question stays and can be
      // answered again.
      if (tellUndone(answer)) return report(answer);
      showToast({ type: ToastTypes.API_SUCCESS, text1: 'Reservation cancelled' });
    }
    sheet.current?.dismiss();
    onCancelled();
  });

  return (
    <CustomSheet sheetRef={sheet} backdropPressBehavior="close" accessibilityLabel="Cancel Reservation">
      <View style={[styles.body, { paddingBottom: bottom + presets[3] }]}>
        <Text role="heading" preset="headline" weight="bold" style={styles.centred}>
          Are you sure you want to cancel this reservation?
        </Text>
        <Text color="secondary" style={styles.centred}>
          This action cannot be undone.
        </Text>
        <Button
          preset="fullWidthPrimary"
          text="Keep Reservation"
          onPress={() => sheet.current?.dismiss()}
          style={styles.keep}
        />
        <DoubleTapGuard>
          <Button
            preset="fullWidthGhost"
            text="Cancel Reservation"
            textStyle={{ color: colors['text-secondary'] }}
            onPress={cancel}
          />
        </DoubleTapGuard>
      </View>
      {isCancelling && (
        <View style={styles.cover}>
          <DotsLoader />
        </View>
      )}
    </CustomSheet>
  );
}

/**
 * The replacement text is used only for a null or undefined message; an empty one is logged as it
 * is.
 */
function report({ message }: MutationAnswer) {
  Logger.ddReport({
    name: 'Error cancelling the reservation',
    message: `There was an error cancelling the reservation \n ${message ?? 'No answer came.'}`,
  });
}

/**
 * `cover` is rendered after the body and fills the sheet with opaque white, so neither button can
 * be seen or pressed while the request runs.
 */
const styles = StyleSheet.create({
  body: { gap: presets[1], paddingTop: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  centred: { textAlign: 'center' },
  keep: { marginTop: presets[3] },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
});

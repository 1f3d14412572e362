/*
 * Asks why a refund is wanted and passes the answer on to the `RefundDetails` screen. The
 * reservation arrives as a route param, and whether the viewer is its guest decides both the
 * question and the list of reasons. The picked reason is held in local state, and Next hands its
 * label on with the same reservation.
 */
import { colors, presets, radius } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, horizontalSpacing, ReasonSelect, ScreenLayout } from '@/components';
import type { ScreenProps } from '@/core/navigation/routes';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { type CancelReason, refundRasons } from '@/domain/bookings/reasons/cancelReasons';
import { isOwnBooking, type RefundReservation } from './RefundReservation';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SelectRefundReason: { reservation: RefundReservation };
  }
}

export function RefundReasons({ route }: ScreenProps<'SelectRefundReason'>) {
  const { reservation } = route.params;
  const navigation = useAppNavigation();
  // Undefined until an option is picked, and Next stays disabled for that long, so a press has a
  // label to pass on.
  const [reason, setReason] = useState<CancelReason>();
  // With nobody signed in this is false, and the host's wording and reasons are shown.
  const isGuest = isOwnBooking(reservation);
  const title = isGuest ? 'Why are you asking for a refund?' : 'Why are you refunding?';

  return (
    <ScreenLayout
      preset="fixed"
      headerPreset="largeBold"
      title={title}
      titlePresetOverride="title-2"
      addHorizontalSpacing
      footer={
        <View style={styles.footer}>
          <Button
            preset="fullWidthPrimary"
            text="Next"
            disabled={!reason}
            style={styles.button}
            onPress={() => navigation.navigate('RefundDetails', { reservation, reason: reason?.label })}
          />
        </View>
      }
    >
      <ReasonSelect
        reasons={refundRasons[isGuest ? 'guest' : 'host']}
        randomizeReasons
        selectedBackgroundColor={colors['accent-500']}
        accessibilityLabel={title}
        onSelect={setReason}
      />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  footer: { paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  button: { borderRadius: radius.sm },
});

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

const TITLE = 'Why are you refunding?';

export function RefundReasons({ route }: ScreenProps<'SelectRefundReason'>) {
  const { reservation } = route.params;
  const navigation = useAppNavigation();
  const [reason, setReason] = useState<CancelReason>();

  return (
    <ScreenLayout
      preset="fixed"
      headerPreset="largeBold"
      title={TITLE}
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
        reasons={refundRasons[isOwnBooking(reservation) ? 'guest' : 'host']}
        randomizeReasons
        selectedBackgroundColor={colors['accent-500']}
        accessibilityLabel={TITLE}
        onSelect={setReason}
      />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  footer: { paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  button: { borderRadius: radius.sm },
});

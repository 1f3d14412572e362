/*
 * Lets a guest set a booking length on a slider in a sheet. The caller holds the confirmed length,
 * while an inner component keeps the one being tried and hands it over only when the button is
 * pressed, after which the sheet closes.
 */
import { Button, presets, Text } from 'korvane';
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, type SheetHandle } from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { LengthSlider, writeHours } from './LengthSlider';

type Props = {
  sheetRef: Ref<SheetHandle>;
  /** In hours. */
  bookingLength: number;
  minBookingLength: number;
  onSetBookingLength(hours: number): void;
};

/** Sets the length of a booking, once it is confirmed. */
export function BookingLengthSelectorSheet({ sheetRef, ...length }: Props) {
  // The sheet has to dismiss itself, and the caller's ref may be a function, which has no
  // `current` to do that through.
  const sheet = useSheetHandle(sheetRef);
  return (
    <CustomSheet
      sheetRef={sheet}
      hideHandle
      backdropPressBehavior="close"
      accessibilityLabel="Booking length"
    >
      <PendingLength
        key={length.bookingLength}
        {...length}
        onSetBookingLength={(hours) => {
          length.onSetBookingLength(hours);
          sheet.current?.dismiss();
        }}
      />
    </CustomSheet>
  );
}

function PendingLength({ bookingLength, minBookingLength, onSetBookingLength }: Omit<Props, 'sheetRef'>) {
  const { bottom } = useSafeAreaInsets();
  // State takes its first value only on mount, so the key above mounts this afresh when the
  // confirmed length changes. Without it the slider would stay at the old one. A length that is
  // tried but not confirmed never reaches the caller.
  const [pending, setPending] = useState(bookingLength);

  return (
    <View style={[styles.body, { paddingBottom: bottom + presets[3] }]}>
      <Text role="heading" aria-live="polite" preset="title-3" weight="bold">
        {writeHours(pending)} booking
      </Text>
      <LengthSlider length={pending} minBookingLength={minBookingLength} onChange={setPending} />
      <Button
        size="lg"
        buttonStyle="capsule"
        fullWidth
        typographyProps={{ weight: 'bold' }}
        onPress={() => onSetBookingLength(pending)}
      >
        Set booking length
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: presets[4], paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
});

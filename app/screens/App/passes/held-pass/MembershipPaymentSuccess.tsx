/*
 * Tells the guest in a sheet that a pass is active. The wording depends on whether a payment
 * method was replaced or the pass was bought, and the message is fitted to the kind of space. The
 * caller presents the sheet through `sheetRef`; the button and a press on the backdrop close it.
 */
import { presets } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, horizontalSpacing, type SheetHandle } from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { CentredText } from '@/components/text/CentredText';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import type { ListingTypeName } from '@/core/enums/listing';

/**
 * Both variants keep the same keys, so that one destructuring serves either. A variant without an
 * emoji sets `icon` to `undefined`, and its element is left out.
 */
const paymentSuccessVariants = {
  payment: {
    icon: '🎉',
    title: 'Your payment method is updated',
    message: 'Your payment was processed successfully and your Pass is active now. Enjoy your bookings!',
    button: 'Awesome!',
  },
  purchase: {
    icon: undefined,
    title: 'Your Pass is active now',
    message: 'You can now use your hours to continue booking pools.',
    button: 'Done',
  },
};

type Props = {
  sheetRef: Ref<SheetHandle>;
  isPayment?: boolean;
  /** The kind of space that the pass is for. */
  space: ListingTypeName;
};

/** A pass can be used again. */
export function MembershipPaymentSuccess({ sheetRef, isPayment = false, space }: Props) {
  // The component needs a handle for its own button, while the caller's `sheetRef` has to open the
  // same sheet.
  const sheet = useSheetHandle(sheetRef);
  const { bottom } = useSafeAreaInsets();
  // `isPayment` defaults to false, so a caller who leaves it out gets the purchase wording. The
  // title also serves as the label of the sheet.
  const { icon, title, message, button } = paymentSuccessVariants[isPayment ? 'payment' : 'purchase'];

  // The bottom inset is added to the padding, which keeps the button clear of the system's home
  // indicator. The emoji is decoration and is hidden from screen readers.
  return (
    <CustomSheet
      sheetRef={sheet}
      hideHandle
      hideSpacing
      backdropPressBehavior="close"
      accessibilityLabel={title}
    >
      <View style={[styles.body, { paddingBottom: bottom + presets[3] }]}>
        {icon && (
          <CentredText aria-hidden preset="title-1">
            {icon}
          </CentredText>
        )}
        <CentredText role="heading" preset="title-3" weight="bold">
          {title}
        </CentredText>
        <CentredText preset="subheadline" color="secondary">
          {wordForSpace(message, space)}
        </CentredText>
        <Button
          preset="fullWidthBlue"
          text={button}
          style={styles.button}
          onPress={() => sheet.current?.dismiss()}
        />
      </View>
    </CustomSheet>
  );
}

const styles = StyleSheet.create({
  body: { gap: presets[2], paddingTop: presets[5], paddingHorizontal: horizontalSpacing.midLarge },
  button: { marginTop: presets[3] },
});

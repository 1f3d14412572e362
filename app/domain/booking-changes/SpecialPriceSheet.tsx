/*
 * Lets a host type a price, turns the text into an amount and hands that to `customSetPrice` or,
 * without one, to the checkout store. The sheet's own state is just the text: the amount, the
 * error and whether the buttons are enabled are worked out from it on each render. "Set price"
 * passes the amount on and leaves the sheet open, while a save also sends an event and closes it.
 * The summary shows the sections it is given, so new totals appear once the owner passes them
 * down.
 */
import { colors, presets, Text } from 'korvane';
import { type ComponentProps, type Ref, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Button, type SheetHandle, TextField } from '@/components';
import { FieldError } from '@/components/form/parts/FieldError';
import { EditSheet } from '@/components/sheet/EditSheet';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { SegmentService } from '@/core/analytics/SegmentService';
import { Localization } from '@/core/localization/Localization';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { NO_AMOUNT, parseAmount } from '@/domain/listing-pricing/parseAmount';
import { PriceSummary } from '@/domain/price-breakdown/PriceSummary';
import { getTrackingAttributes } from './getTrackingAttributes';

type Props = {
  forwardRef: Ref<SheetHandle>;
  listing?: { country_code?: string | null };
  sections: ComponentProps<typeof PriceSummary>['sections'];
  /** What it costs now, once that is known. */
  basePrice?: number;
  loadingPrice: boolean;
  /** Takes the place of the checkout's own custom price. */
  customSetPrice?(price?: number): void;
  /** The booking has a special offer already. */
  isUpdateFlow?: boolean;
  isHost?: boolean;
  /**
   * Goes into the tracked event and nowhere else.
   */
  bookingId: number;
};

/**
 * The limit itself is allowed: 20000 passes, 20000.01 doesn't.
 */
const MOST = 20_000;

/** A host names a price of their own, and sees what it comes to. */
export function SpecialPriceSheet({
  forwardRef,
  listing,
  sections,
  basePrice,
  loadingPrice,
  customSetPrice,
  isUpdateFlow = false,
  isHost,
  bookingId,
}: Props) {
  // A save closes the sheet from inside, so a handle is needed here as well as in the owner's
  // `forwardRef`.
  const sheet = useSheetHandle(forwardRef);
  const setCustomPrice = useCheckoutStore((state) => state.setCustomPrice);
  const setPrice = customSetPrice ?? setCustomPrice;
  const { formatCurrency } = Localization(listing?.country_code);
  /** Unset until something is typed. */
  const [text, setText] = useState<string>();
  // Undefined both before any typing and for text that can't be read, such as "1.200,50". `amount`
  // below tells the two apart, as undefined and 0.
  const typed = text === undefined ? undefined : parseAmount(text);
  // Neither button takes a 0, which stands for an emptied field, too.
  const amount = text === undefined ? undefined : (typed ?? 0);
  const isTooMuch = amount !== undefined && amount > MOST;
  // The limit comes first. An emptied field gets no message, though it counts as 0 and disables
  // both buttons.
  const problem = isTooMuch
    ? `Price can't exceed ${formatCurrency(MOST)}`
    : text?.trim() && typed === undefined
      ? NO_AMOUNT
      : undefined;
  // Formatted even while `basePrice` is unknown, but the subtitle is left out then, so the result
  // isn't shown.
  const current = formatCurrency(basePrice, { showZeroCents: true });
  const regular = isUpdateFlow
    ? `Would you like to update the price of your special offer? Your current price is ${current}`
    : `Your regular price is ${current}`;

  // Runs with an amount that is neither 0 nor above the limit, as the button is disabled
  // otherwise. An unknown base price is tracked as 0.
  function save() {
    SegmentService.client?.hostSavedSpecialPrice(getTrackingAttributes(basePrice ?? 0, amount, bookingId));
    setPrice(amount);
    sheet.current?.dismiss();
  }

  return (
    <EditSheet
      forwardRef={sheet}
      title={isUpdateFlow ? 'Update price?' : 'Set a custom price'}
      subtitle={basePrice === undefined ? undefined : regular}
      height="90%"
      save={{ text: 'Save custom price', disabled: !amount || isTooMuch, onPress: save }}
    >
      <View style={styles.entry}>
        <AmountField text={text} isTooMuch={isTooMuch} onChangeText={setText} />
        <Button
          preset="mediumPrimary"
          text="Set price"
          disabled={isTooMuch || (amount !== undefined && amount < 1)}
          onPress={() => {
            // Unlike a save, this leaves the sheet open, so the keyboard has to be put away here
            // to uncover the summary.
            Keyboard.dismiss();
            setPrice(amount);
          }}
        />
      </View>
      <FieldError message={problem} style={styles.problem} />
      <PriceSummary
        isCondensed
        hidePriceBreakdownOpener
        showInfo
        isHost={isHost}
        sections={sections}
        loading={loadingPrice}
      />
    </EditSheet>
  );
}

type AmountFieldProps = { text?: string; isTooMuch: boolean; onChangeText(text: string): void };

/**
 * An uncontrolled field: typing goes out through `onChangeText`, and the `text` that comes back
 * sets nothing but the first value. Mounted anew, the field starts from the last text.
 */
function AmountField({ text, isTooMuch, onChangeText }: AmountFieldProps) {
  // Kept as it was on opening: Android writes each new default value over what is being typed.
  const [defaultValue] = useState(text);
  return (
    <TextField
      isBottomSheet
      preset="rounded"
      keyboardType="decimal-pad"
      accessibilityLabel="Special price"
      adornment={
        <Text weight="bold" color={isTooMuch ? 'red' : 'primary'}>
          $
        </Text>
      }
      defaultValue={defaultValue}
      onChangeText={onChangeText}
      wrapperStyle={styles.field}
      inputStyle={isTooMuch && styles.tooMuch}
    />
  );
}

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  field: { flex: 1 },
  // What stands below stays where it is when the error comes.
  problem: { minHeight: 22 },
  tooMuch: { color: colors['text-danger'] },
});

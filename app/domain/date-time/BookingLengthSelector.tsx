/*
 * Works out one booking length from what the guest set, what the caller asked for and what the day
 * has room for, and offers the times for it. The length is derived anew in each render, and state
 * holds only what the guest set. `ExperimentalDayTimes` gets that length with the slots it was
 * fitted to. The slider changes it at once when it is drawn in place, while in the sheet it moves
 * a draft that counts once it is confirmed.
 */
import { Button, colors, presets, Slider, Text, Touchable } from 'korvane';
import { type Ref, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, LagunexSvg, type SheetHandle } from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { writeDay } from '@/components/utils/time/writeTime';
import { TIC_OPTIONS } from '@/core/constants';
import { ListingType } from '@/core/enums/listing';
import type { TimeSlot } from '@/domain/availability/spanSlots';
import { OffPeakSmartPricingBanner } from '@/domain/pricing/smart/OffPeakSmartPricingBanner';
import type { ParsedSmartPricingDisplay } from '@/domain/pricing/smart/parseSmartPricingDisplay';
import { SmartPricingBannerTestIds } from '@/domain/pricing/smart/SmartPricingBannerTestIds';
import { haptics } from '@/platform/haptics';
import {
  fitLength,
  getMinBookingLength,
  LENGTH_STEP,
  MAX_HOURS,
  wishLength,
  withoutMidnight,
} from './length/bookingLength';
import { ExperimentalDayTimes } from './length/ExperimentalDayTimes';
import { useIsLow } from './length/useIsLow';
import type { PickerListing } from './PickerListing';
import { useCallersHours } from './useCallersHours';
import { useDayOffer } from './useDayOffer';

export type BookingLengthSelectorProps = {
  listing: PickerListing;
  timeSlots: readonly TimeSlot[];
  /**
   * While it is true the slots aren't used to fit the length.
   */
  loading: boolean;
  /**
   * Decimal hours: 9.5 is 9:30.
   */
  selectedTimes?: { start?: number; end?: number };
  /**
   * In hours. It goes before the length that `selectedTimes` would give.
   */
  selectedDuration?: number;
  selectedDate?: string;
  /**
   * Opens the slider under the heading instead of presenting another sheet.
   */
  isSheet?: boolean;
  offPeakPricing?: ParsedSmartPricingDisplay | null;
};

/** Keeps the height of the line until there is a day to show. */
const EMPTY_LINE = '\u00a0';
/** Of the heading's row in a low window. */
const LOW_ROW_HEIGHT = 28;

/** Asks for the length of a booking first, and then for one of the times at which it fits. */
export function BookingLengthSelector({
  listing,
  timeSlots,
  loading,
  selectedTimes: { start, end } = {},
  selectedDuration,
  selectedDate,
  isSheet = false,
  offPeakPricing,
}: BookingLengthSelectorProps) {
  useCallersHours({ start, end });
  // Used when `isSheet` is false. Otherwise the sheet below is mounted but not presented from
  // here.
  const sheet = useRef<SheetHandle>(null);
  const [isSliderOpen, setSliderOpen] = useState(false);
  const isLow = useIsLow();
  const headingPreset = isLow ? 'subheadline' : 'headline';
  // What the guest sets counts for the day and the wishes that it was set for.
  const wishes = [selectedDate, selectedDuration, start, end].join();
  // `hours` is kept as it was set, not as it was fitted, so it is fitted afresh whenever the slots
  // change.
  const [own, setOwn] = useState<{ hours: number; wishes: string }>();

  const minBookingLength = getMinBookingLength(listing.min_booking_length);
  // Hours from 9.5 to 13 ask for 3.5, unless a duration was asked for. Without both hours there is
  // no wish here, and `wishLength` gets undefined.
  const given = selectedDuration || (start && end ? end - start : undefined);
  // What was set counts while its `wishes` match, for example "2031-07-05,,9.5,13". On another day
  // they differ and the caller's wish applies again, without an effect to reset the state. Nothing
  // clears `own`, so going back to the first day brings its length back too, unless another was
  // set meanwhile.
  const wished = wishLength(own?.wishes === wishes ? own.hours : given, minBookingLength);
  const listingType = listing.listingType?.name;
  // A listing without a type counts as a pool.
  const isForSwimming = !listingType || listingType === ListingType.pool;
  // The same trimmed slots are used to fit the length and to list the times. Fitting to the
  // untrimmed ones could give a length that the list has no room for.
  const slots = withoutMidnight(timeSlots);
  // Until the times are there an empty list says nothing about room, so the wish stands. After
  // that a wish for 6 hours on a day that is free from 9:00 to 13:00 becomes 4, which is also
  // where the slider in place then stands.
  const length = loading ? wished : fitLength(wished, slots, minBookingLength);
  // Tags the hours with the present wishes, because without a matching tag they would be ignored
  // in the next render.
  const setLength = (hours: number) => setOwn({ hours, wishes });
  // An offer stays while prices for the same day are asked for again, so the banner doesn't come
  // and go with each request.
  const offer = useDayOffer(offPeakPricing, selectedDate, loading);

  return (
    <View style={[styles.body, isLow && styles.lowBody]}>
      <View>
        <Touchable
          drawnHeight={isLow ? LOW_ROW_HEIGHT : undefined}
          aria-expanded={isSheet ? isSliderOpen : undefined}
          onPress={() => (isSheet ? setSliderOpen(!isSliderOpen) : sheet.current?.present())}
          style={[styles.row, isLow && styles.lowRow]}
        >
          <Text preset={headingPreset} weight="bold" style={styles.words}>
            Available times for a{' '}
            <Text preset={headingPreset} weight="bold" color="blue" style={styles.length}>
              {length} hour {isForSwimming ? 'swim' : 'visit'}
            </Text>
          </Text>
          <LagunexSvg icon="Pencil" color={colors['accent-500']} />
        </Touchable>
        <Text preset="subheadline" color="secondary">
          {selectedDate ? `on ${writeDay(selectedDate, 'Thursday, Jul 4')}` : EMPTY_LINE}
        </Text>
      </View>
      {isSheet && isSliderOpen && (
        <LengthSlider length={length} minBookingLength={minBookingLength} onChange={setLength} />
      )}
      <ExperimentalDayTimes
        bookingLength={length}
        timeSlots={slots}
        loading={loading}
        offer={
          offer && (
            <OffPeakSmartPricingBanner pricing={offer} testID={SmartPricingBannerTestIds.offPeakPromo} />
          )
        }
      />
      <BookingLengthSelectorSheet
        sheetRef={sheet}
        bookingLength={length}
        minBookingLength={minBookingLength}
        onSetBookingLength={setLength}
      />
    </View>
  );
}

type BookingLengthSelectorSheetProps = {
  sheetRef: Ref<SheetHandle>;
  /** In hours. */
  bookingLength: number;
  /**
   * The lower end of the slider, so a shorter draft can't be confirmed.
   */
  minBookingLength: number;
  onSetBookingLength(hours: number): void;
};

/** Sets the length of a booking, once it is confirmed. */
function BookingLengthSelectorSheet({ sheetRef, ...length }: BookingLengthSelectorSheetProps) {
  // Both sides need the handle: the parent presents the sheet through `sheetRef`, and confirming
  // dismisses it through `sheet`.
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
          // The length that comes back may be shorter than the one confirmed, since the parent
          // fits it to the day. The draft itself isn't fitted.
          length.onSetBookingLength(hours);
          sheet.current?.dismiss();
        }}
      />
    </CustomSheet>
  );
}

function PendingLength({
  bookingLength,
  minBookingLength,
  onSetBookingLength,
}: Omit<BookingLengthSelectorSheetProps, 'sheetRef'>) {
  const { bottom } = useSafeAreaInsets();
  // The initial value is read on mounting only. The sheet therefore keys this component by the
  // booking's length, so that a length that changed elsewhere starts a new draft.
  const [pending, setPending] = useState(bookingLength);

  return (
    <View style={[styles.sheet, { paddingBottom: bottom + presets[3] }]}>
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

/**
 * Serves the heading of the sheet and the spoken value of the slider: 1 gives "1 hour", 2.5 gives
 * "2.5 hours".
 */
const writeHours = (hours: number) => `${hours} ${hours === 1 ? 'hour' : 'hours'}`;

type LengthSliderProps = { length: number; minBookingLength: number; onChange(hours: number): void };

/**
 * Holds no value of its own, so it shows what its owner passes back. A least length above
 * `MAX_HOURS` becomes the upper end as well, because the range would otherwise end below its
 * start.
 */
const LengthSlider = ({ length, minBookingLength, onChange }: LengthSliderProps) => (
  <Slider
    value={length}
    minimumValue={minBookingLength}
    maximumValue={Math.max(MAX_HOURS, minBookingLength)}
    step={LENGTH_STEP}
    accessibilityLabel="Booking length"
    describeValue={writeHours}
    onValueChange={(hours) => {
      // Comes with every change of the value, in the sheet as well as in place.
      haptics.trigger('impactLight', TIC_OPTIONS);
      onChange(hours);
    }}
  />
);

/**
 * `words` may shrink, so that a long heading wraps and the pencil keeps its room beside it.
 */
const styles = StyleSheet.create({
  body: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  lowBody: { gap: presets[2] },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2], minHeight: 44 },
  lowRow: { minHeight: LOW_ROW_HEIGHT },
  words: { flexShrink: 1 },
  length: { textDecorationLine: 'underline' },
  sheet: { gap: presets[4], paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
});

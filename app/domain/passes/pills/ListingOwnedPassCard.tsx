/*
 * Shows what a guest gets with a pass and, at checkout, how long it lasts and when it renews. One
 * list of included amenities, worked out from the listing and the pass, feeds both the pills and
 * the sheet, so count and contents agree. The pills open the sheet through a ref held here. The
 * month arrives later than the card, and the duration box covers the wait with a loading text.
 */
import { colors, presets, radius, Text } from 'korvane';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSheet, LoadingText, type SheetHandle } from '@/components';
import { dayAfter } from '@/components/utils/time/serverTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import { getIncludedAmenities, type OfferedAmenity } from '@/domain/passes/amenities/getIncludedAmenities';
import { RENEWAL_TERMS } from '@/domain/passes/terms/passTexts';
import type { PassMonth } from '@/domain/passes/usePassMonth';
import { GuestPassPills } from './GuestPassPills';
import { ListingPassIncludedAmenitiesContent } from './ListingPassIncludedAmenitiesContent';
import type { PassTerms } from './usePassPills';

const DAYS_VALID = 30;
/**
 * Two hex digits of opacity are appended, 66 being 40%, so the colour token must be a six-digit
 * hex value.
 */
const PALE = `${colors['gray-2']}66`;

type Props = {
  pass?: PassTerms | null;
  listing?: { enabled_premium_amenities?: readonly OfferedAmenity[] | null } | null;
  backgroundColor?: string;
  /** At the end of what one gets. */
  footer?: ReactNode;
  /** Also says how long the pass is good for. */
  isCheckout?: boolean;
  /** As soon as it is known. Null if it did not load. */
  month?: PassMonth | null;
};

/** What a guest gets with a pass. */
export function ListingOwnedPassCard({
  pass,
  listing,
  backgroundColor = PALE,
  footer,
  isCheckout = false,
  month,
}: Props) {
  const amenitiesSheet = useRef<SheetHandle>(null);
  // Works without a pass or a listing, as both are read with `?.`.
  const amenities = getIncludedAmenities(listing?.enabled_premium_amenities, {
    passAmenities: pass?.passAmenities,
  });
  const box = [styles.box, { backgroundColor }];

  return (
    <View style={styles.boxes}>
      <View style={box}>
        <Text weight="semibold">What you get</Text>
        <GuestPassPills
          pass={pass}
          amenities={amenities.map(({ title }) => title)}
          onPresentAmenitiesSheet={() => amenitiesSheet.current?.present()}
        />
        {footer}
      </View>
      {isCheckout && month !== null && (
        <View style={box}>
          <Text weight="semibold">Pass duration</Text>
          <PassDuration month={month} />
        </View>
      )}
      <CustomSheet
        isModal
        canClose
        enableDynamicResize
        useScrollView
        sheetRef={amenitiesSheet}
        accessibilityLabel="Amenities included with Pass"
      >
        <ListingPassIncludedAmenitiesContent amenities={amenities} />
      </CustomSheet>
    </View>
  );
}

/**
 * `month` is undefined while it loads; the card leaves this box out when it is null.
 */
function PassDuration({ month }: { month?: PassMonth }) {
  // While loading, hasThirtyDays falls back to true, so the placeholder has the wording for 30
  // days.
  const { end, hasThirtyDays = true, lastDay } = month ?? {};
  const write = (day: string) => writeDay(day, '07/04/2024');
  const look = { preset: 'subheadline', color: 'secondary' } as const;
  const bold = (text: string) => (
    <Text {...look} weight="bold">
      {text}
    </Text>
  );

  // The first sentence names a date alone if the month doesn't have thirty days, else "30 days"
  // and, once `end` is known, the day before it: an end on the 31st reads "until" the 30th and
  // renews on the 31st. `lastDay` is printed as it comes, and its presence drops the renewal text.
  // The non-breaking spaces keep a date on the line of the word "until".
  return (
    <>
      {end && !hasThirtyDays ? (
        <Text {...look}>
          {'Pass can be immediately used for bookings once purchased and is valid until\u00a0'}
          {bold(lastDay ?? write(end))}.
        </Text>
      ) : (
        <LoadingText {...look} loading={!month}>
          {'Pass can be immediately used for bookings once purchased and is valid for '}
          {bold(`${DAYS_VALID} days`)}
          {end && `, until\u00a0${write(dayAfter(end, -1))}`}.
        </LoadingText>
      )}
      {!lastDay && (
        <LoadingText {...look} loading={!month}>
          {end
            ? `Pass will will auto-renew on ${write(end)} unless you opt out beforehand.`
            : 'Pass will auto-renew unless you opt out beforehand.'}
          {` ${RENEWAL_TERMS}`}
        </LoadingText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  boxes: { gap: presets[3] },
  box: { gap: presets[2] + presets[1], padding: presets[3], borderRadius: radius.md },
});

import { addDays } from 'date-fns/addDays';
import { colors, presets, radius, Text, TextGroup } from 'korvane';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSheet, type SheetHandle } from '@/components';
import { readDeviceClock } from '@/components/utils/time/deviceClock';
import { writeDay } from '@/components/utils/time/writeTime';
import { getIncludedAmenities, type OfferedAmenity } from '@/domain/passes/amenities/getIncludedAmenities';
import { GuestPassPills } from './GuestPassPills';
import { ListingPassIncludedAmenitiesContent } from './ListingPassIncludedAmenitiesContent';
import type { PassTerms } from './usePassPills';

const DAYS_VALID = 30;
const PALE = `${colors['gray-2']}66`;

type Props = {
  pass?: PassTerms | null;
  listing?: { enabled_premium_amenities?: readonly OfferedAmenity[] | null } | null;
  backgroundColor?: string;
  /** At the end of what one gets. */
  footer?: ReactNode;
  /** Also says how long the pass is good for. */
  isCheckout?: boolean;
};

/** What a guest gets with a pass. */
export function ListingOwnedPassCard({
  pass,
  listing,
  backgroundColor = PALE,
  footer,
  isCheckout = false,
}: Props) {
  const amenitiesSheet = useRef<SheetHandle>(null);
  const amenities = getIncludedAmenities(listing?.enabled_premium_amenities, {
    passAmenities: pass?.passAmenities,
  });
  const box = [styles.box, { backgroundColor }];
  const dayIn = (days: number) => writeDay(addDays(readDeviceClock(), days), '07/04/2024');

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
      {isCheckout && (
        <View style={box}>
          <Text weight="semibold">Pass duration</Text>
          <TextGroup preset="subheadline" color="secondary">
            {'Pass can be immediately used for bookings once purchased and is valid for '}
            <Text weight="bold">{DAYS_VALID} days</Text>
            {`, until\u00a0${dayIn(DAYS_VALID)}.`}
          </TextGroup>
          <Text preset="subheadline" color="secondary">
            {`Pass will will auto-renew on ${dayIn(DAYS_VALID + 1)} unless you opt out beforehand.`}
          </Text>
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

const styles = StyleSheet.create({
  boxes: { gap: presets[3] },
  box: { gap: presets[2] + presets[1], padding: presets[3], borderRadius: radius.md },
});

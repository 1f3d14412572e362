import { presets, Text } from 'korvane';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TIC_OPTIONS } from '@/core/constants';
import { PassPricingStatus } from '@/core/enums/passes';
import type { BookingConfig, CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import { BookingMembershipCard } from '@/domain/passes/booking/BookingMembershipCard';
import type { BookingPass } from '@/domain/passes/booking/BookingPass';
import { useGuestPassPricing } from '@/domain/passes/booking/useGuestPassPricing';
import { haptics } from '@/platform/haptics';
import { AmenityOption } from './AmenityOption';
import { getPassLabel } from './getPassLabel';

type Change = 'added' | 'remaining' | 'removed';

export type AmenitiesSelectorProps = {
  /** In the order in which they were picked. */
  selectedAmenities?: readonly string[];
  listingAmenities?: readonly CheckoutAmenity[];
  onChange?(ids: string[]): void;
  isReviewOnly?: boolean;
  /** With `isReviewOnly`: shows what a change of the booking does to its amenities. */
  amenitiesDifference?: Record<Change, readonly CheckoutAmenity[]>;
  /** False where the frame around it scrolls. */
  scrollEnabled?: boolean;
  /** The pass that the guest uses for this booking. */
  guestPass?: BookingPass;
  bookingConfig?: BookingConfig;
  bookingId?: string;
  listingTimezone?: string | null;
  listingCountryCode?: string | null;
  currentUserIsHost?: boolean;
  /** Amenities that can't be added or removed. */
  disabledIds?: readonly string[];
  /** By default what is paid once stands first, and what is paid by the hour last. */
  preserveOrder?: boolean;
  style?: StyleProp<ViewStyle>;
};

const SECTIONS: Record<Change, string> = {
  added: 'Newly added',
  remaining: 'Already added',
  removed: 'Removed',
};

/** The extras of a listing, of which the guest picks some. It keeps no choice of its own. */
export function AmenitiesSelector({
  selectedAmenities = [],
  listingAmenities = [],
  onChange,
  isReviewOnly = false,
  amenitiesDifference,
  scrollEnabled = true,
  guestPass,
  bookingConfig,
  bookingId,
  listingTimezone,
  listingCountryCode,
  currentUserIsHost = false,
  disabledIds = [],
  preserveOrder = false,
  style,
}: AmenitiesSelectorProps) {
  const { data, status, includedMinutes, bookingMinutes } = useGuestPassPricing({
    bookingConfig,
    amenities: listingAmenities.filter(({ id }) => selectedAmenities.includes(id)),
    guestPassId: guestPass?.id,
    bookingId,
    listingTimezone,
  });
  const isCovered = !!guestPass && !!data && status !== PassPricingStatus.NotCovered;

  function toggle(id: string) {
    haptics.trigger('impactLight', TIC_OPTIONS);
    const others = selectedAmenities.filter((each) => each !== id);
    onChange?.(selectedAmenities.includes(id) ? others : [...others, id]);
  }

  const describe = (amenity: CheckoutAmenity) => ({
    amenity,
    countryCode: listingCountryCode,
    passLabel:
      isCovered && guestPass.pass?.passAmenities?.includes(amenity.id)
        ? getPassLabel(amenity.price_type, includedMinutes, bookingMinutes)
        : undefined,
  });

  if (amenitiesDifference) {
    if (!isReviewOnly) return null;
    return (
      <View style={[styles.list, style]}>
        {(Object.keys(SECTIONS) as Change[])
          .filter((change) => amenitiesDifference[change].length > 0)
          .map((change) => (
            <View key={change} style={styles.list}>
              <Text role="heading" weight="semibold" color="secondary">
                {SECTIONS[change]}
              </Text>
              {amenitiesDifference[change].map((amenity) => (
                <AmenityOption key={amenity.id} {...describe(amenity)} isFaded={change === 'removed'} />
              ))}
            </View>
          ))}
      </View>
    );
  }

  const options = (
    <>
      {guestPass && bookingConfig && !currentUserIsHost && (
        <BookingMembershipCard
          fullWidth
          screen="premium-amenities"
          bookingConfig={bookingConfig}
          guestPass={guestPass}
        />
      )}
      {(preserveOrder ? listingAmenities : sortByPriceType(listingAmenities)).map((amenity) => (
        <AmenityOption
          key={amenity.id}
          {...describe(amenity)}
          isSelected={selectedAmenities.includes(amenity.id)}
          isDisabled={disabledIds.includes(amenity.id)}
          onPress={isReviewOnly ? undefined : () => toggle(amenity.id)}
        />
      ))}
    </>
  );

  if (!scrollEnabled) return <View style={[styles.list, style]}>{options}</View>;
  return (
    <ScrollView showsVerticalScrollIndicator={false} style={style} contentContainerStyle={styles.list}>
      {options}
    </ScrollView>
  );
}

/** Sorts behind the name of every price type. */
const LAST = '~';

function sortByPriceType(amenities: readonly CheckoutAmenity[]) {
  const key = ({ price_type }: CheckoutAmenity) => price_type ?? LAST;
  return [...amenities].sort((one, other) => Number(key(one) > key(other)) - Number(key(one) < key(other)));
}

const styles = StyleSheet.create({
  list: { gap: presets[2] + presets[1] },
});

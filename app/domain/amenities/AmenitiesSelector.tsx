/*
 * Draws a listing's extras as rows that can be picked, or as sections that show what a change does
 * to a booking. The parent owns the choice: a press works out the new list of ids and hands it to
 * `onChange`, and the rows change when it comes back as a prop. The chosen extras also go into the
 * pass pricing, whose answer decides whether rows get a label for what the pass makes free. Both
 * views build their rows from the same description, so prices and labels match.
 */
import { colors, Icon, presets, radius, Text, Touchable } from 'korvane';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { unescapeContent } from '@/components';
import { TIC_OPTIONS } from '@/core/constants';
import { PassPricingStatus } from '@/core/enums/passes';
import { Localization } from '@/core/localization/Localization';
import type { BookingConfig, CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import { getPriceTypeLabel } from '@/domain/listings/amenities/getPriceTypeLabel';
import { BookingMembershipCard } from '@/domain/passes/booking/BookingMembershipCard';
import type { BookingPass } from '@/domain/passes/booking/BookingPass';
import { useGuestPassPricing } from '@/domain/passes/booking/useGuestPassPricing';
import { haptics } from '@/platform/haptics';
import { getAmenityIcon } from './getAmenityIcon';
import { getPassLabel } from './getPassLabel';
import { sortByPriceType } from './sortByPriceType';

/**
 * Names the keys of the difference as well as those of the section titles, so a new kind must be
 * given a title before the code compiles.
 */
type Change = 'added' | 'remaining' | 'removed';

export type AmenitiesSelectorProps = {
  /** The ids, in the order in which they were picked. */
  selectedAmenities?: readonly string[];
  /**
   * Ids should be unique here, as they serve as React keys and as the marks of what is chosen.
   */
  listingAmenities?: readonly CheckoutAmenity[];
  /**
   * Receives the whole new list of ids, not just the one that was pressed.
   */
  onChange?(ids: string[]): void;
  /**
   * Takes the press away from the rows, which then are no longer checkboxes.
   */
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
  /**
   * Hides the membership card above the extras, but not the pass labels on the rows.
   */
  currentUserIsHost?: boolean;
  /** Amenities that can't be added or removed. */
  disabledIds?: readonly string[];
  /** By default what is paid once stands first, and what is paid by the hour last. */
  preserveOrder?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * The order of the entries is the order of the sections on the screen.
 */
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
  // Only chosen extras are sent for pricing, so the coverage can change with each pick.
  const { coverage } = useGuestPassPricing({
    bookingConfig,
    amenities: listingAmenities.filter(({ id }) => selectedAmenities.includes(id)),
    guestPassId: guestPass?.id,
    bookingId,
    listingTimezone,
  });
  // A booking that the pass does not cover is treated like one whose coverage is not known: no row
  // gets a label.
  const cover = coverage?.status === PassPricingStatus.NotCovered ? undefined : coverage;

  function toggle(id: string) {
    haptics.trigger('impactLight', TIC_OPTIONS);
    // Dropping an id keeps the order of the others, and a new one goes to the end: with ['3',
    // '1'], pressing 1 gives ['3'], and pressing 2 gives ['3', '1', '2']. A new array is built
    // each time, as the parent's must not be changed in place.
    const others = selectedAmenities.filter((each) => each !== id);
    onChange?.(selectedAmenities.includes(id) ? others : [...others, id]);
  }

  // What a row shows in either view. A label needs both coverage and the extra's id among those of
  // the pass; whether the guest has chosen the extra plays no part.
  const describe = (amenity: CheckoutAmenity) => ({
    amenity,
    countryCode: listingCountryCode,
    passLabel:
      cover && guestPass?.pass?.passAmenities?.includes(amenity.id)
        ? getPassLabel(amenity.price_type, cover.includedMinutes, cover.bookingMinutes)
        : undefined,
  });

  // Comes after the pricing hook, because hooks have to run in the same order on every render.
  if (amenitiesDifference) {
    // A difference can only be read, so without `isReviewOnly` nothing is drawn, not even the
    // plain list.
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

  // Built once for both frames below, so the content is the same whether this component scrolls or
  // its parent does. The card needs a pass and a booking configuration, and is not shown to the
  // host.
  const options = (
    <>
      {guestPass && bookingConfig && !currentUserIsHost && (
        <BookingMembershipCard
          fullWidth
          screen="premium-amenities"
          bookingConfig={bookingConfig}
          guestPass={guestPass}
          listingTimezone={listingTimezone}
          booking={bookingId === undefined ? undefined : { id: bookingId }}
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

  // Without a ScrollView of its own the list takes its full height, as a parent that scrolls
  // needs. The gap between rows sits on the View here, but on the content container below, since
  // that is what holds a ScrollView's children.
  if (!scrollEnabled) return <View style={[styles.list, style]}>{options}</View>;
  return (
    <ScrollView showsVerticalScrollIndicator={false} style={style} contentContainerStyle={styles.list}>
      {options}
    </ScrollView>
  );
}

/**
 * The flags for chosen, disabled and faded are separate: a chosen extra that must stay is both
 * selected and disabled.
 */
type AmenityOptionProps = {
  amenity: CheckoutAmenity;
  countryCode?: string | null;
  /** What the guest's pass makes free. */
  passLabel?: string;
  isSelected?: boolean;
  /**
   * Stops the presses, but leaves the row a checkbox that still tells whether it is checked.
   */
  isDisabled?: boolean;
  isFaded?: boolean;
  /** Without it, the row can only be read. */
  onPress?(): void;
};

/** One extra of a listing, with its price. */
function AmenityOption({
  amenity,
  countryCode,
  passLabel,
  isSelected = false,
  isDisabled = false,
  isFaded = false,
  onPress,
}: AmenityOptionProps) {
  const { title, price_amount, price_type } = amenity;
  // Unescaped before the check below, so it is the readable text that decides whether the line is
  // drawn.
  const description = unescapeContent(amenity.description);
  const suffix = getPriceTypeLabel(price_type);

  // Shared by the row that can be pressed and the one that can't. An amount of 0 or null reads
  // "Free" with no suffix. The double negation matters there: a bare 0 before && would itself be
  // drawn, giving "Free0".
  const content = (
    <>
      <Icon name={getAmenityIcon(amenity.amenity?.name)} width={35} />
      <View style={styles.words}>
        <Text weight="semibold">{title}</Text>
        {!!description && (
          <Text preset="subheadline" weight="light" color="secondary">
            {description}
          </Text>
        )}
        {!!passLabel && (
          <View style={styles.pill}>
            <Text preset="caption" weight="bold" color="white">
              {passLabel}
            </Text>
          </View>
        )}
      </View>
      <Text weight="bold" style={styles.price}>
        {price_amount ? `+${Localization(countryCode).formatCurrency(price_amount)}` : 'Free'}
        {!!price_amount && !!suffix && (
          <Text weight="regular" color="secondary">
            {` ${suffix}`}
          </Text>
        )}
      </Text>
    </>
  );
  // Later styles win, so a selected row replaces the border and background colours of the plain
  // one. Entries that are false are ignored.
  const look = [styles.row, isSelected && styles.selected, isFaded && styles.faded];

  // No `onPress` means no checkbox role either, so a screen reader does not offer a choice that
  // can't be made.
  if (!onPress) return <View style={look}>{content}</View>;
  return (
    <Touchable role="checkbox" aria-checked={isSelected} disabled={isDisabled} onPress={onPress} style={look}>
      {content}
    </Touchable>
  );
}

/**
 * The words take up the width that is left over, while the price is held to 35% of the row and
 * wraps beyond that, so a long amount can't squeeze out the title.
 */
const styles = StyleSheet.create({
  list: { gap: presets[2] + presets[1] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[3],
    borderWidth: 1,
    borderRadius: radius.lg,
    borderColor: colors['border-secondary'],
    backgroundColor: colors.white,
  },
  selected: { borderColor: colors['border-accent'], backgroundColor: colors['neutralLight-200'] },
  faded: { opacity: 0.5 },
  words: { flex: 1, gap: 2 },
  pill: {
    alignSelf: 'flex-start',
    marginTop: presets[1],
    paddingHorizontal: presets[2],
    paddingVertical: 2,
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
  price: { flexShrink: 1, maxWidth: '35%', textAlign: 'right' },
});

/*
 * Lets a host pick a discount for the guest before moving on to the note. The choice starts from
 * what the edit context holds, stays local while the host tries options in the sheet, and is
 * written back only on Continue. Leaving any other way keeps the context's discount as it was. The
 * same number feeds the picker's text, the analytics event and the context.
 */
import { useNavigation } from '@react-navigation/native';
import { colors, presets, radius, Text, Touchable } from 'korvane';
import pluralize from 'pluralize';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button, LagunexSvg } from '@/components';
import { useChoiceSheet } from '@/components/picker/useChoiceSheet';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { ChangeLayout } from './ChangeLayout';
import type { EditBookingNavigation } from './EditBookingRoutes';
import { Nevermind } from './Nevermind';

/**
 * Values are whole percentages, with 0 for no discount. The titles are written out by hand, while
 * the picker builds its text from the value, so a new entry needs both to agree.
 */
const DISCOUNTS = [
  { title: 'Offer No Discount', value: 0 },
  { title: 'Offer 10% off', value: 10 },
  { title: 'Offer 15% off', value: 15 },
  { title: 'Offer 20% off', value: 20 },
  { title: 'Offer 25% off', value: 25 },
  { title: 'Offer 30% off', value: 30 },
];

/**
 * Not shown as it stands: wordForSpace gets it together with the name of the listing type, which
 * may still be undefined while there is no booking.
 */
const WHY =
  'Change requests are often inconvenient for guests and may contribute to a bad experience on Lagunex. Offering an incentive helps prevent bad reviews and keeps your swimmers happy.';

/** A host who moves a booking can offer its guest a discount for that. */
export function EditBookingHostDiscountScreen() {
  const navigation = useNavigation<EditBookingNavigation>();
  const { openChoices, choiceSheet } = useChoiceSheet();
  const { bookingId, booking, bookingConfig, guestPass, hostDiscount, setHostDiscount } =
    useEditBookingContext();
  // Only a missing discount falls back to 0; a 0 chosen earlier is kept as it is.
  const [discount, setDiscount] = useState(hostDiscount ?? 0);
  // The defaults cover a missing config as well as single missing counts, so the sum below stays a
  // number.
  const { adults = 0, children = 0, infants = 0, pets = 0 } = bookingConfig ?? {};
  // Follows the word 'Offer' both on screen and in the accessibility label: 15 reads 'Offer 15%
  // off', 0 reads 'Offer No Discount'.
  const offer = discount > 0 ? `${discount}% off` : 'No Discount';

  // A choice changes local state alone, so the host can open the sheet again and choose anew
  // without touching the edit.
  const choose = () =>
    openChoices([...DISCOUNTS, { title: 'Cancel', value: -1 }], {
      selected: discount,
      onSelect: setDiscount,
    });

  // The event takes the booking id as a number, hence the conversion, and reports a discount of 0
  // too.
  function goOn() {
    SegmentService.client?.hostRescheduleDiscountSelected({
      bookingId: Number(bookingId),
      discountAmountOffered: discount,
      ...getBookingPassTrackingAttributes(booking, guestPass),
    });
    navigation.navigate('EditBookingConfirmScreen');
    // The one place where the discount enters the context. The local value has to be passed on
    // here, as the next screen does not get it as a route parameter.
    setHostDiscount(discount);
  }

  // Pets count as guests in the sentence: 2 adults, 1 child and 1 pet give '4 guests'. The last
  // argument of pluralize puts the number in front, and a sum of 1 gives '1 guest'.
  return (
    <ChangeLayout
      title="Offer a discount to incentivize change request?"
      footer={
        <>
          <Button preset="fullWidthPrimary" text="Continue" onPress={goOn} />
          <Nevermind />
        </>
      }
    >
      <Text weight="bold" style={styles.plans}>
        You're changing plans for {pluralize('guest', adults + children + infants + pets, true)}.
      </Text>
      <Text color="secondary">{wordForSpace(WHY, booking?.pool.listingType.name)}</Text>
      <Touchable role="combobox" aria-label={`Offer ${offer}`} onPress={choose} style={styles.picker}>
        <LagunexSvg icon="DiscountIcon" width={24} height={24} />
        <Text weight="semibold" style={styles.offer}>
          Offer {offer}
        </Text>
        <LagunexSvg icon="ChevronDown" width={18} height={18} color={colors['text-secondary']} />
      </Touchable>
      {choiceSheet}
    </ChangeLayout>
  );
}

/**
 * The offer text flexes to fill the row, which keeps the chevron at the far edge whatever the
 * length of the text.
 */
const styles = StyleSheet.create({
  plans: { paddingBottom: presets[2] },
  picker: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    minHeight: 56,
    marginTop: presets[4],
    paddingHorizontal: presets[3],
    borderWidth: 1,
    borderColor: colors['border-primary'],
    borderRadius: radius.sm,
    backgroundColor: colors['background-secondary'],
  },
  offer: { flex: 1 },
});

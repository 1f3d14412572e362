/*
 * Lets a booking with a special offer be changed, with its own price block and footer for the
 * host. The host sees OfferedPrice and goes on to the confirm step with a plain button, while a
 * guest gets the same pricing and footer as in the ordinary first step. Both share one
 * EditBookingContext: its pending config feeds the price query, and a special price entered in the
 * sheet goes into the context and from there into the next query.
 */
import { useNavigation } from '@react-navigation/native';
import { colors, MIN_TARGET, presets, Text, Touchable } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, DotsLoader, LagunexSvg, type SheetHandle } from '@/components';
import { joinLastWords } from '@/components/utils/text/joinLastWords';
import { Localization } from '@/core/localization/Localization';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { readPeriod } from '@/domain/booking-changes/readConfigs';
import { SpecialPriceSheet } from '@/domain/booking-changes/SpecialPriceSheet';
import { EditAmenitiesTab } from '@/domain/booking-changes/tabs/EditAmenitiesTab';
import { EditDateTab } from '@/domain/booking-changes/tabs/EditDateTab';
import { EditGuestsTab } from '@/domain/booking-changes/tabs/EditGuestsTab';
import { PriceSummaryBottomSheet } from '@/domain/price-breakdown/PriceSummaryBottomSheet';
import { usePricingSummary } from '@/domain/pricing/usePricingSummary';
import { ChangeLayout } from './ChangeLayout';
import { ConfirmEditChanges } from './ConfirmEditChanges';
import type { EditBookingNavigation } from './EditBookingRoutes';
import { priceBand } from './priceBand';
import { EditPricing } from './pricing/EditPricing';

/** Changes a booking that the host has made a special offer for. */
export function EditSpecialOffer() {
  const navigation = useNavigation<EditBookingNavigation>();
  // The host's "Continue" stays disabled until the context reports edits. The role picks both the
  // footer and the price block, so the two have to branch the same way.
  const { hasEdits, currentUserIsHost } = useEditBookingContext();

  return (
    <ChangeLayout
      title="What do you want to change?"
      leftType="close"
      footer={
        currentUserIsHost ? (
          <Button
            preset="fullWidthPrimary"
            text="Continue"
            disabled={!hasEdits}
            onPress={() => navigation.navigate('EditBookingConfirmScreen')}
          />
        ) : (
          <ConfirmEditChanges />
        )
      }
    >
      <EditDateTab />
      <EditGuestsTab />
      <EditAmenitiesTab />
      {currentUserIsHost ? <OfferedPrice /> : <EditPricing />}
    </ChangeLayout>
  );
}

/** What the host charges for the new terms, and the way to a price of their own. */
function OfferedPrice() {
  const edit = useEditBookingContext();
  // The special price is read from the context and set there, not kept in this component. The
  // context lies around the whole navigator, so the price is still known in the later steps.
  const { booking, localPendingBookingConfig, hasEdits, specialOfferPrice, setSpecialOfferPrice } = edit;
  const breakdown = useRef<SheetHandle>(null);
  const priceSheet = useRef<SheetHandle>(null);
  // Prices the terms as they would be after the edits. There is no period to price until both the
  // booking and the pending config are there. Only a missing list of amenity edits falls back to
  // the booked ids: an empty list is kept, so a change that takes out every amenity is priced
  // without them.
  const price = usePricingSummary({
    bookingConfig: localPendingBookingConfig,
    period: booking && localPendingBookingConfig && readPeriod(booking, localPendingBookingConfig),
    bookingId: booking?.id,
    listingId: booking?.pool.id,
    amenityIds: edit.filteredPendingAmenityEdits ?? booking?.current_premium_amenities.map(({ id }) => id),
    customPrice: specialOfferPrice,
    isHost: true,
    keepsLast: true,
  });

  // The breakdown opens only when there are sections to list. The amount beside it is chosen in
  // order: dots while loading, a retry after a failure, and the subtotal when neither holds.
  const hasSections = price.sections.length > 0;
  return (
    <View style={[priceBand, styles.block]}>
      <View style={styles.row}>
        <View style={styles.words}>
          <View style={styles.title}>
            <Text weight="bold">You'll charge</Text>
            <Touchable
              aria-label="Price breakdown"
              disabled={!hasSections}
              onPress={() => breakdown.current?.present()}
              style={[styles.info, !hasSections && styles.idle]}
            >
              <LagunexSvg icon="Info" width={17} height={17} color={colors['gray-dark']} />
            </Touchable>
          </View>
          <Text preset="subheadline" color="secondary">
            {joinLastWords('Taxes and fees will be added to this price')}
          </Text>
        </View>
        {price.loading ? (
          <DotsLoader size={8} />
        ) : price.hasFailed ? (
          <Button preset="linkInline" text="Try again" onPress={price.retry} />
        ) : (
          <Text preset="headline" weight="bold">
            {Localization(booking?.pool.country_code).formatCurrency(price.subtotal, { showZeroCents: true })}
          </Text>
        )}
      </View>
      <Button
        preset="fullWidthInverseBlack"
        text="Set a special price"
        disabled={!hasEdits}
        onPress={() => priceSheet.current?.present()}
      />
      <PriceSummaryBottomSheet forwardRef={breakdown} sections={price.sections} />
      <SpecialPriceSheet
        isUpdateFlow
        isHost
        forwardRef={priceSheet}
        listing={booking?.pool}
        sections={price.sections}
        basePrice={price.hasAmounts ? price.subtotal : undefined}
        loadingPrice={price.loading}
        // Nothing entered leaves the offer as it is.
        customSetPrice={(entered) => entered && setSpecialOfferPrice(entered)}
        bookingId={Number(booking?.id)}
      />
    </View>
  );
}

/**
 * The info button is a full MIN_TARGET high, and its vertical margin of -8 gives back 16 of that,
 * so the title row does not grow by the whole target.
 */
const styles = StyleSheet.create({
  block: { gap: presets[4], paddingTop: presets[4] },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: presets[3] },
  words: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center' },
  info: {
    alignItems: 'center',
    justifyContent: 'center',
    width: MIN_TARGET,
    height: MIN_TARGET,
    marginVertical: -8,
  },
  idle: { opacity: 0.1 },
});

/*
 * Shows the listing's cover, title and prices in one row. The prices come ready from the caller,
 * and either may be undefined while the other is known, so each line appears by itself. The
 * amounts are written for the listing's country, with the unit of its pricing scheme behind the
 * price.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, type LagunexSvgProps, ResponsiveImage } from '@/components';
import { findCover } from '@/components/image/findCover';
import { Localization } from '@/core/localization/Localization';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import { formatRoundedDisplayCurrency } from '@/domain/pricing/roundedPrices';
import type { InquiryPrice } from './useInquiryPrice';

type Props = { listing: BookedListing; price: InquiryPrice };

/** The space that the guest asks about, and what it costs. */
export function InquiryListing({ listing, price: { unitPrice, subtotal } }: Props) {
  // The currency follows the country of the space, not that of the guest.
  const { formatCurrency } = Localization(listing.country_code);
  const write = (amount: number) => formatRoundedDisplayCurrency(formatCurrency, amount);
  // A scheme without a suffix leaves the bare amount; with one, 75 reads like "$75/hr".
  const unit = pricingSchemeUtils.timeUnitSuffix(listing.currentPoolPrice.pricing_scheme) ?? '';
  // Without a cover the picture is left out, and the words fill the row.
  const cover = findCover(listing.images);

  return (
    <View style={styles.listing}>
      {cover && <ResponsiveImage source={cover.url} containerStyle={styles.picture} />}
      <View style={styles.words}>
        <Text role="heading" weight="bold" numberOfLines={2}>
          {listing.title}
        </Text>
        {unitPrice !== undefined && <PriceItem icon="PriceTag">{`${write(unitPrice)}${unit}`}</PriceItem>}
        {subtotal !== undefined && (
          <PriceItem icon="ClockOutlined">{`${write(subtotal)} for your visit`}</PriceItem>
        )}
      </View>
    </View>
  );
}

/**
 * Takes a single string, which is why the callers join amount and unit in a template.
 */
const PriceItem = ({ icon, children }: { icon: LagunexSvgProps['icon']; children: string }) => (
  <View style={styles.price}>
    <LagunexSvg icon={icon} width={18} height={18} color={colors['accent-500']} />
    <Text preset="subheadline" color="secondary" style={styles.words}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  listing: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  picture: { width: 110, height: 95, borderRadius: radius.sm, overflow: 'hidden' },
  words: { flex: 1, gap: presets[1] },
  price: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
});

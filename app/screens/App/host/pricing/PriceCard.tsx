import { Card, managePricing, presets } from 'korvane';
import pluralize from 'pluralize';
import { Pressable, StyleSheet } from 'react-native';
import { SegmentedText } from '@/domain/hosting/SegmentedText';
import { getGuestStringV2 } from '@/domain/listing-pricing/guestTexts';
import { PriceRow } from '@/domain/listing-pricing/PriceRow';
import { PriceTierCard } from '@/domain/listing-pricing/PriceTierCard';
import type { usePriceColor } from '@/domain/listing-pricing/usePriceColor';
import { fillCopy } from './fillCopy';
import { findPriceDrops } from './findPriceDrops';
import type { ListingPrices, PriceEditRequest } from './ListingPrices';

type Props = {
  prices: ListingPrices;
  maxGuests?: number;
  getPriceColor?: ReturnType<typeof usePriceColor>['getPriceColor'];
  countryCode?: string;
  onEdit(request: PriceEditRequest): void;
};

const { base, additional } = managePricing.perGuest;

/** The prices of the chosen scheme. */
export function PriceCard({ prices, maxGuests, getPriceColor, countryCode, onEdit }: Props) {
  const problems = findPriceDrops(prices);

  switch (prices.pricingScheme) {
    case 'TIERED':
      return (
        <PriceTierCard
          variant="manage"
          tiers={prices.tiers}
          getPriceColor={getPriceColor}
          countryCode={countryCode}
          problems={problems}
          onEdit={(tier) => onEdit({ type: 'tier', tier })}
        />
      );

    case 'PER_GUEST': {
      const editThreshold = () => onEdit({ type: 'pricePerGuestThreshold' });
      return (
        <Card style={styles.card}>
          <PriceRow
            label={base}
            price={prices.baseHourlyPrice}
            per="hr"
            countryCode={countryCode}
            onEdit={() => onEdit({ type: 'baseHourlyPrice' })}
          />
          <PriceRow
            isDivided
            label={additional.title}
            price={prices.pricePerGuest}
            per="hr"
            countryCode={countryCode}
            onEdit={() => onEdit({ type: 'pricePerGuest' })}
          >
            {/* The link is lower than a fingertip. */}
            <Pressable accessible={false} tabIndex={-1} onPress={editThreshold} style={styles.sentence}>
              <SegmentedText
                segments={fillCopy(`${additional.description}.`, {
                  perGuest: { text: additional.perGuest, bold: true },
                  numberOfGuestsCta: {
                    text: pluralize('guest', prices.pricePerGuestThreshold, true),
                    bold: true,
                    underline: true,
                    highlightTextColor: 'text-accent',
                    onPress: editThreshold,
                  },
                })}
              />
            </Pressable>
          </PriceRow>
        </Card>
      );
    }

    case 'DAILY':
      return (
        <Card style={styles.card}>
          <PriceRow
            label={maxGuests ? `Up to ${pluralize('guest', maxGuests, true)}` : 'All guests'}
            price={prices.dailyPrice}
            per="day"
            countryCode={countryCode}
            onEdit={() => onEdit({ type: 'dailyPrice' })}
          />
        </Card>
      );

    case 'DAILY_TIERED':
      return (
        <Card style={styles.card}>
          {prices.dailyTiers.map((tier, index) => (
            <PriceRow
              key={tier.daily_price_tier_id}
              isDivided={index > 0}
              label={getGuestStringV2(tier.min_guests, tier.max_guests) ?? ''}
              price={tier.daily_price}
              per="day"
              countryCode={countryCode}
              problem={problems[tier.daily_price_tier_id]}
              onEdit={() => onEdit({ type: 'dailyTier', tier })}
            />
          ))}
        </Card>
      );
  }
}

const styles = StyleSheet.create({
  card: { paddingVertical: presets[1] },
  sentence: { cursor: 'auto' },
});

/*
 * Draws the prices of one pricing scheme and turns a press on a price into an edit request.
 * PriceCard picks a renderer by pricingMethod: hourly tiers go to PriceTierCard, the other schemes
 * to PriceRows in a Card. It stores nothing: a request carries the price now shown and a type that
 * says which number is meant, along with the tier where there are several. The caller makes the
 * change and passes new props.
 */
import { Card, managePricing, presets } from 'korvane';
import pluralize from 'pluralize';
import { Pressable, StyleSheet } from 'react-native';
import { SegmentedText } from '@/domain/hosting/SegmentedText';
import { getGuestStringV2 } from '@/domain/listing-pricing/guestTexts';
import { PriceRow } from '@/domain/listing-pricing/PriceRow';
import { PriceTierCard } from '@/domain/listing-pricing/PriceTierCard';
import type { usePriceColor } from '@/domain/listing-pricing/usePriceColor';
import { fillCopy } from './fillCopy';
import type { LoadedPricing } from './usePricing';
import type { PriceEditRequest } from './usePricingEditor';

type Props = Omit<LoadedPricing, 'tierIds' | 'listingType'> & {
  /** What the editor has filled in, where the listing doesn't use the scheme yet. */
  suggested?: Pick<LoadedPricing, 'baseHourlyPrice' | 'pricePerGuest' | 'dailyPrice'>;
  /**
   * May be missing; like priceDataMap, it is used for the hourly tiers alone.
   */
  getPriceColor?: ReturnType<typeof usePriceColor>['getPriceColor'];
  priceDataMap: ReturnType<typeof usePriceColor>['priceDataMap'];
  /** Error messages, by the id of the price's tier. */
  problems: Record<number, string>;
  /**
   * Asks for a change; the price on the card stays until new props arrive.
   */
  onEdit(request: PriceEditRequest): void;
  /** Called to change the number of guests that the base price includes. */
  onGuestClick(): void;
};

/** The prices of the chosen pricing scheme. */
export function PriceCard(props: Props) {
  // The renderers are called as plain functions, not mounted as components, so they must not use
  // hooks: which one runs depends on the method. There is no default, so a further method needs
  // its own case, or nothing is drawn.
  switch (props.pricingMethod) {
    case 'TIERED':
      return renderTieredPricing(props);
    case 'PER_GUEST':
      return renderPerGuestPricing(props);
    case 'DAILY':
      return renderFullDayPricing(props);
    case 'DAILY_TIERED':
      return renderFullDayTiers(props);
  }
}

const renderTieredPricing = ({
  tiers,
  getPriceColor,
  priceDataMap,
  countryCode,
  problems,
  onEdit,
}: Props) => (
  <PriceTierCard
    variant="manage"
    tiers={tiers}
    getPriceColor={getPriceColor}
    priceDataMap={priceDataMap}
    countryCode={countryCode}
    problems={problems}
    onEdit={(tier) => onEdit({ type: 'TIER', tier, price: tier.hourly_price })}
  />
);

const { base, additional } = managePricing.perGuest;

/**
 * A price is marked as suggested while it equals the one filled in: with 30 suggested, 35 loses
 * the mark and a later 30 has it again. Without suggestions, no number matches. The link reads "1
 * guest" or "10 guests", and the Pressable around it stays out of the tab order and is no element
 * of its own for screen readers, which find the link instead.
 */
const renderPerGuestPricing = ({
  baseHourlyPrice,
  pricePerGuest,
  pricePerGuestThreshold,
  suggested,
  countryCode,
  onEdit,
  onGuestClick,
}: Props) => (
  <Card style={styles.card}>
    <PriceRow
      label={base}
      price={baseHourlyPrice}
      per="hr"
      countryCode={countryCode}
      isSuggested={baseHourlyPrice === suggested?.baseHourlyPrice}
      onEdit={() => onEdit({ type: 'BASE_PRICE', price: baseHourlyPrice })}
    />
    <PriceRow
      isDivided
      label={additional.title}
      price={pricePerGuest}
      per="hr"
      countryCode={countryCode}
      isSuggested={pricePerGuest === suggested?.pricePerGuest}
      onEdit={() => onEdit({ type: 'PER_GUEST', price: pricePerGuest })}
    >
      {/* The link alone is too low for a touch target, so the whole sentence takes presses for it. */}
      <Pressable accessible={false} tabIndex={-1} onPress={onGuestClick} style={styles.sentence}>
        <SegmentedText
          segments={fillCopy(`${additional.description}.`, {
            perGuest: { text: additional.perGuest, bold: true },
            numberOfGuestsCta: {
              text: pluralize('guest', pricePerGuestThreshold, true),
              bold: true,
              underline: true,
              highlightTextColor: 'text-accent',
              onPress: onGuestClick,
            },
          })}
        />
      </Pressable>
    </PriceRow>
  </Card>
);

/**
 * A maxGuests of 20 gives "Up to 20 guests"; 0 or a missing one gives "All guests".
 */
const renderFullDayPricing = ({ dailyPrice, suggested, maxGuests, countryCode, onEdit }: Props) => (
  <Card style={styles.card}>
    <PriceRow
      label={maxGuests ? `Up to ${pluralize('guest', maxGuests, true)}` : 'All guests'}
      price={dailyPrice}
      per="day"
      countryCode={countryCode}
      isSuggested={dailyPrice === suggested?.dailyPrice}
      onEdit={() => onEdit({ type: 'DAILY', price: dailyPrice })}
    />
  </Card>
);

/**
 * Unlike the single prices, each tier brings its own isSuggested. Its id is both the key of the
 * row and the way to its problem, so ids must be unique in the list. A range without a text gets
 * an empty label.
 */
const renderFullDayTiers = ({ dailyTiers, countryCode, problems, onEdit }: Props) => (
  <Card style={styles.card}>
    {dailyTiers.map((tier, index) => (
      <PriceRow
        key={tier.daily_price_tier_id}
        isDivided={index > 0}
        label={getGuestStringV2(tier.min_guests, tier.max_guests) ?? ''}
        price={tier.daily_price}
        per="day"
        countryCode={countryCode}
        isSuggested={tier.isSuggested}
        problem={problems[tier.daily_price_tier_id]}
        onEdit={() => onEdit({ type: 'DAILY_TIER', tier, price: tier.daily_price })}
      />
    ))}
  </Card>
);

/**
 * The sentence takes presses but keeps the usual cursor, as only the underlined link in it looks
 * pressable.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: presets[1] },
  sentence: { cursor: 'auto' },
});

/*
 * Shows how a host sets prices: tiers by size of party, a modal that asks for one number, and a
 * discount to switch on. The tiers are fixed sample data mapped once when the module loads, while
 * the modal and the discount keep their values in local state. Changes last only as long as the
 * demo is mounted.
 */
import { Button, presets } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NumberInputModal } from '@/domain/listing-editors/NumberInputModal';
import { mapTier } from '@/domain/listing-pricing/generatePriceTiers';
import { PriceTierCard } from '@/domain/listing-pricing/PriceTierCard';
import { DiscountCard } from '@/domain/listing-promotions/DiscountCard';
import { DISCOUNT_OPTIONS } from '@/domain/listing-promotions/offPeakData';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';

export const listingPrices: Exhibit[] = [
  {
    name: 'PriceTierCard',
    from: '@/domain/listing-pricing/PriceTierCard',
    use: 'What a host asks of each size of party, and what the marketplace thinks of it.',
    Demo: Tiers,
  },
  {
    name: 'NumberInputModal',
    from: '@/domain/listing-editors/NumberInputModal',
    use: 'Asks for one price, or for a number, and judges it when it is to be saved.',
    Demo: NumberInput,
  },
  {
    name: 'DiscountCard',
    from: '@/domain/listing-promotions/DiscountCard',
    use: 'A promotion to switch on, with its percentage.',
    Demo: Discount,
  },
];

/**
 * The samples have the shape of default tiers and go through the app's own mapTier, so the cards
 * receive what that function really produces. The ranges meet without overlap: 1 to 5, then 6 to
 * 10.
 */
const TIERS = [
  { id: 1, title: 'Small groups', min_guests: 1, max_guests: 5, default_price: 60 },
  { id: 2, title: 'Large groups', min_guests: 6, max_guests: 10, default_price: 75 },
].map((tier) => mapTier({ ...tier, __typename: 'DefaultPriceTier' }));

/**
 * The same tiers are drawn twice, the second time in the manage variant with a message. The key 2
 * in problems is the id of the tier for large groups.
 */
function Tiers() {
  return (
    <View style={styles.cards}>
      <PriceTierCard tiers={TIERS} getPriceColor={getPriceColor} />
      <PriceTierCard
        variant="manage"
        tiers={TIERS}
        getPriceColor={getPriceColor}
        problems={{ 2: 'Price cannot be greater than next tier' }}
      />
    </View>
  );
}

/**
 * The price is kept as a number and formatted only for the button, so 40.5 reads as "$40.50 per
 * hour" while the modal still gets 40.5 as its default. Saving sets the price but does not touch
 * isOpen; only onClose hides the modal.
 */
function NumberInput() {
  const [price, setPrice] = useState(40.5);
  const [isOpen, setIsOpen] = useState(false);

  return (
    <>
      <Button variant="secondary" buttonStyle="capsule" onPress={() => setIsOpen(true)}>
        {`$${price.toFixed(2)} per hour`}
      </Button>
      <NumberInputModal
        visible={isOpen}
        title="Base price"
        suffix="per hour"
        defaultVal={price}
        max={999}
        onSave={setPrice}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

/**
 * The switch and the percentage are separate states, so turning the discount off and on again
 * keeps the chosen value.
 */
function Discount() {
  const [enabled, setEnabled] = useState(true);
  const [value, setValue] = useState('20% off');

  return (
    <DiscountCard
      expandable
      title="Weekday discount"
      description="Lower prices Mon-Thu"
      icon="clipboard-text"
      selectOptions={DISCOUNT_OPTIONS}
      enabled={enabled}
      value={value}
      onToggle={() => setEnabled(!enabled)}
      onValueChange={setValue}
    />
  );
}

/**
 * The limit itself still counts as green: 70 gives green-500, and only more than 70 gives
 * yellow-500. Of the samples, 60 is therefore green and 75 yellow.
 */
const getPriceColor = (price: number) => (price > 70 ? 'yellow-500' : 'green-500');

const styles = StyleSheet.create({ cards: { gap: presets[3] } });

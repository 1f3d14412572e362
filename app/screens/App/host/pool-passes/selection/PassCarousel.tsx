/*
 * Turns each pass form into a card in a scrolling list, with a row of dots below it. The hook owns
 * the active index: the list reports its scrolling through the spread props, and a pressed dot
 * goes back through scrollToCard to the list's ref. A card's button hands its whole form to the
 * caller, which decides what happens next.
 */
import { PassSelectionCard, poolPassesSelection, presets } from 'korvane';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { PassState } from '@/core/enums/passes';
import { toPassSelectionCardType } from '@/domain/passes/passKindRules';
import { passPerks } from '@/domain/passes/passPerks';
import { formatPrice } from '@/screens/App/host/pool-passes/formatPrice';
import type { PassForm } from '@/screens/App/host/pool-passes/passFormDocuments';
import { ctaForPass, hasLaunchedPass } from './ctaForPass';
import { PoolPassesSelectionDots } from './PoolPassesSelectionDots';
import { usePoolPassesSelectionDots } from './usePoolPassesSelectionDots';

/**
 * Counts in the list's layout and in the snap interval alike; if the two differed, each further
 * card would rest a little more off its place.
 */
const GAP = 20;

type Props = { forms: readonly PassForm[]; onChoose(form: PassForm): void };

/** A card for each kind of pass, side by side. */
export function PassCarousel({ forms, onChoose }: Props) {
  const { width } = useWindowDimensions();
  // Were the margin 24, a window of 400 would give 400 - 48 = 352. The floor of 0 keeps a very
  // narrow window from giving a negative width.
  const cardWidth = Math.max(0, width - 2 * horizontalSpacing.midLarge);
  const itemCount = forms.length;
  const { activeIndex, cardsScrollRef, cardsScrollProps, scrollToCard } =
    usePoolPassesSelectionDots<PassForm>({ itemCount, snapInterval: cardWidth + GAP });
  // Asked of all forms at once: a single active or paused pass changes the button on the drafts,
  // too.
  const hasLaunched = hasLaunchedPass(forms);

  const drawCard = (form: PassForm) => (
    <View style={[styles.card, { width: cardWidth }]}>
      <PassSelectionCard
        passName={form.name}
        type={toPassSelectionCardType(form.type)}
        monthlyCost={`${formatPrice(form.monthlyPricing)}${poolPassesSelection.priceSuffix}`}
        launched={form.state === PassState.ACTIVE}
        perks={passPerks(form)}
        passHours={form.hoursPerMonth}
        border="shadow"
        ctaCopy={ctaForPass(form, hasLaunched)}
        onCta={() => onChoose(form)}
      />
    </View>
  );

  // The type is the key, so forms may hold at most one pass of each type.
  return (
    <>
      <Animated.FlatList
        {...cardsScrollProps}
        ref={cardsScrollRef}
        role="group"
        aria-label="Passes"
        scrollEnabled={itemCount > 1}
        scrollEventThrottle={32}
        data={forms}
        keyExtractor={({ type }) => type}
        renderItem={({ item }) => drawCard(item)}
        initialNumToRender={itemCount}
        contentContainerStyle={styles.cards}
        style={styles.carousel}
      />
      <PoolPassesSelectionDots itemCount={itemCount} activeIndex={activeIndex} onDotPress={scrollToCard} />
    </>
  );
}

const styles = StyleSheet.create({
  // In the middle of what the title and the dots leave.
  carousel: { flexGrow: 0, marginVertical: 'auto' },
  // The padding leaves room for the cards' shadows.
  cards: {
    gap: GAP,
    paddingTop: presets[2],
    paddingBottom: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  card: { flexGrow: 1 },
});

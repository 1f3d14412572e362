/*
 * Lets the host pick a modifier by swiping a row of discs or pressing one. Both ways end in the
 * calendar store, from which the checked disc is read back. Scroll offsets and list indexes
 * convert into each other through SLOT, so the layout, the snapping and the fading all depend on
 * that width.
 */
import { presets, radius, Text, Touchable, useReducedMotion } from 'korvane';
import { useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { usePager } from '@/components/pager/usePager';
import { useCalendarStore } from '@/screens/App/host/calendar/calendarStore';
import { describeModifier, isDiscount, modifierLook, PRICE_MODIFIERS, toChoice } from './priceModifiers';

const DISC = 120;
/**
 * The width of a disc with its margin on both sides. It has to match `disc` in the styles, or
 * offsets would point between discs.
 */
const SLOT = DISC + 2 * presets[2];

/** A row of discounts and surges. The one in the middle is chosen when the row comes to rest. */
export function PriceModifierSelector() {
  const chosen = useCalendarStore(({ priceModifier }) => toChoice(priceModifier));
  const choose = useCalendarStore(({ setPriceModifier }) => setPriceModifier);
  const reducedMotion = useReducedMotion();
  // Padding at both ends, so that the first and last disc can reach the middle too. It also makes
  // `index * SLOT` the offset at which a disc is centred.
  const margin = (useWindowDimensions().width - SLOT) / 2;

  // Kept from the first render, so that the starting position doesn't move as the choice changes.
  // toChoice returns a member of the list, so the index is found: -10 gives 8.
  const [firstIndex] = useState(() => PRICE_MODIFIERS.indexOf(chosen));
  // Starts at the offset of the first choice, so that the right disc is opaque before any
  // scrolling.
  const [startX] = useState(() => new Animated.Value(firstIndex * SLOT));
  const { list, listProps, scrollX } = usePager<number>({
    interval: SLOT,
    scrollX: startX,
    // Coming to rest at 2.4 slots rounds to index 2, which is -70. An offset beyond the list keeps
    // the current choice.
    onRest: (offset) => choose(PRICE_MODIFIERS[Math.round(offset / SLOT)] ?? chosen),
  });

  // Chooses at once instead of waiting for the row to come to rest, then brings the disc to the
  // middle, without animation if reduced motion is on.
  const press = (modifier: number, index: number) => {
    choose(modifier);
    list.current?.scrollToOffset({ offset: index * SLOT, animated: !reducedMotion });
  };

  // Only the chosen disc has tabIndex 0, so the group is a single tab stop. A centred disc has
  // opacity 1, and one that is a slot or more away 0.3; halfway between, it is 0.65.
  return (
    <Animated.FlatList
      ref={list}
      {...listProps}
      role="radiogroup"
      aria-label="Discount or surge"
      data={PRICE_MODIFIERS}
      keyExtractor={String}
      initialNumToRender={PRICE_MODIFIERS.length}
      initialScrollIndex={firstIndex}
      getItemLayout={(_, index) => ({ index, length: SLOT, offset: index * SLOT })}
      contentContainerStyle={[styles.discs, { paddingHorizontal: margin }]}
      style={styles.list}
      renderItem={({ item, index }) => (
        <Animated.View style={{ opacity: fadeIn(scrollX, index) }}>
          <Touchable
            role="radio"
            aria-label={describeModifier(item)}
            aria-checked={item === chosen}
            tabIndex={item === chosen ? 0 : -1}
            onPress={() => press(item, index)}
            style={[styles.disc, { borderColor: modifierLook(item).ink }]}
          >
            <Text preset="title-4" weight="bold" maxFontSizeMultiplier={1.3}>
              {`${Math.abs(item)}%`}
            </Text>
            <Text preset="caption" weight="semibold" color="secondary" maxFontSizeMultiplier={1.3}>
              {isDiscount(item) ? 'OFF' : 'SURGE'}
            </Text>
          </Touchable>
        </Animated.View>
      )}
    />
  );
}

/** Fades out the discs at the sides. */
const fadeIn = (scrollX: Animated.Value, index: number) =>
  scrollX.interpolate({
    inputRange: [(index - 1) * SLOT, index * SLOT, (index + 1) * SLOT],
    outputRange: [0.3, 1, 0.3],
    extrapolate: 'clamp',
  });

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  // Room for the focus ring.
  discs: { paddingVertical: presets[1] },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC,
    height: DISC,
    marginHorizontal: presets[2],
    borderWidth: 3,
    borderRadius: radius.full,
  },
});

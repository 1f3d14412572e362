/*
 * Lays its children out in a horizontal list that the pager moves, each child in a wrapper of the
 * pager's card width.
 */
import { Children, isValidElement, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { CARD_GAP, type StepPager } from './useStepPager';

type Props = { pager: StepPager; children: ReactNode };

/** Cards side by side. */
export function StepRow({ pager: { list, listProps, cardWidth }, children }: Props) {
  // `toArray` gives a key even to children without one, which `keyExtractor` relies on, and drops
  // null and false. The filter also removes plain text.
  const cards = Children.toArray(children).filter(isValidElement);

  return (
    <Animated.FlatList
      ref={list}
      {...listProps}
      role="group"
      aria-label="To-dos"
      data={cards}
      keyExtractor={({ key }) => String(key)}
      renderItem={({ item }) => <View style={{ width: cardWidth }}>{item}</View>}
      // All are drawn, so that the highest gives the others its height.
      initialNumToRender={cards.length}
      style={styles.row}
      contentContainerStyle={styles.cards}
    />
  );
}

/**
 * Without `flexGrow: 0` the list would take up free height below its cards.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  cards: { gap: CARD_GAP, paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: CARD_GAP },
});

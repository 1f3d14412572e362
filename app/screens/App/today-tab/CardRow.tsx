import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { mouseDragProps } from '@/components/list/mouseDragProps';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';

/** Between two cards, and between the first and the screen's edge. */
export const CARD_GAP = horizontalSpacing.midLarge;

type Props<Card> = {
  cards: readonly Card[];
  cardWidth: number;
  keyOf(card: Card): string;
  drawCard(card: Card): ReactElement;
};

/** The cards of a section of the Home tab, side by side. A swipe ends with one at the screen's margin. */
export function CardRow<Card>({ cards, cardWidth, keyOf, drawCard }: Props<Card>) {
  const step = cardWidth + CARD_GAP;

  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      {...mouseDragProps}
      snapToInterval={step}
      decelerationRate="fast"
      initialNumToRender={2}
      maxToRenderPerBatch={2}
      windowSize={5}
      data={cards}
      keyExtractor={keyOf}
      getItemLayout={(_, index) => ({ index, length: step, offset: step * index })}
      renderItem={({ item }) => <View style={[styles.slot, { width: step }]}>{drawCard(item)}</View>}
      style={styles.row}
      contentContainerStyle={styles.cards}
    />
  );
}

const styles = StyleSheet.create({
  row: { marginTop: verticalSpacing.small },
  slot: { paddingLeft: CARD_GAP },
  cards: { paddingRight: CARD_GAP },
});

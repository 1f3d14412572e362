/*
 * Lays the cards on one spot and lets a swipe or the pager choose the front one. Both go through
 * `useDeck`, whose `position` moves the cards while `front` decides which can be pressed.
 */
import { presets, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { moderateScale } from '@/components';
import { DeckPager } from './DeckPager';
import { DeckPlace } from './DeckPlace';
import { type MaximizeCardItem, MaximizeListingCard } from './MaximizeListingCard';
import { useDeck } from './useDeck';

type Props = { title?: string; items: readonly MaximizeCardItem[] };

/** What a host could do next for a listing, as a deck of cards. */
export function MaximizeYourListing({ title = 'Maximize your listing', items }: Props) {
  // Called before the early return, since hooks must run on every render, even with no items.
  const { front, position, swipe, moveTo, hasJustSwiped } = useDeck(items.length);
  if (items.length === 0) return null;

  // A press within 100 ms of a swipe's end is dropped, so a drag does not also open the card.
  // Vertical panning stays with the browser.
  return (
    <View>
      <Typography role="heading" variant="title" size="md" emphasized>
        {title}
      </Typography>
      <GestureDetector gesture={swipe} touchAction="pan-y">
        <View style={[styles.stage, items.length > 1 && styles.roomToPeek]}>
          {items.map((item, index) => (
            <DeckPlace
              key={item.id}
              index={index}
              count={items.length}
              position={position}
              isFront={index === front}
            >
              <MaximizeListingCard item={{ ...item, onPress: () => !hasJustSwiped() && item.onPress?.() }} />
            </DeckPlace>
          ))}
        </View>
      </GestureDetector>
      {items.length > 1 && <DeckPager ids={items.map(({ id }) => id)} front={front} onMove={moveTo} />}
    </View>
  );
}

/**
 * Cards peek out by a transform, which takes no room in the layout, hence the padding.
 */
const styles = StyleSheet.create({
  stage: { flexDirection: 'row', marginTop: presets[3], marginHorizontal: presets[2] },
  roomToPeek: { paddingBottom: moderateScale(24) },
});

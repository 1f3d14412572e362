/*
 * Shows one card at a time, with the next ones peeking out beneath, and moves through them by
 * swipe, arrow or dot. `useDeck` keeps the front card twice: as React state, which decides what
 * can be reached and what the pager marks, and as the shared value `position`, which each
 * `DeckPlace` turns into its place on the screen. The state jumps while `position` glides, so any
 * change of card has to set both.
 */
import { colors, Icon, MIN_TARGET, presets, radius, Typography } from 'korvane';
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  Easing,
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { moderateScale } from '@/components';
import { outOfReach } from '@/components/frames/outOfReach';
import { type MaximizeCardItem, MaximizeListingCard } from './MaximizeListingCard';

type Props = { title?: string; items: readonly MaximizeCardItem[] };

/** What a host could do next for a listing, as a deck of cards. */
export function MaximizeYourListing({ title = 'Maximize your listing', items }: Props) {
  // Stands before the early return to keep the order of hooks, and so has to cope with a count of
  // 0.
  const { front, position, swipe, moveTo, hasJustSwiped } = useDeck(items.length);
  if (items.length === 0) return null;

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

const MOVE_MS = 320;
/** From this distance on a finger moves the deck, and no longer presses a card. */
const START_DISTANCE = 12;
/**
 * Longer than the 12 at which the gesture starts, so a short drag moves the cards but lets them
 * spring back.
 */
const TURN_DISTANCE = 40;
/** A browser follows a drag of the mouse with a click on what it held. */
const CLICK_AFTER_DRAG_MS = 100;

/** Which card is in front, and how the deck gets there. */
function useDeck(count: number) {
  const { width } = useWindowDimensions();
  // Kept at 0 for an empty deck, where `count - 1` would be −1.
  const last = Math.max(0, count - 1);
  const [chosen, setChosen] = useState(0);
  // Holds the index within the deck in the very render in which it shrinks, before the effect
  // below has run.
  const front = Math.min(chosen, last);
  /** The index of the front card, with fractions on the way. */
  const position = useSharedValue(0);
  // The gesture writes this on the UI thread and a press reads it in JavaScript, so it is a shared
  // value. The 0 lies long ago, so presses count from the start.
  const releasedAt = useSharedValue(0);

  // Brings state and `position` down to the new last card, without animation. With `chosen` at 2
  // and two cards left, both become 1; otherwise a deck that grows again would jump back to index
  // 2.
  useLayoutEffect(() => {
    if (chosen <= last) return;
    position.set(last);
    setChosen(last);
  }, [chosen, last, position]);

  // Marked as a worklet because it is called from JavaScript in `moveTo` and on the UI thread at
  // the end of a swipe.
  const settleAt = (index: number) => {
    'worklet';
    position.set(withTiming(index, { duration: MOVE_MS, easing: Easing.out(Easing.cubic) }));
  };

  const moveTo = (index: number) => {
    const next = clamp(index, 0, last);
    if (next === front) return;
    setChosen(next);
    settleAt(next);
  };

  // The first direction to reach 12 decides: sideways starts the swipe, up or down gives it up and
  // leaves the movement to a scroll view around the deck.
  const swipe = Gesture.Pan()
    .withTestId('deck')
    .enabled(count > 1)
    .activeOffsetX([-START_DISTANCE, START_DISTANCE])
    .failOffsetY([-START_DISTANCE, START_DISTANCE])
    .onUpdate(({ translationX }) => {
      'worklet';
      // With a width of 400 and card 1 in front, a drag of −100 gives 1.25. The first clamp allows
      // one neighbour at most, the second stops at the ends of the deck.
      const place = clamp(front - translationX / width, front - 1, front + 1);
      position.set(clamp(place, 0, last));
    })
    .onEnd(({ translationX }, hasLifted) => {
      'worklet';
      // Noted for every release, as a drag that springs back must not press a card either.
      releasedAt.set(Date.now());
      // A gesture that was cancelled counts as no turn, however far it went, and the deck goes
      // back to `front`.
      const isTurn = hasLifted && Math.abs(translationX) >= TURN_DISTANCE;
      // A drag to the left is negative, so −60 at card 0 leads to card 1.
      const next = clamp(isTurn ? front - Math.sign(translationX) : front, 0, last);
      settleAt(next);
      // React state cannot be set from the UI thread, so the call is handed over.
      scheduleOnRN(setChosen, next);
    });

  return {
    front,
    position,
    swipe,
    moveTo,
    /** Whether a press is the end of a swipe. */
    hasJustSwiped: () => Date.now() - releasedAt.get() < CLICK_AFTER_DRAG_MS,
  };
}

type DeckPlaceProps = {
  index: number;
  count: number;
  /** Which card of the deck is in front. */
  position: SharedValue<number>;
  /**
   * Follows the state and not `position`, so the new card can be reached while it is still moving.
   */
  isFront: boolean;
  children: ReactNode;
};

/** All places of a deck share one spot: cards that have been passed left it, and the next ones peek out below. */
function DeckPlace({ index, count, position, isFront, children }: DeckPlaceProps) {
  const { width } = useWindowDimensions();
  const move = useAnimatedStyle(() => {
    // 0 is the front, positive numbers lie behind it and negative ones have been passed.
    const depth = index - position.get();
    const at = (depths: number[], values: number[]) =>
      interpolate(depth, depths, values, Extrapolation.CLAMP);
    // At depth 1 a card is opaque, 20 lower and scaled to 0.96; at 2 it has opacity 0.6, is 40
    // lower and at 0.92; from 3 on it is invisible. At −1 it has left by a full width to the left.
    return {
      opacity: at([1, 2, 3], [1, 0.6, 0]),
      transform: [
        { translateX: at([-1, 0], [-width, 0]) },
        { translateY: at([0, 2], [0, 40]) },
        { scale: at([0, 2], [1, 0.92]) },
      ],
    };
  });

  // `zIndex` falls with the index, so three cards get 3, 2 and 1, and a passed card slides away
  // above the one it uncovers.
  return (
    <Animated.View
      {...outOfReach(!isFront)}
      style={[styles.place, { zIndex: count - index, pointerEvents: isFront ? 'auto' : 'none' }, move]}
    >
      {children}
    </Animated.View>
  );
}

type DeckPagerProps = { ids: readonly string[]; front: number; onMove(index: number): void };

/**
 * The buttons need no range checks of their own: the arrows are disabled at the ends, and `moveTo`
 * clamps what it is given.
 */
function DeckPager({ ids, front, onMove }: DeckPagerProps) {
  return (
    <View style={styles.pager}>
      <Icon
        name="caret-left"
        width={16}
        color="text-primary"
        aria-label="Previous card"
        disabled={front === 0}
        onPress={() => onMove(front - 1)}
      />
      <View style={styles.dots}>
        {ids.map((id, index) => (
          <Pressable
            key={id}
            role="button"
            aria-label={`Go to card ${index + 1} of ${ids.length}`}
            aria-selected={index === front}
            onPress={() => onMove(index)}
            style={({ pressed }) => [styles.target, pressed && styles.pressed]}
          >
            <View style={[styles.dot, index === front && styles.frontDot]} />
          </Pressable>
        ))}
      </View>
      <Icon
        name="caret-right"
        width={16}
        color="text-primary"
        aria-label="Next card"
        disabled={front === ids.length - 1}
        onPress={() => onMove(front + 1)}
      />
    </View>
  );
}

const circle = (size: number) => ({ width: size, height: size, borderRadius: radius.full });

/**
 * In `place`, the negative margin cancels the full width, so each card starts at the same spot
 * while the row still takes the height of the tallest. `target` is larger than the dot in it, to
 * be easy to hit.
 */
const styles = StyleSheet.create({
  stage: { flexDirection: 'row', marginTop: presets[3], marginHorizontal: presets[2] },
  roomToPeek: { paddingBottom: moderateScale(24) },
  place: { width: '100%', marginRight: '-100%', flexShrink: 0 },
  pager: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[3],
    marginTop: presets[1],
  },
  dots: { flexDirection: 'row' },
  target: { width: presets[4], height: MIN_TARGET, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  dot: { ...circle(8), backgroundColor: colors['border-primary'] },
  frontDot: { ...circle(10), backgroundColor: colors['background-accent'] },
});

/*
 * Draws a row with the booking's picture, title and facts, and a button when there is something to
 * do. The width of the window divided by the font scale decides whether all of it stands side by
 * side, the picture is left out, or the button moves below. `BookingBarLoading` uses the same bar,
 * booking and picture styles, so little moves when the booking arrives.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing, ResponsiveImage, SkeletonLoader } from '@/components';
import {
  buttonToConversationActionMap,
  type ConversationActionType,
} from '@/screens/App/messages/booking/ConversationActionType';

const PICTURE = 40;

/**
 * The widths from which, with plain type, the picture, the words and the button stand side by side, and from which the
 * latter two do.
 */
const ROOM = { forAll: 350, forWords: 300 };

type Props = {
  title: string;
  thumbnail?: string;
  /** The day and the state. */
  facts: (string | undefined)[];
  /**
   * Without it there is no button, the bar never stacks and the picture always has room.
   */
  action?: ConversationActionType;
  /** What the action opens is on its way. */
  isActing: boolean;
  onPress(): void;
  /**
   * Gets the `action` that was passed in, so one handler can serve all of them.
   */
  onActionPress(action: ConversationActionType): void;
};

/** The booking between the two, with the one thing to do about it. */
export function ConversationBookingBar({
  title,
  thumbnail,
  facts,
  action,
  isActing,
  onPress,
  onActionPress,
}: Props) {
  // Missing facts leave no stray separator: a day without a state gives just the day. With no
  // facts at all the line is empty and is not drawn.
  const line = facts.filter(Boolean).join(' • ');
  // Larger type needs more room, so the width is measured in units of the font scale. A window of
  // 390 counts as 390 at scale 1, where everything fits. At 1.2 it counts as 325, and the picture
  // goes. At 1.5 it counts as 260, and the button moves below.
  const { width, fontScale } = useWindowDimensions();
  // Compared with undefined, so that an action whose value is falsy would still get its button.
  const hasAction = action !== undefined;
  const isStacked = hasAction && width / fontScale < ROOM.forWords;
  // The picture returns once the bar is stacked, as the button no longer takes width from it.
  const hasPicture = !hasAction || isStacked || width / fontScale >= ROOM.forAll;

  return (
    <View style={[styles.bar, isStacked && styles.stack]}>
      <Touchable
        aria-label={[title, line].filter(Boolean).join(', ')}
        pressedOpacity={0.6}
        onPress={onPress}
        style={[styles.booking, !isStacked && styles.beside]}
      >
        {hasPicture && (
          <ResponsiveImage
            source={thumbnail}
            width={PICTURE}
            height={PICTURE}
            containerStyle={styles.picture}
          />
        )}
        <View style={styles.words}>
          <Text preset="subheadline-small" weight="semibold" numberOfLines={1}>
            {title}
          </Text>
          {!!line && (
            <Text preset="caption" color="secondary" numberOfLines={1}>
              {line}
            </Text>
          )}
        </View>
      </Touchable>
      {hasAction && (
        <Touchable
          drawnHeight={36}
          disabled={isActing}
          aria-busy={isActing}
          aria-label={buttonToConversationActionMap[action]}
          onPress={() => onActionPress(action)}
          style={styles.action}
        >
          {/* Keeps the width of the button. */}
          <Text preset="subheadline-small" weight="bold" color="white" style={isActing && styles.hidden}>
            {buttonToConversationActionMap[action]}
          </Text>
          {isActing && (
            <ActivityIndicator size="small" color={colors.white} style={StyleSheet.absoluteFill} />
          )}
        </Touchable>
      )}
    </View>
  );
}

/** Keeps its place: nearly every conversation is about a booking. */
export const BookingBarLoading = () => (
  <View aria-hidden style={styles.bar}>
    <View style={styles.booking}>
      <SkeletonLoader width={PICTURE} height={PICTURE} style={styles.picture} />
      <View style={styles.loadingWords}>
        <SkeletonLoader width={150} height={12} style={styles.line} />
        <SkeletonLoader width={100} height={10} style={styles.line} />
      </View>
    </View>
  </View>
);

/**
 * `beside` gives the booking the width that the button leaves. It is not applied in the stack,
 * where `flex` would act on the height instead. `words` takes what the picture leaves, so that
 * long titles are cut off rather than pushing the button out.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingBottom: presets[2],
  },
  stack: { flexDirection: 'column', alignItems: 'stretch' },
  beside: { flex: 1 },
  booking: { flexDirection: 'row', alignItems: 'center', gap: presets[2], minHeight: 44 },
  picture: { width: PICTURE, height: PICTURE, borderRadius: radius.sm },
  words: { flex: 1 },
  loadingWords: { gap: presets[2] },
  line: { borderRadius: radius.sm },
  hidden: { opacity: 0 },
  action: {
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: presets[2] + presets[1],
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
});

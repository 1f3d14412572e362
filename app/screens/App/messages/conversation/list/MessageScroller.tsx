import { colors, Icon, presets, radius, shadows, Text, Touchable } from 'korvane';
import { type RefObject, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  SectionList,
  type SectionListProps,
  StyleSheet,
  View,
} from 'react-native';
import { horizontalSpacing, moderateScale, onListDrag, TypingIndicator, verticalSpacing } from '@/components';
import type { MessageDay } from '@/screens/App/messages/conversation/data/groupByDay';
import { type HeldMessage, keyOfMessage } from '@/screens/App/messages/conversation/data/reconcileMessages';
import { dismissOnDrag } from './dismissOnDrag';
import { invertedKeys } from './invertedKeys';
import { RetryLine } from './RetryLine';

export type MessageSectionList = SectionList<HeldMessage, MessageDay>;

type Props = Pick<SectionListProps<HeldMessage, MessageDay>, 'renderItem'> & {
  ref: RefObject<MessageSectionList | null>;
  days: MessageDay[];
  /** The last entry that is not the user's own. */
  newestReceivedId?: string;
  isTyping: boolean;
  /** The newest messages did not come. */
  hasFailed: boolean;
  onRetry(): void;
  hasOlder: boolean;
  isAway: boolean;
  /** Whether the newest messages are out of sight. */
  onAway(isAway: boolean): void;
  onDrag(): void;
  onEndReached(): void;
};

/** Further from the newest message than this, one is reading older ones. */
const READING_OLDER = 160;

/** Of the visible length. */
const END_THRESHOLD = 0.1;

// What is in sight stays where it is when a message comes; at the newest end the list follows.
const KEEPS_PLACE = { minIndexForVisible: 0, autoscrollToTopThreshold: READING_OLDER };

/** The days of a conversation, drawn upside down: the list begins at the newest message, at the bottom. */
export function MessageScroller({
  ref,
  days,
  newestReceivedId,
  renderItem,
  isTyping,
  hasFailed,
  onRetry,
  hasOlder,
  isAway,
  onAway,
  onDrag,
  onEndReached,
}: Props) {
  const [seenId, setSeenId] = useState(newestReceivedId);
  if (!isAway && seenId !== newestReceivedId) setSeenId(newestReceivedId);

  const { handleScroll, handleDrag, handleEnd, scrollDown, goToNewest } = useScrollPlace({
    list: ref,
    onAway,
    onDrag,
    onEndReached,
  });

  return (
    <View {...invertedKeys(scrollDown)} style={styles.frame}>
      <SectionList
        ref={ref}
        inverted
        sections={days}
        keyExtractor={keyOfMessage}
        renderItem={renderItem}
        renderSectionFooter={renderDay}
        ListHeaderComponent={
          <View>
            {hasFailed && (
              <RetryLine
                problem="New messages did not load"
                remedy="Try again"
                onPress={onRetry}
                style={styles.failure}
              />
            )}
            <Newest isTyping={isTyping} />
          </View>
        }
        ListFooterComponent={hasOlder ? Older : null}
        maintainVisibleContentPosition={KEEPS_PLACE}
        onScroll={handleScroll}
        scrollEventThrottle={100}
        {...onListDrag(handleDrag)}
        onEndReached={handleEnd}
        onEndReachedThreshold={END_THRESHOLD}
        {...dismissOnDrag}
        keyboardShouldPersistTaps="handled"
        initialNumToRender={15}
        showsVerticalScrollIndicator={false}
      />
      {isAway && <ToNewest hasNew={seenId !== newestReceivedId} onPress={goToNewest} />}
    </View>
  );
}

/** From further away than this the list jumps: a long scroll would only flicker by. */
const FAR = 2500;

type ScrollPlaceOptions = {
  list: RefObject<Pick<SectionList, 'getScrollResponder'> | null>;
  onAway(isAway: boolean): void;
  onDrag(): void;
  onEndReached(): void;
};

/** Follows the position in an upside-down list, whose end is the oldest message. */
function useScrollPlace({ list, onAway, onDrag, onEndReached }: ScrollPlaceOptions) {
  /** Upwards from the newest message. */
  const offset = useRef(0);
  const longest = useRef(0);
  const isAtEnd = useRef(false);

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    offset.current = contentOffset.y;
    longest.current = contentSize.height - layoutMeasurement.height;
    isAtEnd.current = longest.current - contentOffset.y <= END_THRESHOLD * layoutMeasurement.height;
    onAway(contentOffset.y > READING_OLDER);
  }

  // The list tells of its end once; whoever stands there and pulls again, as after a failure, asks again.
  function handleDrag() {
    onDrag();
    if (isAtEnd.current) onEndReached();
  }

  function handleEnd() {
    isAtEnd.current = true;
    onEndReached();
  }

  function scrollDown(distance: number) {
    handleDrag();
    const y = Math.min(Math.max(0, offset.current - distance), longest.current);
    list.current?.getScrollResponder()?.scrollTo({ y, animated: false });
  }

  const goToNewest = () =>
    list.current?.getScrollResponder()?.scrollTo({ y: 0, animated: offset.current < FAR });

  return { handleScroll, handleDrag, handleEnd, scrollDown, goToNewest };
}

const renderDay = ({ section }: { section: MessageDay }) => (
  <Text preset="caption" color="dark-gray" style={styles.day}>
    {section.key}
  </Text>
);

/**
 * The very bottom of the list. It is always drawn, since the list keeps its place by counting what stands before a
 * message.
 */
export const Newest = ({ isTyping }: { isTyping: boolean }) => (
  <View style={[styles.newest, isTyping && styles.typing]}>{isTyping && <TypingIndicator />}</View>
);

const Older = () => (
  <ActivityIndicator
    accessibilityLabel="Loading"
    size="large"
    color={colors['neutralLight-500']}
    style={styles.older}
  />
);

/** Floats over older messages. */
const ToNewest = ({ hasNew, onPress }: { hasNew: boolean; onPress(): void }) => (
  <Touchable
    aria-label={hasNew ? 'New messages' : 'Newest messages'}
    onPress={onPress}
    style={[styles.button, hasNew && styles.news]}
  >
    {hasNew && (
      <Text preset="subheadline-small" weight="bold" color="white">
        New messages
      </Text>
    )}
    <Icon name="caret-down" width={18} color={hasNew ? colors.white : colors['text-primary']} />
  </Touchable>
);

const styles = StyleSheet.create({
  frame: { flex: 1 },
  day: { textAlign: 'center', marginTop: verticalSpacing.medium },
  newest: {
    // In line with the bubbles, beside whose photos it has none.
    paddingLeft: 2 * horizontalSpacing.medium + moderateScale(40),
    paddingVertical: presets[2],
  },
  failure: { alignSelf: 'center', marginTop: presets[3] },
  typing: { paddingTop: presets[3] },
  older: { padding: presets[3] },
  button: {
    position: 'absolute',
    right: presets[3],
    bottom: presets[3],
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[2],
    minWidth: 44,
    height: 44,
    borderRadius: radius.full,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.floating,
  },
  news: {
    paddingHorizontal: presets[3],
    backgroundColor: colors['background-accent'],
  },
});

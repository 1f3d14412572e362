import { colors, presets, Text } from 'korvane';
import { type RefObject, useState } from 'react';
import { ActivityIndicator, SectionList, type SectionListProps, StyleSheet, View } from 'react-native';
import { horizontalSpacing, moderateScale, onListDrag, TypingIndicator, verticalSpacing } from '@/components';
import type { MessageDay } from '@/screens/App/messages/conversation/data/groupByDay';
import { type HeldMessage, keyOfMessage } from '@/screens/App/messages/conversation/data/reconcileMessages';
import { dismissOnDrag } from './dismissOnDrag';
import { invertedKeys } from './invertedKeys';
import { RetryLine } from './RetryLine';
import { ToNewest } from './ToNewest';
import { END_THRESHOLD, READING_OLDER, useScrollPlace } from './useScrollPlace';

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

const renderDay = ({ section }: { section: MessageDay }) => (
  <Text preset="caption" color="dark-gray" style={styles.day}>
    {section.key}
  </Text>
);

/** The very bottom. It always stands, since the list keeps its place by counting what stands before a message. */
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
});

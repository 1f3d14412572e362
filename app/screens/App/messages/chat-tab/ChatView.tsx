import { type RouteProp, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { colors, presets } from 'korvane';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DotsLoader, isHost, ListNotice, Loader, LoadFailure, LongList } from '@/components';
import { UserLeadInitiatedAccountCreationMethodEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useOutage } from '@/core/graphql/connectionStore';
import { openConversation } from '@/core/links/openConversation';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { refreshUnread } from '@/core/realtime/refreshUnread';
import { useRealtimeResync } from '@/core/realtime/useRealtimeResync';
import { appStore } from '@/core/stores/appStore';
import { userStore, useUserStore } from '@/core/stores/userStore';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import { getChatRulesFromScreenForMessageTab } from '@/screens/App/messages/chat-rules/chatRulesOrigins';
import { ConversationLoadingView } from '@/screens/App/messages/conversation/views/ConversationLoadingView';
import type { GuestTabRoute } from '@/screens/App/navigation/GuestTabRoute';
import { ChatScreenSearch } from './ChatScreenSearch';
import { ConversationItem } from './ConversationItem';
import type { ConversationListItem } from './conversationListQuery';
import { EmptyChat } from './EmptyChat';
import { findUnreadRoomIds, roomIdOf } from './listedConversations';
import { useConversationAction } from './useConversationAction';
import { type ConversationList, useConversationList } from './useConversationList';
import { useOpenConversation } from './useOpenConversation';

type Props = { enteredFrom: string };

export function ChatView({ enteredFrom }: Props) {
  const userId = useUserStore((state) => state.user?.id);
  useChatRules(enteredFrom);
  return userId ? <Conversations key={userId} userId={userId} /> : <SignInToChat />;
}

/** Whoever has yet to accept the rules is led there each time, also when that turns out while the tab is in front. */
function useChatRules(enteredFrom: string) {
  const hasAccepted = useUserStore(({ user }) => (user?.id ? !!user.accept_chat_rules : undefined));
  const onFocus = useCallback(() => {
    if (hasAccepted === undefined) return;
    if (hasAccepted) {
      SegmentService.client?.userViewedMessageTab({
        enteredFrom,
        viewedAsRole: isHost(userStore.getState().user) ? 'Host' : 'Swimmer',
      });
    } else {
      RootNavigation.navigate('ChatRules', {
        transition: 'slideToTop',
        fromScreen: getChatRulesFromScreenForMessageTab(),
      });
    }
  }, [enteredFrom, hasAccepted]);
  useFocusEffect(onFocus);
}

function Conversations({ userId }: { userId: string }) {
  const { params } = useRoute<RouteProp<GuestTabRoute, 'ChatTab'>>();
  const skip = !useUserStore((state) => state.user?.accept_chat_rules);
  const [search, setSearch] = useState('');
  const list = useConversationList({ skip, search });
  const { data, foundFor, asOf, loading, hasFailed, loadingMore, hasMoreFailed, hasMorePages } = list;
  const isOutage = useOutage();
  const unreadRoomIds = findUnreadRoomIds(data, userId);
  const isUnread = unreadRoomIds.length > 0;

  // What was read or marked on another phone shows on the tab as well.
  const isShownRead = foundFor === '' && !loading && !isUnread;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the mark may have come back since the list last changed
  useEffect(() => {
    if (isUnread) appStore.getState().setHasUnreadMessages(true, asOf);
    if (!isShownRead) return;
    if (!hasMorePages) appStore.getState().setHasUnreadMessages(false, asOf);
    // Further down, or since the list was asked for, there may be something new.
    if (appStore.getState().hasUnreadMessages) void refreshUnread();
  }, [isUnread, isShownRead, hasMorePages, data, asOf]);

  useRealtimeResync(list.resync);
  const open = useOpenConversation(list);
  const { act, isLookingUp } = useConversationAction(list);
  useOpenByLink({
    id: params?.otherParticipantId,
    skip,
    list,
    open,
  });

  const rows = useRef<FlashListRef<ConversationListItem>>(null);
  const [isAtTop, setIsAtTop] = useState(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other conversations are shown from the first one
  useEffect(() => rows.current?.scrollToOffset({ offset: 0, animated: false }), [foundFor]);

  return (
    <View style={styles.whole}>
      <View style={[styles.search, !isAtTop && styles.edge]}>
        <ChatScreenSearch searchValue={search} onTextChange={setSearch} isLoading={loading && !skip} />
      </View>
      <LongList
        ref={rows}
        data={data}
        keyExtractor={roomIdOf}
        renderItem={({ item }) => (
          <ConversationItem
            conversation={item}
            isUnread={unreadRoomIds.includes(roomIdOf(item))}
            onOpen={open}
            onAction={act}
          />
        )}
        extraData={unreadRoomIds}
        ItemSeparatorComponent={Divider}
        ListEmptyComponent={
          hasFailed && !loading && !isOutage ? (
            <ListNotice
              picture="ErrorNetwork"
              title="We couldn't load your messages"
              action="Try again"
              onPress={list.retry}
            />
          ) : foundFor && search ? (
            <ListNotice picture="EmptyChat" title={`Nothing found for “${foundFor}”`} />
          ) : loading || skip || hasFailed ? (
            <View style={styles.loading}>
              <ConversationLoadingView addDivider />
            </View>
          ) : (
            <EmptyChat />
          )
        }
        ListFooterComponent={
          <>
            {loadingMore && <DotsLoader />}
            {hasMoreFailed && (
              <LoadFailure message="Error fetching more conversations" onRetry={list.retry} />
            )}
          </>
        }
        // At the top, a conversation that moves there must come into sight.
        maintainVisibleContentPosition={{ disabled: isAtTop }}
        onScroll={({ nativeEvent }) => setIsAtTop(nativeEvent.contentOffset.y < 1)}
        contentContainerStyle={styles.rows}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        showsVerticalScrollIndicator={false}
        // The search field shows that the list loads.
        refreshing={false}
        onRefresh={() => list.refetch()}
        onEndReached={list.loadMore}
        onEndReachedThreshold={0.5}
      />
      <Loader loading={isLookingUp} transparent />
    </View>
  );
}

const Divider = () => <View style={styles.divider} />;

/** A visitor has nobody to write to yet. */
function SignInToChat() {
  const { onNeedsAuthOrCompletion } = useNeedsAuth({ requiredKeys: [], enteredFrom: EnteredFrom.Auth });

  return (
    <ListNotice
      picture="EmptyChat"
      title="Log in to chat with hosts"
      action="Log in or sign up"
      onPress={() => onNeedsAuthOrCompletion()}
    />
  );
}

type LinkedConversation = {
  /** The other person of the conversation that a link names. */
  id?: string | null;
  /** Not while the list may not be loaded. */
  skip: boolean;
  list: Pick<ConversationList, 'data' | 'loading' | 'refetch' | 'resync'>;
  open(conversation: ConversationListItem): void;
};

/** Opens the conversation that a link leads to, once, and for nobody who goes elsewhere while the list loads. */
function useOpenByLink({ id, skip, list, open }: LinkedConversation) {
  const tab = useNavigation();
  const isFocused = useIsScreenFocused();
  const { data, loading, refetch, resync } = list;
  // The first load brings what the tab was opened with.
  const [loadedFor, setLoadedFor] = useState(id);

  const forget = () => tab.setParams({ otherParticipantId: undefined } as never);
  const leave = useEffectEvent(() => {
    // The chat's rules lead back here.
    if (id && !skip) forget();
  });
  useEffect(() => tab.addListener('blur', () => leave()), [tab]);

  const follow = useEffectEvent((personId: string) => {
    const listed = data.find(({ participant }) => String(participant.id) === personId);
    if (loadedFor !== id) {
      setLoadedFor(id);
      // Whoever comes back from the conversation still finds the pages that they had.
      void (listed ? resync() : refetch(data.length));
    }
    if (!listed && (loading || loadedFor !== id)) return;

    forget();
    if (listed) open(listed);
    // Somebody who is further down the list, or new.
    else openConversation(personId);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these may bring the person into the list
  useEffect(() => {
    // Another link to the same person asks anew.
    if (!id) setLoadedFor(undefined);
    else if (!skip && isFocused) follow(String(id));
  }, [id, skip, isFocused, loading, loadedFor, data]);
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  search: { paddingBottom: presets[1], borderBottomWidth: 1, borderBottomColor: colors.transparent },
  // What the rows slide under.
  edge: { borderBottomColor: colors['border-secondary'] },
  loading: { paddingTop: 12 },
  rows: { paddingBottom: presets[4] },
  divider: { height: 1, backgroundColor: colors['border-tertiary'] },
});

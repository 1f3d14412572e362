/*
 * Puts the chat rules on a route, sends the acceptance to the server and leads the person on or
 * back. Accepting marks the stored user after a successful answer, then closes the screen and
 * calls `onSuccess`. The header's back action and the system's back button share one function,
 * whose target depends on where the person came from. An answer that arrives after signing out is
 * ignored, and one that arrives when the screen is not in front neither closes it nor shows an
 * alert.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSubmit } from '@/components';
import { TIME_SHOW_ALERT } from '@/core/constants';
import type { AcceptChatRulesMutation, AcceptChatRulesMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { UNAUTHENTICATED } from '@/core/logging/getErrorMessage';
import { Logger } from '@/core/logging/Logger';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { endRefusedSession } from '@/core/session/endRefusedSession';
import { userStore } from '@/core/stores/userStore';
import { backButton } from '@/platform/backButton';
import { systemAlert } from '@/platform/systemAlert';
import { ChatRules } from './ChatRules';
import {
  type ChatRulesFromScreen,
  getHostHomeTabScreen,
  isCurrentGuestAppView,
  isMessageTabChatRulesOrigin,
} from './chatRulesOrigins';

/**
 * Adds the route to the shared interface by declaration merging, so its params are type checked
 * wherever the routes are used.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ChatRules:
      | {
          fromScreen?: ChatRulesFromScreen;
          /** Called once the rules are accepted and this screen has gone. */
          onSuccess?: () => void;
          poolDetails?: unknown;
          transition?: 'slideToTop';
        }
      | undefined;
  }
}

export function ChatRulesContainer({ navigation, route }: ScreenProps<'ChatRules'>) {
  // The route may be opened without params. Then there is no origin, and leaving is a plain step
  // back.
  const { fromScreen, onSuccess } = route.params ?? {};
  const leave = useLeaveChatRules(fromScreen);
  const [accept, isAccepting] = useAcceptChatRules(() => {
    navigation.goBack();
    // Checked at run time, so a value of another kind in the params is passed over instead of
    // being called.
    if (typeof onSuccess === 'function') onSuccess();
  });

  return <ChatRules isAccepting={isAccepting} onAccept={accept} onBack={leave} />;
}

/** The tab of messages would ask for the rules again at once, so whoever comes from there leaves for home. */
function useLeaveChatRules(fromScreen?: string) {
  const isFocused = useIsScreenFocused();

  function leave() {
    // 'PoolDetailsLong' or no origin goes one step back. 'MessageGuest' and 'MessageHost' both go
    // on to the checks below, which use the app's view at the moment of leaving and not the
    // origin.
    if (!isMessageTabChatRulesOrigin(fromScreen)) RootNavigation.goBack();
    else if (isCurrentGuestAppView()) RootNavigation.navigate('GuestView', { screen: 'TodayTab' });
    else RootNavigation.navigate('HostView', { screen: getHostHomeTabScreen() });
  }

  // An effect event sees the latest `fromScreen`, so the listener need not be registered again
  // when that changes.
  const pressBack = useEffectEvent(() => {
    leave();
    return true;
  });
  // Listens only while focused, so a press meant for a screen above is not caught here. The
  // returned function becomes the effect's cleanup.
  useEffect(() => (isFocused ? backButton.onPress(() => pressBack()) : undefined), [isFocused]);
  return leave;
}

/** Only what the server has recorded counts as accepted. */
function useAcceptChatRules(onAccepted: () => void) {
  // `context` is spread once more because the new key replaces the one from `ownErrors` as a
  // whole.
  const [send] = useMutation(acceptChatRules, {
    ...ownErrors,
    context: { ...ownErrors.context, skipSessionExpiry: true },
  });
  const comingAlert = useRef<ReturnType<typeof setTimeout>>(undefined);

  return useSubmit(async (isInFront) => {
    clearTimeout(comingAlert.current);
    // Taken before the request goes out, so it speaks of the session that sent it.
    const hasSignedOut = watchSession();
    const answer = await send({ variables: { accept_chat_rules: true } });
    if (hasSignedOut()) return;

    if (answer.error) Logger.error(answer.error);
    const { done, message = 'Something went wrong.' } = readMutationAnswer(answer);
    if (done) {
      // Done even when the person has left the screen, because the server has recorded it either
      // way. Only moving on needs the screen in front.
      userStore.getState().updateUser({ accept_chat_rules: true });
      if (isInFront()) onAccepted();
    } else if (answer.error && message === UNAUTHENTICATED) {
      await endRefusedSession();
    } else {
      comingAlert.current = setTimeout(() => {
        if (isInFront()) systemAlert.show(message);
      }, TIME_SHOW_ALERT);
    }
  });
}

const acceptChatRules: TypedDocumentNode<AcceptChatRulesMutation, AcceptChatRulesMutationVariables> = gql`
    mutation acceptChatRules($accept_chat_rules: Boolean!) {
      acceptChatRules(accept_chat_rules: $accept_chat_rules) {
        status
        message
      }
    }
  `;

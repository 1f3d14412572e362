import type { ScreenProps } from '@/core/navigation/routes';
import { ChatRules } from './ChatRules';
import type { ChatRulesFromScreen } from './chatRulesOrigins';
import { useAcceptChatRules } from './useAcceptChatRules';
import { useLeaveChatRules } from './useLeaveChatRules';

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
  const { fromScreen, onSuccess } = route.params ?? {};
  const leave = useLeaveChatRules(fromScreen);
  const [accept, isAccepting] = useAcceptChatRules(() => {
    navigation.goBack();
    if (typeof onSuccess === 'function') onSuccess();
  });

  return <ChatRules isAccepting={isAccepting} onAccept={accept} onBack={leave} />;
}

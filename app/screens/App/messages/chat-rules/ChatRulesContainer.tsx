import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ChatRules:
      | {
          fromScreen?: 'MessageGuest' | 'MessageHost' | 'PoolDetailsLong';
          onSuccess?: () => void;
          poolDetails?: unknown;
          transition?: 'slideToTop';
        }
      | undefined;
  }
}

export function ChatRulesContainer() {
  return <NotBuiltYet title="Chat rules" />;
}

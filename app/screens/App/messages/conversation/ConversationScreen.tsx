import type { ScreenProps } from '@/core/navigation/routes';
import { Conversation } from './Conversation';
import type { ConversationParams } from './ConversationParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ConversationScreen: ConversationParams;
  }
}

/** Two people write to each other. A link to somebody else may arrive while it is open, and begins anew. */
export const ConversationScreen = ({ route: { params } }: ScreenProps<'ConversationScreen'>) => (
  <Conversation key={params.receivers[0]?.id} {...params} />
);

/*
 * Registers the conversation's route with the type of its params, and passes those params on as
 * props to the component that draws everything.
 */
import type { ScreenProps } from '@/core/navigation/routes';
import { Conversation } from './Conversation';
import type { ConversationParams } from './ConversationParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ConversationScreen: ConversationParams;
  }
}

/** Two people write to each other. */
export const ConversationScreen = ({ route: { params } }: ScreenProps<'ConversationScreen'>) => (
  <Conversation {...params} />
);

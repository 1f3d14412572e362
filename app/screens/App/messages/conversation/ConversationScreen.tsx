import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ConversationScreen: {
      receivers: { id: string; firstName: string; lastName: string; imageUrl: string }[];
      isHostForThread?: boolean;
      roomId?: string | number;
      messageId?: string | number;
      bookingStatus?: string;
      unreadRoomIds?: (string | number)[];
      onRead?: () => void;
      onUnread?: () => void;
      specialOfferOriginalPrice?: number;
    };
  }
}

export function ConversationScreen() {
  return <NotBuiltYet title="Conversation" />;
}

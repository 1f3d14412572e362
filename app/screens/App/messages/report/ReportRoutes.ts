import type { UserEntity } from '@/screens/App/messages/records/messageEntity';

export type ReportRoutes = {
  ReportThisConversation: undefined;
  BlockUser: undefined;
  BlockedUser: undefined;
};

/** As much as the conversation knows of them so far. */
export type OtherParticipant = Partial<Pick<UserEntity, 'id' | 'firstName' | 'imageUrl'>>;

export const nameOf = (person?: OtherParticipant) => person?.firstName?.trim() || 'this person';

import type { UserEntity } from '@/screens/App/messages/records/messageEntity';

/** As a conversation is opened with them: also under the names that the older records of a person have. */
export const defaultParticipantValues = (participant: Omit<UserEntity, '__typename'>) => ({
  ...participant,
  firstname: participant.firstName || 'Guest',
  lastname: participant.lastName || '',
});

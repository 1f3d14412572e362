import { useAppNavigation } from '@/components';
import type { PassHolder } from '@/domain/passes/hostPassDocuments';

/** Opens the host's conversation with somebody who holds a pass. */
export function useWriteToHolder() {
  const navigation = useAppNavigation();

  return ({ userId, firstName, lastName, imgUrl }: PassHolder) =>
    navigation.navigate('ConversationScreen', {
      receivers: [{ id: String(userId), firstName, lastName, imageUrl: imgUrl ?? '' }],
      isHostForThread: true,
    });
}

import { useNavigation } from '@react-navigation/native';
import { useSubmit } from '@/components/form/useSubmit';
import { useApolloClient } from '@/core/graphql/hooks';
import { useRenewedSave } from '@/core/graphql/renewForms';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { hideToast } from '@/core/toast/showToast';
import { refreshHostListing } from '@/domain/listings/refreshHostListing';

type Options = {
  listingId: number | string | undefined;
  /** False keeps the host on the editor with all they have entered: it has told them why. */
  save(): Promise<boolean>;
  /** Takes the editor away, wherever it lies by then. Goes back by default. */
  close?(): void;
  /** In place of that, leads a host who is still there to somewhere else. */
  leave?(): void;
};

/** The one way out of an editor that saves: once, and then back to screens that show what was saved. */
export function useEditorSave({ listingId, save, close, leave }: Options) {
  const navigation = useNavigation();
  const client = useApolloClient();
  const saveAnew = useRenewedSave(save);
  return useSubmit(async (isInFront) => {
    hideToast();
    const hasSignedOut = watchSession();
    const isSaved = await saveAnew();
    if (!isSaved || hasSignedOut()) return;
    if (listingId) await refreshHostListing(client, listingId);
    if (!leave) (close ?? navigation.goBack)();
    else if (isInFront()) leave();
  });
}

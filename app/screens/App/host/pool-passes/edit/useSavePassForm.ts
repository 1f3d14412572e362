import type { SavePassFormV3MutationVariables } from '@/core/graphql/generated';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { savePassFormV3Mutation } from '@/screens/App/host/pool-passes/passFormDocuments';

/** Answers whether the pass is saved. Where it isn't, the host has been told: `words`, and the reason. */
export function useSavePassForm() {
  const [savePass] = useMutation(savePassFormV3Mutation, ownErrors);

  return async (input: SavePassFormV3MutationVariables['input'], words: string) => {
    const answer = await savePass({ variables: { input } });
    const saved = answer.data?.savePassV3;
    if (saved?.__typename !== 'InvalidPassError') return !tellRefusal(answer, { words });
    const reason = saved.userMessages.join('\n') || saved.message;
    showToast({ type: ToastTypes.API_ERROR, text1: words, text2: reason });
    return false;
  };
}

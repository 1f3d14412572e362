import { PassType } from '@/core/enums/passes';
import type { SavePassV2MutationVariables } from '@/core/graphql/generated';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { savePassV2Mutation } from '@/domain/passes/hostPassDocuments';

type Changes = Pick<
  SavePassV2MutationVariables['input'],
  'enabledForHolidays' | 'enabledForWeekends' | 'tiers'
>;

/** Saves a listing's bundles of hours. Where it answers nothing, the host has been told why: `words`, and a reason. */
export function useSaveTiers(listingId: number, words: string) {
  const [savePasses] = useMutation(savePassV2Mutation, ownErrors);

  return async (changes: Changes) => {
    const input = { listingId, type: PassType.FIXED_HOURS, ...changes };
    const answer = await savePasses({ variables: { input } });
    const saved = answer.data?.savePassV2;
    if (saved?.__typename === 'PassArray') return saved;
    if (saved) {
      showToast({ type: ToastTypes.API_ERROR, text1: words, text2: saved.userMessages.join('\n') });
    } else tellRefusal(answer, { words });
    return undefined;
  };
}

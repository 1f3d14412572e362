import { StackActions } from '@react-navigation/native';
import { useSubmit } from '@/components/form/useSubmit';
import { PassState } from '@/core/enums/passes';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { hideToast } from '@/core/toast/showToast';
import { tellRefusal } from '@/core/toast/tellRefusal';
import type { PassSetupParams } from '@/screens/App/host/passes/PassSetupStepParams';
import type { PassChanges } from '@/screens/App/host/passes/store/getPassChanges';
import { readSavedPass } from '@/screens/App/host/passes/store/readSavedPass';
import { usePasses } from '@/screens/App/host/passes/store/usePasses';

/** Why a pass is not on sale. */
export type SaleProblems = { messages: readonly string[]; didBecomeDeactivated: boolean };

type Options = PassSetupParams & {
  passId: string;
  changes: PassChanges;
  onProblems(problems: SaleProblems): void;
};

/** Puts a pass on sale, or saves the changes of one that is. */
export function usePassSale({ listingID, passType, config, passId, changes, onProblems }: Options) {
  const { savePass, activatePass, resetPendingPassChanges } = usePasses(listingID);

  async function askForSale(id: string) {
    const answer = await activatePass({ variables: { input: { passId: id } } });
    const result = answer.data?.activatePass;
    return {
      answer,
      isOnSale: result?.__typename === 'Pass',
      messages: result?.__typename === 'PassActivationError' ? result.userMessages : undefined,
    };
  }

  const [activate, isActivating] = useSubmit(async (isInFront) => {
    hideToast();
    const hasSignedOut = watchSession();
    const { answer, isOnSale, messages } = await askForSale(passId);
    if (hasSignedOut()) return;
    if (!isOnSale && !messages) tellRefusal(answer, { doneType: 'Pass' });
    if (!isInFront()) return;
    if (messages) onProblems({ messages, didBecomeDeactivated: false });
    if (isOnSale) RootNavigation.dispatch(StackActions.replace('PassSetupSuccess', { listingID, passType }));
  });

  const [save, isSaving] = useSubmit(async (isInFront) => {
    hideToast();
    const hasSignedOut = watchSession();
    const input = { listingId: listingID, type: passType, ...changes };
    const answer = await savePass({ variables: { input } });
    if (hasSignedOut()) return;
    const saved = readSavedPass(answer);
    if (!saved) return;
    resetPendingPassChanges(passId);

    // The new terms may leave guests no time to come, which takes the pass off sale. Only an activation says why.
    const sale = saved.state === PassState.ACTIVE ? undefined : await askForSale(saved.id);
    if (hasSignedOut()) return;
    const isUnexplained = !!sale && !sale.isOnSale && !sale.messages;
    if (isUnexplained) {
      const words = 'Your changes have been saved but your Pass is no longer on sale';
      tellRefusal(sale.answer, { doneType: 'Pass', words });
    }
    if (!isInFront()) return;
    if (sale?.messages) return onProblems({ messages: sale.messages, didBecomeDeactivated: true });
    const params = { listingID, passType, config, showUpdateModal: !isUnexplained };
    RootNavigation.dispatch(StackActions.popTo('PassSummary', params, { merge: true }));
  });

  return { activate, isActivating, save, isSaving };
}

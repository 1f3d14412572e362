/*
 * Gives the confirmation screen its two submits: one activates a pass, the other saves staged
 * changes. Both fetch the stored pass first, send their mutation, and then check the session and
 * whether the screen is still in front before they show reasons or navigate. A save that takes the
 * pass off sale goes on to an activation, since that answer carries the reasons. Refusals reach
 * the host through the problems callback while the screen is in front, and otherwise as a toast.
 */
import { StackActions } from '@react-navigation/native';
import { useSubmit } from '@/components/form/useSubmit';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { hideToast } from '@/core/toast/showToast';
import { tellRefusal, tellUndone } from '@/core/toast/tellRefusal';
import { isOnSale } from '@/domain/passes/host/hourBundles';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import type { PassSetupParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { getPassChanges, type PassChanges } from '@/screens/App/host/passes/store/getPassChanges';
import { readSavedPass } from '@/screens/App/host/passes/store/readSavedPass';
import { usePasses } from '@/screens/App/host/passes/store/usePasses';

/** Why a pass is not on sale. */
export type SaleProblems = { messages: readonly string[]; didBecomeDeactivated: boolean };

type Options = PassSetupParams & {
  /** As the host sees it. */
  pass: HostPassV2;
  changes: PassChanges;
  onProblems(problems: SaleProblems): void;
};

/** Puts a pass on sale, or saves the changes of one that is. */
export function usePassSale({ listingID, passType, config, pass, changes, onProblems }: Options) {
  const { fetchPass, savePass, activatePass, resetPendingPassChanges } = usePasses(listingID);

  // Sorts the activation answer into sold, refused with messages, or neither. The raw answer is
  // kept for that last case, where there are no messages to show and the caller passes it to the
  // toast.
  async function askForSale(id: string) {
    const answer = await activatePass({ variables: { input: { passId: id } } });
    const result = answer.data?.activatePass;
    return {
      answer,
      isSold: result?.__typename === 'Pass',
      messages: result?.__typename === 'PassActivationError' ? result.userMessages : undefined,
    };
  }

  const [activate, isActivating] = useSubmit(async (isInFront) => {
    hideToast();
    // Begun before the first wait, so the later checks cover the whole time the requests take.
    const hasSignedOut = watchSession();
    const stored = await fetchPass(passType);
    if (!stored) return;
    // Compares what the host sees with what is stored now. One differing field is enough to stop,
    // so nobody sells terms they have not seen.
    if (Object.keys(getPassChanges(pass, stored)).length > 0)
      return tellUndone({
        done: false,
        message: 'Your pass has changed. Please check it before you sell it.',
      });
    const { answer, isSold, messages } = await askForSale(stored.id);
    if (hasSignedOut()) return;
    // Whoever has left sees no sheet with the reasons.
    if (!isSold && !(messages && isInFront())) tellRefusal(answer, { doneType: 'Pass' });
    if (!isInFront()) return;
    if (messages) onProblems({ messages, didBecomeDeactivated: false });
    // Replaces this screen, so going back from the success page does not lead to a pass that is
    // already sold.
    if (isSold) RootNavigation.dispatch(StackActions.replace('PassSetupSuccess', { listingID, passType }));
  });

  const [save, isSaving] = useSubmit(async (isInFront) => {
    hideToast();
    const hasSignedOut = watchSession();
    const stored = await fetchPass(passType);
    if (!stored) return;
    // Carries the changed fields alone, next to the listing and type that say which pass they
    // belong to.
    const input = { listingId: listingID, type: passType, ...changes };
    const answer = await savePass({ variables: { input } });
    if (hasSignedOut()) return;
    const saved = readSavedPass(answer);
    if (!saved) return;
    // Only after a confirmed save: a failed one returns above and leaves the staged changes for
    // another try.
    resetPendingPassChanges(stored.id);

    // The new terms may leave guests no time to come, which takes the pass off sale. Only an activation says why.
    const isClosed = isOnSale(stored) && !isOnSale(saved);
    // Undefined means no activation was tried, which the steps below tell apart from one that was
    // refused.
    const sale = isClosed ? await askForSale(saved.id) : undefined;
    if (hasSignedOut()) return;
    const words = 'Your changes have been saved but your Pass is no longer on sale';
    if (sale && !sale.isSold && !(sale.messages && isInFront()))
      tellRefusal(sale.answer, { doneType: 'Pass', words });
    // It was paused elsewhere, or by an earlier press whose answer was lost.
    if (!sale && !isOnSale(saved)) tellUndone({ done: false, message: words });
    if (!isInFront()) return;
    // The reasons keep the host here, though the changes themselves are saved by now.
    if (sale?.messages) return onProblems({ messages: sale.messages, didBecomeDeactivated: true });
    // True if the pass stayed on sale or the second activation put it back; a pass that ended up
    // off sale gets false.
    const params = { listingID, passType, config, showUpdateModal: isOnSale(saved) || !!sale?.isSold };
    RootNavigation.dispatch(StackActions.popTo('PassSummary', params, { merge: true }));
  });

  return { activate, isActivating, save, isSaving };
}

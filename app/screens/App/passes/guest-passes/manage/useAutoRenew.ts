import { useRef, useState } from 'react';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { GuestPassWithRenewPassFragment } from '@/core/graphql/generated';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import type { PaymentSource } from '@/core/stores/userStore';
import { couldNotCheck } from '@/core/toast/couldNotCheck';
import { showError } from '@/core/toast/showError';
import { tellUndone } from '@/core/toast/tellRefusal';
import { fetchGuestPass } from '@/domain/passes/fetchGuestPass';
import { isSetToRenew } from '@/domain/passes/guest-pass/passStates';
import { getGuestPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { usePaymentMethods } from '@/domain/payments/cards/usePaymentMethods';
import { GOOGLE_PAY_ID, GOOGLE_PAY_SOURCE } from '@/domain/payments/pseudoSources';
import { updateGuestPassAutoRenewMutation } from '@/screens/App/passes/held-pass/managePassDocuments';

type ManagedPass = GuestPassWithRenewPassFragment;

/**
 * Whether a pass renews, and with which card. The flag moves at once, and settles on what the server says. Without a
 * card it stays off, and `asksForCard` says that one is to be chosen first.
 */
export function useAutoRenew(guestPass?: ManagedPass) {
  const client = useApolloClient();
  const [send] = useMutation(updateGuestPassAutoRenewMutation, ownErrors);
  const [wanted, setWanted] = useState<boolean>();
  const [asksForCard, setAsksForCard] = useState(false);
  const isSending = useRef(false);
  const { paymentMethods, defaultPaymentMethod } = usePaymentMethods();
  const payer = findPayer(guestPass?.paymentSourceId, paymentMethods);

  async function change(managed: ManagedPass, isAutoRenew: boolean, paymentSourceId?: string) {
    const hasSignedOut = watchSession();
    const { id: guestPassId, renewPass } = managed;
    // Another card is no press on the switch, and must not undo one.
    const isOnlyCard = isAutoRenew && isSetToRenew(managed);
    const obstacle = isOnlyCard && (await findObstacle(client, guestPassId));
    if (hasSignedOut()) return;
    if (obstacle) return showError(obstacle);

    const answer = await send({
      variables: { input: { passId: renewPass?.id, guestPassId, isAutoRenew, paymentSourceId } },
    });

    let { done, message } = readMutationAnswer(answer, { doneType: 'GuestPass' });
    let changed = findPass(answer.data?.updateGuestPassAutoRenew);
    if (answer.error && !isServerRefusal(answer.error)) {
      // It may have been done all the same: the pass itself tells.
      changed = await fetchGuestPass(client, guestPassId);
      const hasCard = !paymentSourceId || changed?.paymentSourceId === paymentSourceId;
      done = !!changed && isSetToRenew(changed) === isAutoRenew && hasCard;
      message = undefined;
    } else if (!done) {
      message = message || 'Something went wrong.';
    }
    if (hasSignedOut() || tellUndone({ done, message }) || !changed || isOnlyCard) return;

    const attributes = getGuestPassTrackingAttributes(changed, changed.renewPass);
    if (isAutoRenew) SegmentService.client?.guestPressedManagePassTurnOnAutoRenew(attributes);
    else SegmentService.client?.guestPressedManagePassTurnOffAutoRenew(attributes);
  }

  return {
    isAutoRenew: wanted ?? (!!guestPass && isSetToRenew(guestPass)),
    /** Meanwhile nothing else can be asked for: the controls have to show it. */
    isChanging: wanted !== undefined,
    payer,
    asksForCard,
    stopAskingForCard: () => setAsksForCard(false),
    async updateAutoRenew(isAutoRenew: boolean, paymentMethod?: { id: string | number }) {
      if (!guestPass || isSending.current) return;
      // The card that has paid so far may be gone.
      const method = paymentMethod ?? (isAutoRenew && !payer ? defaultPaymentMethod : undefined);
      if (isAutoRenew && !payer && !method) {
        setAsksForCard(true);
        return;
      }
      isSending.current = true;
      setWanted(isAutoRenew);
      await change(guestPass, isAutoRenew, method && String(method.id));
      // The server's answer is in the cache by now, and with it in `guestPass`.
      setWanted(undefined);
      isSending.current = false;
    },
  };
}

/** What speaks against another card for a pass that seems to renew. */
async function findObstacle(client: GraphQLClient, guestPassId: string) {
  const latest = await fetchGuestPass(client, guestPassId);
  if (!latest) return couldNotCheck('your Pass');
  return isSetToRenew(latest) ? undefined : 'Your Pass no longer renews, so we haven’t changed its card.';
}

/** The server writes the wallet with an underscore. */
const findPayer = (sourceId: string | null | undefined, cards: readonly PaymentSource[]) =>
  sourceId?.replace('_', '-') === GOOGLE_PAY_ID
    ? GOOGLE_PAY_SOURCE
    : cards.find(({ id }) => String(id) === sourceId);

const findPass = (answer?: { __typename: string } | null) =>
  answer?.__typename === 'GuestPass' ? (answer as ManagedPass) : undefined;

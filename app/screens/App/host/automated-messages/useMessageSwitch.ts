/*
 * Sends the on or off state of an event's message and keeps the cached list in step with it. A
 * press is queued behind the former one for the same event, then shown from an optimistic answer,
 * and confirmed or taken back when the server has spoken. A refusal is told to the host and
 * logged, unless they have signed out meanwhile.
 */
import { useRef } from 'react';
import type { AutomatedMessageEventType } from '@/core/enums/messages';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { tellRefusal } from '@/core/toast/tellRefusal';
import {
  getListingMessageTemplates,
  updateAutomatedMessageStatus,
} from '@/domain/message-templates/messageTemplateDocuments';

/** Switches the message of an event. It shows at once, and turns back if the server doesn't do it. */
export function useMessageSwitch(listingId: number) {
  const [send] = useRepeatableMutation(updateAutomatedMessageStatus);
  // Holds the last promise of each event. As a ref it outlives a render, and changing it causes
  // none.
  const sent = useRef<Partial<Record<AutomatedMessageEventType, Promise<void>>>>({});

  async function switchMessage(eventName: AutomatedMessageEventType, isEnabled: boolean) {
    const hasSignedOut = watchSession();
    const answer = await send({
      variables: { input: { listingId, eventName, isEnabled } },
      optimisticResponse: {
        saveAutomatedMessageContent: {
          __typename: 'AutomatedMessageContent',
          id: `${listingId}`,
          eventName,
          isEnabled,
        },
      },
      // Runs for the optimistic answer and again for the real one. Other templates keep their
      // objects, and a list that isn't cached is left alone.
      update(cache, { data }) {
        const switched = data?.saveAutomatedMessageContent;
        if (!switched) return;
        cache.updateQuery(
          { query: getListingMessageTemplates, variables: { input: { listingId } } },
          (list) =>
            list && {
              ...list,
              listingMessageTemplates: list.listingMessageTemplates.map((template) =>
                template.eventName === eventName ? { ...template, enabled: switched.isEnabled } : template,
              ),
            },
        );
      },
    });
    // The watch began before the request, so a sign-out at any time during it is noticed, and the
    // next user isn't told of a stranger's message.
    if (hasSignedOut()) return;
    if (!tellRefusal(answer, { words: `We couldn't switch this message ${isEnabled ? 'on' : 'off'}.` }))
      return;
    Logger.ddReport({
      name: 'Automated messages',
      message: 'There was an issue saving the automated message enabling',
      stacktrace: toLogJson(answer.error ?? answer.data, 4),
    });
  }

  // One after the other, so that the last press counts whichever answer is late.
  return (eventName: AutomatedMessageEventType, isEnabled: boolean) => {
    // Off and then on for one event go out in that order; another event has its own queue and
    // doesn't wait.
    const former = sent.current[eventName] ?? Promise.resolve();
    sent.current[eventName] = former.then(() => switchMessage(eventName, isEnabled));
  };
}

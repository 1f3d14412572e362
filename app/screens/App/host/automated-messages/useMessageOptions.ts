/*
 * Joins two queries into one result for a listing's messages: its templates and variables come
 * from one, the event types from the other. Nothing counts as loaded until both have data.
 */
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import {
  getAutomatedMessageEventTypes,
  getListingMessageTemplates,
} from '@/domain/message-templates/messageTemplateDocuments';
import type { TokenLabels } from './messageHtml';

/** A listing's messages, the events on which one can be sent, and the variables that it can hold. */
export function useMessageOptions(listingId: number) {
  const messages = useFormQuery(getListingMessageTemplates, { variables: { input: { listingId } } });
  // Lets `loading` turn true again while a repeated request is under way.
  const events = useQuery(getAutomatedMessageEventTypes, {
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const isLoaded = !!messages.data && !!events.data;
  const placeholders = messages.data?.automatedMessageVariables ?? [];
  // A variable with the key "guest" is filed under "{{guest}}", which is how it stands in a
  // message.
  const tokenToLabeleMap: TokenLabels = Object.fromEntries(
    placeholders.map(({ key, displayName }) => [toToken(key), displayName]),
  );

  // Asks again just for what has no data, so an answer that is already there isn't fetched twice.
  function retry() {
    for (const { data, reload } of [messages, events]) {
      if (!data) reload();
    }
  }

  // `failure` is set during the first load too, so a caller has to look at `loading` before it.
  return {
    templates: messages.data?.listingMessageTemplates ?? [],
    eventTypes: events.data?.automatedMessageEventTypes ?? [],
    placeholders,
    tokenToLabeleMap,
    loading: !isLoaded && (messages.loading || events.loading),
    failure: isLoaded ? undefined : { message: "We couldn't load this message.", onRetry: retry },
  };
}

export const toToken = (key: string) => `{{${key}}}`;

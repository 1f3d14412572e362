import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import {
  getAutomatedMessageEventTypes,
  getAutomatedMessageVariables,
} from '@/domain/message-templates/messageTemplateDocuments';
import type { TokenLabels } from './messageHtml';

const OPTIONS = { notifyOnNetworkStatusChange: true, context: ownErrors.context };

/** The events on which a message can be sent, and the variables that it can hold. */
export function useMessageOptions() {
  const events = useQuery(getAutomatedMessageEventTypes, OPTIONS);
  const variables = useQuery(getAutomatedMessageVariables, OPTIONS);
  const isLoaded = !!events.data && !!variables.data;
  const placeholders = variables.data?.automatedMessageVariables ?? [];
  const tokenToLabeleMap: TokenLabels = Object.fromEntries(
    placeholders.map(({ key, displayName }) => [toToken(key), displayName]),
  );

  function retry() {
    for (const { data, reload } of [events, variables]) {
      if (!data) reload();
    }
  }

  return {
    eventTypes: events.data?.automatedMessageEventTypes ?? [],
    placeholders,
    tokenToLabeleMap,
    loading: !isLoaded && (events.loading || variables.loading),
    failure: isLoaded ? undefined : { message: "We couldn't load this message.", onRetry: retry },
  };
}

export const toToken = (key: string) => `{{${key}}}`;

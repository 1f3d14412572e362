import { useRef } from 'react';
import { askServer } from '@/core/graphql/askServer';
import { findListingType } from '@/core/graphql/findListingType';
import type { GetListingCustomTypeQuery, GetListingCustomTypeQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { type MutationAnswer, readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { useOwnHostSettings } from '@/core/onboarding/hostSettingsStore';
import { saveListingType } from './saveListingType';

/**
 * The host's own name for a space of no usual kind, which the steps save along with their answers. It is sent only if it
 * was changed here, and for a listing that the server knows to be of that kind: another would turn into one.
 */
export function useCustomListingType(listingId: string | number | undefined, reportName = 'Onboarding type') {
  const client = useApolloClient();
  const hostSettings = useOwnHostSettings();
  const variables = { id: Number(listingId) };
  const stored = useRef<string>(undefined);
  const { data, loading } = useQuery(getListingCustomType, {
    variables,
    skip: !listingId,
    fetchPolicy: 'network-only',
    context: ownErrors.context,
    onCompleted({ myPool }) {
      if (!myPool?.custom_listing_type) return;
      stored.current = myPool.custom_listing_type;
      hostSettings.getState().setCustomListingType(stored.current);
    },
  });
  const [send, { loading: saving }] = useRepeatableMutation(saveListingType);

  /** Done where there is nothing left to save. If not, the caller tells the host why. */
  async function saveCustomListingType(): Promise<MutationAnswer> {
    const custom = hostSettings.getState().customListingType?.trim();
    if (!custom || !listingId || custom === stored.current) return { done: true };
    // What the step could not load as it opened would cost the host their own name for the space.
    const known = data ?? (await askServer(client, getListingCustomType, variables, 'no-cache'));
    if (!known) return { done: false };
    if (findListingType(known.myPool?.listingType) !== 'other') return { done: true };
    const answer = await send({
      variables: {
        data: { listing_type: 'other', custom_listing_type: custom, pool_id: Number(listingId) },
      },
    });
    const { done, message } = readMutationAnswer(answer, { doneStatuses: ['POOL_DATA_SAVED'] });
    // After a failure, nobody knows which name is stored.
    stored.current = done ? custom : undefined;
    if (!done)
      Logger.ddReport({
        name: reportName,
        message: 'There was an issue saving a listing type',
        stacktrace: toLogJson(answer.error ?? answer.data),
      });
    return { done, message: answer.error && !isServerRefusal(answer.error) ? undefined : message };
  }

  return { loading, saving, saveCustomListingType };
}

const getListingCustomType: TypedDocumentNode<GetListingCustomTypeQuery, GetListingCustomTypeQueryVariables> =
  gql`
    query getListingCustomType($id: Int!) {
      myPool(id: $id) {
        id
        custom_listing_type
        listingType {
          id
          name
        }
      }
    }
  `;

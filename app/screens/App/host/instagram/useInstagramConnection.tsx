/*
 * Keeps the status of a listing's Instagram connection together with the two ways to change it and
 * the pop-up that obtains the code. A code goes from the pop-up to handleCode and on to the
 * connect mutation, a removal goes to the delete mutation, and both end in settle. Neither edits
 * the status locally: settle has it read again, and the server's answer decides what is shown. The
 * component that uses the hook must also render renderInstagramOauthModal, or the pop-up cannot
 * appear.
 */
import { useState } from 'react';
import type {
  ConnectInstagramAccountMutation,
  ConnectInstagramAccountMutationVariables,
  DeleteInstagramConnectionMutation,
  DeleteInstagramConnectionMutationVariables,
  GetInstagramConnectionStatusQuery,
  GetInstagramConnectionStatusQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { listingImageFragment } from '@/domain/listings/listingFragments';
import { refreshHostListing } from '@/domain/listings/refreshHostListing';
import { InstagramPopup } from './InstagramPopup';
import { INSTAGRAM_AUTHORIZATION, INSTAGRAM_REDIRECT } from './instagramAuthorization';

/** The Instagram account of a listing. */
export function useInstagramConnection(ofListing: string | undefined) {
  const client = useApolloClient();
  // '12' becomes 12, while a missing id becomes NaN. NaN is falsy, so the query is skipped and
  // hasListing is false.
  const listingId = Number(ofListing);
  const [isPopupVisible, setIsPopupVisible] = useState(false);
  const { data, error, loading, reload } = useFormQuery(getInstagramConnectionStatus, {
    variables: { listingId },
    skip: !listingId,
  });
  const [connect, { loading: isConnecting }] = useMutation(connectInstagramAccount, ownErrors);
  const [disconnect, { loading: isDeleting }] = useRepeatableMutation(deleteInstagramConnection);
  const connection = data?.myPool;
  const isConnected = !!connection?.has_instagram_connection;

  /** Says whether the change was made. The host is told either way, but nobody who signs in meanwhile. */
  async function settle(change: Promise<Parameters<typeof tellRefusal>[0]>, doneText: string) {
    // Has to start before the await, to notice a sign-out that happens while the change is under
    // way.
    const hasSignedOut = watchSession();
    // There is no catch here, so the mutations have to resolve with their errors. A rejection
    // would skip everything below, including the closing of the pop-up.
    const answer = await change;
    // Comes before the sign-out check, so the pop-up closes in either case.
    setIsPopupVisible(false);
    if (hasSignedOut()) return false;
    // Also after a failure: the answer may have got lost, and the change been made.
    reload();
    // Not awaited, so neither the toast nor the result waits for the listing's refresh.
    void refreshHostListing(client, listingId);
    if (tellRefusal(answer, { mayBeAnything: true })) return false;
    showToast({ type: ToastTypes.SUCCESS, text1: doneText });
    return true;
  }

  function handleCode(accessCode: string) {
    // A code that comes while an account is being connected, or already is, gets dropped. Both
    // values are those of the last render; a repeated answer within one render is stopped earlier,
    // in the pop-up.
    if (isConnecting || isConnected) {
      setIsPopupVisible(false);
      return;
    }
    // OAuth wants the redirect address of the authorization request repeated when the code is
    // exchanged, so this must be the same constant that INSTAGRAM_AUTHORIZATION is built with.
    const variables = { listingId, accessCode, redirectUri: INSTAGRAM_REDIRECT };
    void settle(connect({ variables }), 'Instagram connected');
  }

  // loading is split by whether data is there: without it isLoading is true, with it isRenewing.
  // An answer without myPool counts as failed, just like an error.
  return {
    hasListing: !!listingId,
    isConnected,
    isLoading: loading && !data,
    /** The status is shown, and is being asked for again. */
    isRenewing: loading && !!data,
    hasFailed: !loading && (!!error || !connection),
    reload,
    isConnecting,
    isDeleting,
    profileName: connection?.instagram_username,
    listingImages: connection?.images,
    startInstagramConnection: () => setIsPopupVisible(true),

    // The pop-up's redirectUri is the page it opens first, so it gets the authorization address
    // and not INSTAGRAM_REDIRECT.
    renderInstagramOauthModal: () => (
      <InstagramPopup
        visible={isPopupVisible}
        onDismiss={() => setIsPopupVisible(false)}
        onSuccess={handleCode}
        redirectUri={INSTAGRAM_AUTHORIZATION}
      />
    ),

    /** Says whether the connection is gone. */
    removeInstagramConnection: () =>
      settle(disconnect({ variables: { listingId } }), 'Instagram disconnected'),
  };
}

/**
 * Can stand below the hook that uses it, because the hook's body runs only after the whole module
 * has been evaluated.
 */
const getInstagramConnectionStatus: TypedDocumentNode<
  GetInstagramConnectionStatusQuery,
  GetInstagramConnectionStatusQueryVariables
> = gql`
  query getInstagramConnectionStatus($listingId: Int!) {
    myPool(id: $listingId) {
      id
      has_instagram_connection
      instagram_username
      images { ...Image }
    }
  }
  ${listingImageFragment}
`;

/**
 * Its answer holds nothing about the listing, which is one reason why settle reloads the status.
 */
const connectInstagramAccount: TypedDocumentNode<
  ConnectInstagramAccountMutation,
  ConnectInstagramAccountMutationVariables
> = gql`
  mutation connectInstagramAccount($listingId: Int!, $accessCode: String!, $redirectUri: String!) {
    connectInstagramAccount(listing_id: $listingId, access_code: $accessCode, redirect_uri: $redirectUri)
  }
`;

const deleteInstagramConnection: TypedDocumentNode<
  DeleteInstagramConnectionMutation,
  DeleteInstagramConnectionMutationVariables
> = gql`
  mutation deleteInstagramConnection($listingId: Int!) {
    deleteInstagramConnection(listing_id: $listingId) {
      confirmation_code
      deleted_at
    }
  }
`;

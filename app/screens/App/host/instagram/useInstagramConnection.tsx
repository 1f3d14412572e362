import { useState } from 'react';
import { useApolloClient, useMutation, useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { ownErrors } from '@/core/graphql/ownErrors';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { refreshHostListing } from '@/domain/hosting/refreshHostListing';
import { InstagramPopup } from './InstagramPopup';
import { INSTAGRAM_AUTHORIZATION, INSTAGRAM_REDIRECT } from './instagramAuthorization';
import {
  connectInstagramAccount,
  deleteInstagramConnection,
  getInstagramConnectionStatus,
} from './instagramDocuments';

const tellDone = (text1: string) => showToast({ type: ToastTypes.SUCCESS, text1 });

/** The Instagram account of a listing. */
export function useInstagramConnection(ofListing: string | undefined) {
  const client = useApolloClient();
  const listingId = Number(ofListing);
  const [isPopupVisible, setIsPopupVisible] = useState(false);
  const { data, loading, refetch } = useQuery(getInstagramConnectionStatus, {
    ...loadAnew,
    variables: { listingId },
    skip: !listingId,
  });
  const [connect, { loading: isConnecting }] = useMutation(connectInstagramAccount, ownErrors);
  const [disconnect, { loading: isDeleting }] = useMutation(deleteInstagramConnection, ownErrors);
  const connection = data?.myPool;
  const isConnected = !!connection?.has_instagram_connection;

  const reload = () => void refetch().catch(() => {});

  function renew() {
    reload();
    void refreshHostListing(client, listingId);
  }

  async function handleCode(accessCode: string) {
    if (isConnecting || isConnected) {
      setIsPopupVisible(false);
      return;
    }
    const answer = await connect({ variables: { listingId, accessCode, redirectUri: INSTAGRAM_REDIRECT } });
    setIsPopupVisible(false);
    if (tellRefusal(answer)) return;
    tellDone('Instagram connected');
    renew();
  }

  return {
    hasListing: !!listingId,
    isConnected,
    isLoading: loading && !data,
    /** What is shown may no longer hold. */
    isRenewing: loading && !!data,
    /** The status is not known. */
    hasFailed: !loading && !connection,
    reload,
    isConnecting,
    isDeleting,
    profileName: connection?.instagram_username,
    listingImages: connection?.images,
    startInstagramConnection: () => setIsPopupVisible(true),

    renderInstagramOauthModal: () => (
      <InstagramPopup
        visible={isPopupVisible}
        onDismiss={() => setIsPopupVisible(false)}
        onSuccess={handleCode}
        redirectUri={INSTAGRAM_AUTHORIZATION}
      />
    ),

    /** Whether it is gone; the host has been told either way. */
    async removeInstagramConnection() {
      const answer = await disconnect({ variables: { listingId } });
      if (tellRefusal(answer)) return false;
      tellDone('Instagram disconnected');
      renew();
      return true;
    },
  };
}

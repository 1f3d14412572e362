/*
 * Holds whether the support card is open and queries its options while it is, showing cached ones
 * at once and refreshing them from the server.
 */
import { useEffect, useRef, useState } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useUserStore } from '@/core/stores/userStore';
import { GET_LAGUNEX_CONTACT_OPTIONS } from './contactOptions';

/** What `GetInTouch` draws: whether it shows, and the ways to reach support, fetched at each opening. */
export function useGetInTouchModal() {
  const [visible, setVisible] = useState(false);
  const { data, loading, error, reload } = useQuery(GET_LAGUNEX_CONTACT_OPTIONS, {
    skip: !visible,
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const contactOptions = data?.lagunexContactOptions ?? null;

  const userId = useUserStore((state) => state.user?.id ?? null);
  const fetchedFor = useRef(userId);
  useEffect(() => {
    // The ref starts with the current user, so the first render doesn't reload. Writing the id
    // before `reload` keeps later renders, which run this effect too, from fetching again for the
    // same user.
    if (fetchedFor.current === userId) return;
    fetchedFor.current = userId;
    reload();
  });

  return {
    visible,
    openModal: () => setVisible(true),
    closeModal: () => setVisible(false),
    contactOptions,
    loading,
    fetchError: Boolean(error) && !contactOptions,
    refetchContactOptions: reload,
  };
}

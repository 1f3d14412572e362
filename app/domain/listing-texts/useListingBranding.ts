import { useEffect, useState } from 'react';
import { LoadingState } from '@/core/enums/onboarding';
import { useBrandingQuery } from './useBrandingQuery';

const ASK_AGAIN_MS = 1000;
const PATIENCE_MS = 8000;

/**
 * The assistant's proposals for a listing. `loading` lasts while they are being written, but nobody is kept waiting
 * for long: without any, the host writes their own.
 */
export function useListingBranding(listingId: string | number | undefined) {
  const { branding, loading, startPolling, stopPolling } = useBrandingQuery(listingId);

  const [hasPatience, setHasPatience] = useState(true);
  const isAwaited = hasPatience && branding?.state === LoadingState.PROCESSING;
  useEffect(() => {
    if (!isAwaited) return;
    startPolling(ASK_AGAIN_MS);
    return stopPolling;
  }, [isAwaited, startPolling, stopPolling]);

  useEffect(() => {
    const timer = setTimeout(() => setHasPatience(false), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  return {
    titles: branding?.titles ?? [],
    descriptions: branding?.descriptions ?? [],
    loading: isAwaited || (hasPatience && loading),
  };
}

import { useConnectionStore } from '@/core/graphql/connectionStore';
import { ConnectionNotice } from './ConnectionNotice';

/** Stands above the screens and pushes them down, so that it never covers a control. */
export function ConnectionBanner() {
  const status = useConnectionStore((state) => state.status);
  return status === 'connected' ? null : <ConnectionNotice status={status} />;
}

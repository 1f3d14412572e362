import { ListNotice, SkeletonLoader } from '@/components';

type Props = { hasFailed: boolean; onRetry?(): void };

/** In place of those who have joined, until they are known. */
export const MissingReferrals = ({ hasFailed, onRetry }: Props) =>
  hasFailed ? (
    <ListNotice
      picture="ErrorNetwork"
      message="Your invites didn’t load"
      action="Try again"
      onPress={onRetry}
    />
  ) : (
    <SkeletonLoader height={48} style={{ borderRadius: 12 }} />
  );

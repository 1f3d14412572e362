import { LoadFailure, SkeletonLoader } from '@/components';

type Props = {
  hasFailed: boolean;
  /** The height of what will stand here. */
  height: number;
  onRetry?(): void;
};

/** In place of those who have joined, until they are known. */
export const MissingReferrals = ({ hasFailed, height, onRetry }: Props) =>
  hasFailed ? (
    <LoadFailure message="Your invites didn’t load" onRetry={() => onRetry?.()} />
  ) : (
    <SkeletonLoader height={height} style={{ borderRadius: 12 }} />
  );

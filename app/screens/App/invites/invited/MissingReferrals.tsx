import { ListNotice, SkeletonLoader } from '@/components';

type Props = {
  hasFailed: boolean;
  /** Of what will stand here. */
  height: number;
  onRetry?(): void;
};

/** In place of those who have joined, until they are known. */
export const MissingReferrals = ({ hasFailed, height, onRetry }: Props) =>
  hasFailed ? (
    <ListNotice
      picture="ErrorNetwork"
      message="Your invites didn’t load"
      action="Try again"
      onPress={onRetry}
    />
  ) : (
    <SkeletonLoader height={height} style={{ borderRadius: 12 }} />
  );

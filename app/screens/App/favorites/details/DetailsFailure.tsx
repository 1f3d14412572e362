import { ListNotice } from '@/components';

type Props = {
  /** The list is not there: to ask again would not help. */
  isGone: boolean;
  onRetry(): void;
  onLeave(): void;
};

export const DetailsFailure = ({ isGone, onRetry, onLeave }: Props) => (
  <ListNotice
    picture="EmptyList"
    message="There was an issue loading the details, please try again"
    action={isGone ? 'See your lists' : 'Try again'}
    onPress={isGone ? onLeave : onRetry}
  />
);

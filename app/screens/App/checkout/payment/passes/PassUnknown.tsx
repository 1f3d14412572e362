import { Button, useSubmit } from '@/components';
import { OptionCard } from '@/domain/payments/options/OptionCard';
import { PassIcon } from './PassIcon';

/** Stands in for the guest's pass while nobody knows whether they have one. They may book without. */
export function PassUnknown({ onRetry }: { onRetry(): Promise<void> }) {
  const [retry, isAsking] = useSubmit(() => onRetry());
  return (
    <OptionCard
      picture={<PassIcon isGray />}
      title="We couldn't check whether you have a pass here."
      loading={isAsking}
    >
      <Button preset="linkInline" text="Try again" onPress={retry} style={{ alignSelf: 'flex-start' }} />
    </OptionCard>
  );
}

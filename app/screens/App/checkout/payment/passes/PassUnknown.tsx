import { Button, useSubmit } from '@/components';
import { OptionCard } from '@/domain/payments/options/OptionCard';
import { PassIcon } from './PassIcon';

export const UNKNOWN_COVERAGE = "We couldn't check what your pass pays for.";

type Props = { title?: string; onRetry(): Promise<void> };

/**
 * Stands in for the guest's pass while nobody knows whether they have one, or what it pays for. They may book as the
 * price says.
 */
export function PassUnknown({ title = "We couldn't check whether you have a pass here.", onRetry }: Props) {
  const [retry, isAsking] = useSubmit(() => onRetry());
  return (
    <OptionCard picture={<PassIcon isGray />} title={title} loading={isAsking}>
      <Button preset="linkInline" text="Try again" onPress={retry} style={{ alignSelf: 'flex-start' }} />
    </OptionCard>
  );
}

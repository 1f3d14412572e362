/*
 * Asks a host to pick one of the given reasons and hands the picked one to the caller. The
 * selection lives here and not in the flow; it enables Next, which passes it on.
 */
import { colors } from 'korvane';
import { useState } from 'react';
import { type Reason, ReasonSelect } from '@/components';
import { HostCancelLayout } from './HostCancelLayout';

/**
 * Generic, so that the caller gets back its own reason type with any extra fields.
 */
type Props<Each extends Reason> = {
  title: string;
  reasons: readonly Each[];
  randomizeReasons?: boolean;
  onNext(reason: Each): void;
};

/** The step that asks why. */
export function ReasonStep<Each extends Reason>({ title, reasons, randomizeReasons, onNext }: Props<Each>) {
  const [selectedReason, setSelectedReason] = useState<Each>();

  return (
    <HostCancelLayout
      leftButtonType="left"
      title={title}
      overrideStyle={{ alignItems: 'flex-start' }}
      content={
        <ReasonSelect<Each>
          reasons={reasons}
          randomizeReasons={randomizeReasons}
          initialReason={selectedReason}
          selectedBackgroundColor={colors['background-btn-primary']}
          accessibilityLabel={title}
          onSelect={setSelectedReason}
        />
      }
      footerProps={{
        primaryActionLabel: 'Next',
        primaryActionDisabled: !selectedReason,
        // The check also narrows the type, as nothing is selected at first.
        primaryAction: () => selectedReason && onNext(selectedReason),
      }}
    />
  );
}

/*
 * Shows a host the reasons for pausing or unlisting and, for a reason that needs words, a second
 * step to write them. The chosen reason goes straight into the settings store, so only the
 * question of which step is showing is kept here. Both steps end in onDone, which carries the
 * reason's flow only when no message was asked for.
 */
import { colors } from 'korvane';
import { useEffect, useEffectEvent, useState } from 'react';
import { ReasonSelect } from '@/components/reasons/ReasonSelect';
import { useListingSettingsStore } from '@/domain/listing-availability/listingSettingsStore';
import { settingsConstants } from '@/domain/listing-availability/settingsConstants';
import type { UnlistReasonOption } from '@/domain/listing-availability/unlistReasons';
import { ExtraMessage } from './ExtraMessage';
import { ReasonStep } from './ReasonStep';

type Props = {
  isPause: boolean;
  onOpen(): void;
  /** With what suits the reason better, if anything does. */
  onDone(flow?: UnlistReasonOption['flow']): void;
};

/** Built anew for each opening of its sheet, so it begins with the reasons. */
export function ReasonSteps({ isPause, onOpen, onDone }: Props) {
  const reason = useListingSettingsStore(({ customSettings }) => customSettings.statusReason);
  const setCustomSettings = useListingSettingsStore((state) => state.setCustomSettings);
  const [isExplaining, setIsExplaining] = useState(false);
  const handleOpen = useEffectEvent(onOpen);
  // Runs once for each mount. The effect event lets it call onOpen without listing it as a
  // dependency, so a new function from the parent doesn't report another opening.
  useEffect(() => handleOpen(), []);

  if (isExplaining) return <ExtraMessage isPause={isPause} onSubmit={() => onDone()} />;

  const title = `Let us know why you'd like to ${isPause ? 'pause' : 'unlist'} your listing?`;
  return (
    <ReasonStep
      title={title}
      action={{
        text: 'Next',
        disabled: !reason?.label,
        onPress: () => (reason?.requiresMessage ? setIsExplaining(true) : onDone(reason?.flow)),
      }}
    >
      <ReasonSelect
        randomizeReasons
        reasons={settingsConstants.unlistReasons}
        initialReason={reason ?? undefined}
        selectedBackgroundColor={colors['accent-500']}
        accessibilityLabel={title}
        onSelect={(chosen) => setCustomSettings('statusReason', chosen)}
      />
    </ReasonStep>
  );
}

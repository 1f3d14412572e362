/*
 * Shows a sheet that explains what a change means for people who already hold the pass, and asks
 * the host to confirm it. The owner reaches the sheet through sheetRef, and useSheetHandle gives
 * this component a handle on the same sheet, so that its own buttons can close it. Backing out
 * only closes the sheet.
 */
import type { Ref } from 'react';
import { CustomSheet, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { StepFrame } from '@/domain/passes/steps/StepFrame';
import { sheetSettings } from './sheetSettings';

type Props = {
  sheetRef: Ref<SheetHandle>;
  /** Whoever holds the pass has to agree to them. */
  hasNewTerms: boolean;
  onConfirm(): void;
};

/** Asks for a confirmation before people's pass changes. */
export function UpdatePassSheet({ sheetRef, hasNewTerms, onConfirm }: Props) {
  const sheet = useSheetHandle(sheetRef);
  const dismiss = () => sheet.current?.dismiss();

  return (
    <CustomSheet {...sheetSettings} sheetRef={sheet} accessibilityLabel="Confirm your changes">
      <UpdatePassModalContent
        hasNewTerms={hasNewTerms}
        onConfirm={() => {
          // Nothing waits for the sheet here: onConfirm runs in the same press, right after the
          // sheet is told to close.
          dismiss();
          onConfirm();
        }}
        onDismiss={dismiss}
      />
    </CustomSheet>
  );
}

type ContentProps = Pick<Props, 'hasNewTerms' | 'onConfirm'> & { onDismiss(): void };

/**
 * Ends without a full stop because both uses go on from here, one with the rule for new terms and
 * the other with just the stop.
 */
const KEPT = 'Changes to Passes affect new purchases only; existing Passholders keep initial terms';

/** What a change means for whoever holds the pass. */
const UpdatePassModalContent = ({ hasNewTerms, onConfirm, onDismiss }: ContentProps) => (
  <StepFrame
    isCentred
    action={{ preset: 'fullWidthPrimary', text: 'Update Pass', onPress: onConfirm }}
    onNevermind={onDismiss}
  >
    <StepNotice title="Confirm your changes">
      <NoticeText>
        {hasNewTerms
          ? `${KEPT} until their month ends, and renew only if they accept the new ones.`
          : `${KEPT}.`}
      </NoticeText>
    </StepNotice>
  </StepFrame>
);

import { useNavigation } from '@react-navigation/native';
import { type Ref, useRef } from 'react';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { forgetStatusReason } from '@/screens/App/host/settings/forgetStatusReason';
import { ReasonSteps } from './ReasonSteps';

type Props = {
  forwardRef: Ref<SheetHandle>;
  /** The host wants to pause the listing, not to unlist it. */
  isPause?: boolean;
  /** Where a reason has something that suits it better. The sheet has gone by then. */
  onGoStealth?(): void;
  onGoOffseason?(): void;
  onGoCalendarFlow?(): void;
  /** For the screen on which the host confirms it. */
  onUnlistListing?(): void;
  onPauseListing?(): void;
};

/** Asks why a listing is to go. Whoever goes on finds the reason in `listingSettingsStore`. */
export function DisableBottomSheet({
  forwardRef,
  isPause = false,
  onGoStealth,
  onGoOffseason,
  onGoCalendarFlow,
  onUnlistListing,
  onPauseListing,
}: Props) {
  const navigation = useNavigation();
  const sheet = useSheetHandle(forwardRef);
  const isGoingOn = useRef(false);

  const detours = { stealth: onGoStealth, offseason: onGoOffseason, calendar: onGoCalendarFlow };
  const askToConfirm = () =>
    isPause
      ? navigation.navigate('PauseListing', { onPauseListing })
      : navigation.navigate('UnlistListing', { onUnlistListing, onPauseListing });

  return (
    <BottomSheet
      isModal
      forwardRef={sheet}
      snapPoints={['90%']}
      dismissPreset="leftX"
      backdropBehavior="close"
      accessibilityLabel={isPause ? 'Why you want to pause' : 'Why you want to unlist'}
      onDismiss={() => {
        if (!isGoingOn.current) forgetStatusReason();
      }}
    >
      <ReasonSteps
        isPause={isPause}
        onOpen={() => {
          isGoingOn.current = false;
        }}
        onDone={(flow) => {
          if (isGoingOn.current) return;
          isGoingOn.current = true;
          sheet.current?.dismiss();
          if (flow) detours[flow]?.();
          else askToConfirm();
        }}
      />
    </BottomSheet>
  );
}

/*
 * Asks for a reason in a sheet and then leads on, either to an alternative that suits the reason
 * or to the screen that confirms the pause or the unlisting. Reason and details are written to the
 * shared settings store as they are entered, so the next screen can find them there. A ref tells
 * an answered sheet from an abandoned one: only when it is abandoned is the reason forgotten. The
 * steps reset that ref on mounting, which ties it to a single opening.
 */
import { useNavigation } from '@react-navigation/native';
import { colors, presets, Spacer, Text } from 'korvane';
import { type ReactNode, type Ref, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { StaticTextAreaInput } from '@/components/form/text/StaticTextAreaInput';
import { Divider } from '@/components/primitives/Divider';
import { ReasonSelect } from '@/components/reasons/ReasonSelect';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { SheetScroll } from '@/components/sheet/parts/SheetScroll';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { horizontalSpacing } from '@/components/theme/spacing';
import {
  useListingSettingsStore,
  useOwnListingSettings,
} from '@/domain/listing-availability/listingSettingsStore';
import { settingsConstants } from '@/domain/listing-availability/settingsConstants';
import type { UnlistReasonOption } from '@/domain/listing-availability/unlistReasons';
import { forgetStatusReason } from '@/screens/App/host/settings/forgetStatusReason';

type Props = {
  forwardRef: Ref<SheetHandle>;
  /** Whether the host wants to pause the listing rather than unlist it. */
  isPause?: boolean;
  /** These offer an alternative for certain reasons. They are called after the sheet has been dismissed. */
  onGoStealth?(): void;
  onGoOffseason?(): void;
  onGoCalendarFlow?(): void;
  /** Passed on to the screen on which the host confirms. */
  onUnlistListing?(): void;
  onPauseListing?(): void;
};

/** Asks why the host wants to unlist or pause their listing. The reason is kept in `listingSettingsStore`. */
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
  const settings = useOwnListingSettings();
  const sheet = useSheetHandle(forwardRef);
  // A ref, because `onDismiss` and a second press have to see the new value at once, without
  // waiting for a render. Nothing on screen depends on it.
  const isGoingOn = useRef(false);

  // Keyed by the `flow` of a reason, so the chosen reason picks its callback directly.
  const detours = { stealth: onGoStealth, offseason: onGoOffseason, calendar: onGoCalendarFlow };
  // Never one that is open beneath, which may ask about another listing.
  const askToConfirm = () =>
    isPause
      ? navigation.navigate('PauseListing', { onPauseListing }, { pop: false })
      : navigation.navigate('UnlistListing', { onUnlistListing, onPauseListing }, { pop: false });

  return (
    <BottomSheet
      isModal
      forwardRef={sheet}
      snapPoints={['90%']}
      dismissPreset="leftX"
      backdropBehavior="close"
      accessibilityLabel={isPause ? 'Why you want to pause' : 'Why you want to unlist'}
      onDismiss={() => {
        // Runs after an answer as well, since going on also dismisses the sheet. Without the
        // check, the reason would be cleared just when the next step needs it.
        if (!isGoingOn.current) forgetStatusReason(settings);
      }}
    >
      <ReasonSteps
        isPause={isPause}
        onOpen={() => {
          // This component outlives a single opening. If the ref stayed true, the sheet would
          // ignore the answer the next time and keep a reason that was abandoned.
          isGoingOn.current = false;
        }}
        onDone={(flow) => {
          // The button can be pressed again while the sheet is on its way out. A second press
          // would open the next screen twice.
          if (isGoingOn.current) return;
          // Has to be set before the dismissal, because `onDismiss` reads it.
          isGoingOn.current = true;
          sheet.current?.dismiss();
          // An alternative replaces the confirmation. A reason without one, or one that was
          // explained in words, goes to the confirmation.
          if (flow) detours[flow]?.();
          else askToConfirm();
        }}
      />
    </BottomSheet>
  );
}

type ReasonStepsProps = {
  isPause: boolean;
  onOpen(): void;
  /** Called with the alternative that suits the reason, if there is one. */
  onDone(flow?: UnlistReasonOption['flow']): void;
};

/** Mounted anew each time the sheet opens, so it starts with the reasons. */
function ReasonSteps({ isPause, onOpen, onDone }: ReasonStepsProps) {
  // Comes from the store, so a reason that is still there when the sheet opens is selected already
  // and "Next" can be pressed straight away.
  const reason = useListingSettingsStore(({ customSettings }) => customSettings.statusReason);
  const setCustomSettings = useListingSettingsStore((state) => state.setCustomSettings);
  const [isExplaining, setIsExplaining] = useState(false);
  // Lets the effect below run just once per mount and still call the latest `onOpen`. With
  // `onOpen` as a dependency, a new function on each render would reset the ref after the host has
  // gone on.
  const handleOpen = useEffectEvent(onOpen);
  useEffect(() => handleOpen(), []);

  // Calls `onDone` without a flow, so an explained reason leads to the confirmation even if it has
  // an alternative.
  if (isExplaining) return <ExtraMessage isPause={isPause} onSubmit={() => onDone()} />;

  const title = `Let us know why you'd like to ${isPause ? 'pause' : 'unlist'} your listing?`;
  return (
    <ReasonStep
      title={title}
      action={{
        text: 'Next',
        disabled: !reason?.label,
        // The need for a message is checked before the flow. A reason with both shows the text box
        // first, while one with only a flow, such as `calendar`, goes straight to
        // `detours.calendar`.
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

type ExtraMessageProps = { isPause?: boolean; onSubmit(): void };

/**
 * Asks for details of a reason that isn't listed. The text stays in the store until the listing's settings are loaded
 * again.
 */
function ExtraMessage({ isPause = false, onSubmit }: ExtraMessageProps) {
  // Undefined while the box holds nothing but spaces, which keeps "Submit" disabled. Other text is
  // stored as typed: " pump broke " keeps its outer spaces.
  const message = useListingSettingsStore(({ customSettings }) => customSettings.statusOtherReason);
  const setCustomSettings = useListingSettingsStore((state) => state.setCustomSettings);
  // The text as it was on mounting. The input takes it as its default and then keeps its own text,
  // so what is typed goes to the store but isn't fed back into the box.
  const [former] = useState(message);
  const title = `Let us know why you're ${isPause ? 'pausing' : 'deactivating'}`;

  return (
    <ReasonStep title={title} action={{ text: 'Submit', disabled: !message, onPress: onSubmit }}>
      <SheetScroll showsVerticalScrollIndicator={false}>
        <Spacer height={2} />
        <StaticTextAreaInput
          isBottomSheet
          hideRemainingChars
          rules={{ placeholder: '', characterLimit: 3000 }}
          placeholderTextColor={colors['text-secondary']}
          defaultValue={former}
          overrideStyle={styles.box}
          extraProps={{ accessibilityLabel: title, autoFocus: true }}
          handleOnChange={(text) => setCustomSettings('statusOtherReason', text.trim() ? text : undefined)}
        />
      </SheetScroll>
    </ReasonStep>
  );
}

/**
 * `action` is spread onto the button, so its keys have to be props that the button knows.
 */
type ReasonStepProps = {
  title: string;
  action: { text: string; disabled: boolean; onPress(): void };
  /** Has to scroll by itself. */
  children: ReactNode;
};

/**
 * The answer takes all the height that the title and footer leave, which keeps the button at the
 * bottom however short the content is.
 */
const ReasonStep = ({ title, action, children }: ReasonStepProps) => (
  <View style={styles.step}>
    <Text role="heading" preset="title-3" weight="bold" style={styles.margins}>
      {title}
    </Text>
    <View style={[styles.answer, styles.margins]}>{children}</View>
    <Divider />
    <View style={[styles.footer, styles.margins]}>
      <Button preset="fullWidthPrimary" {...action} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  box: { minHeight: 160, borderWidth: 0 },
  step: { flex: 1 },
  margins: { paddingHorizontal: horizontalSpacing.midLarge },
  answer: { flex: 1, paddingTop: presets[2] },
  footer: { paddingVertical: presets[3] },
});

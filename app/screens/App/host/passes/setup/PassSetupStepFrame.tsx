import { useNavigation } from '@react-navigation/native';
import { presets, Text } from 'korvane';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSubmit } from '@/components/form/useSubmit';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import type { KeyboardAwareScrollViewProps } from '@/components/frames/ScrollBody';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useIsLowWindow } from '@/components/theme/useIsLowWindow';
import { SegmentService } from '@/core/analytics/SegmentService';
import { ActiveOrExpired, PassState } from '@/core/enums/passes';
import { askServer } from '@/core/graphql/askServer';
import { useApolloClient } from '@/core/graphql/hooks';
import { isDeepEqual } from '@/core/isDeepEqual';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { whereabouts } from '@/core/navigation/whereabouts';
import { hideToast } from '@/core/toast/showToast';
import { tellUndone } from '@/core/toast/tellRefusal';
import { isOnSale } from '@/domain/passes/host/hourBundles';
import { PassSetupStep } from '@/domain/passes/host/PassSetupStep';
import { passHoldersQuery } from '@/domain/passes/hostPassDocuments';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { getHostPassTrackingAttributesForCurrentHost } from '@/domain/passes/tracking/passAttributes';
import {
  mainCTATextForEditType,
  PassEditType,
  PassSaveMode,
  passConfigStepTitleForEditType,
} from '@/screens/App/host/passes/PassEditType';
import { PassSetupFooterButton } from '@/screens/App/host/passes/PassSetupFooterButton';
import type { PassSetupStepParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { getPassChanges, hasNewTerms, type PassTerm } from '@/screens/App/host/passes/store/getPassChanges';
import { readSavedPass } from '@/screens/App/host/passes/store/readSavedPass';
import { usePasses } from '@/screens/App/host/passes/store/usePasses';
import { UpdatePassSheet } from '@/screens/App/host/passes/UpdatePassSheet';
import { PassSetupProgressInfoCard } from './PassSetupProgressInfoCard';
import { PassSetupSaveBarButton } from './PassSetupSaveBarButton';
import { isStepOf, type PassStepFields, passSetupSteps, type SavedPassStep } from './passSetupSteps';
import { resetToPassSetupScreen } from './resetToPassSetupScreen';

type Props = {
  params: PassSetupStepParams;
  step: SavedPassStep;
  /** What the host has chosen, as the server takes it. */
  chosen: PassStepFields;
  /** The same for what the step shows of a stored pass, which may be less than the pass has. */
  shown(stored: HostPassV2): PassStepFields;
  /** Holds only the main button back: the host may always save and leave. */
  saveDisabled?: boolean;
  /** Over the headline. */
  caption?: string;
  headline: string;
  subtitle?: string;
  scrollProps?: KeyboardAwareScrollViewProps;
  children: ReactNode;
};

/** A step of a pass's set-up. Its screen is wrapped in `forPass`. */
export function PassSetupStepFrame({
  params,
  step,
  chosen,
  shown,
  saveDisabled = false,
  caption,
  headline,
  subtitle,
  scrollProps,
  children,
}: Props) {
  const { listingID, passType, editType = PassEditType.Setup } = params;
  const updateSheet = useRef<SheetHandle>(null);
  const { save, saving } = usePassStepSave({
    ...{ params, step, chosen, shown },
    onNewTerms: () => updateSheet.current?.present(),
  });
  const isSaving = saving !== undefined;
  const isSetup = editType === PassEditType.Setup;

  // In a low window the pass would hide the whole step. Read once, so that a keyboard moves nothing.
  const [isLow] = useState(useIsLowWindow());
  const progress = (
    <PassSetupProgressInfoCard listingID={listingID} type={passType} currentStep={step} isEdit={!isSetup} />
  );

  return (
    <ScreenLayout
      title={step === PassSetupStep.Note ? undefined : passConfigStepTitleForEditType(editType)}
      right={
        isSetup && (
          <PassSetupSaveBarButton
            onPress={() => save(PassSaveMode.Exit)}
            loading={saving === PassSaveMode.Exit}
            disabled={isSaving}
          />
        )
      }
      addHorizontalSpacing
      keyboardAwareScrollViewProps={scrollProps}
      footer={
        <PassSetupFooterButton
          text={mainCTATextForEditType(editType)}
          onPress={() => save(PassSaveMode.Next)}
          loading={saving === PassSaveMode.Next}
          disabled={isSaving || saveDisabled}
        />
      }
    >
      {!isLow && progress}
      <View style={[styles.body, isSaving && styles.held]}>
        <View style={styles.heading}>
          {!!caption && (
            <Text preset="subheadline" weight="bold" color="blue">
              {caption}
            </Text>
          )}
          <Text role="heading" preset="title-3">
            {headline}
          </Text>
          {!!subtitle && <Text color="secondary">{subtitle}</Text>}
        </View>
        {children}
      </View>
      {isLow && progress}
      <UpdatePassSheet sheetRef={updateSheet} hasNewTerms onConfirm={() => save(PassSaveMode.Next, true)} />
    </ScreenLayout>
  );
}

type Options = Pick<Props, 'params' | 'step' | 'chosen' | 'shown'> & {
  /** Called in place of a save that would end people's renewals, which the host has to confirm. */
  onNewTerms(): void;
};

/** The ways on from a step, each of which saves first. `saving` says which of them is under way. */
function usePassStepSave({ params, step, chosen, shown, onNewTerms }: Options) {
  const { listingID, passType, config, editType = PassEditType.Setup } = params;
  const isSetup = editType === PassEditType.Setup;
  const { fetchPass, savePass, getPassByType, getPendingPassChanges, addPendingPassChanges } =
    usePasses(listingID);
  const { event, next } = passSetupSteps[step];
  const client = useApolloClient();
  const navigation = useNavigation();
  const [saveMode, setSaveMode] = useState(PassSaveMode.Next);
  const [begun] = useState(chosen);
  /** Also what was staged before, or was put back since: a save whose answer was lost may have been done. */
  const touched = useRef<PassStepFields>(getPendingPassChanges(getPassByType(passType)?.id ?? ''));

  function leave(mode: PassSaveMode) {
    if (!isSetup) navigation.goBack();
    else if (mode === PassSaveMode.Exit) resetToPassSetupScreen(params);
    else if (next === 'PassSetupConfirmation') {
      whereabouts.finishFlow(isStepOf(params), next, { listingID, passType, config });
    } else RootNavigation.navigate(next, { listingID, passType, config });
  }

  /**
   * New terms end all renewals, so what looks as it did stays as it is stored, such as a price with its cents. And what
   * the host has left alone may have been changed elsewhere.
   */
  function findChanges(stored: HostPassV2) {
    const before = { ...stored, ...shown(stored) } as HostPassV2;
    return getPassChanges(before, { ...before, ...touched.current } as HostPassV2);
  }

  /** What the pass's review then shows and sends. What the host has put back is staged as it is stored. */
  function stage(stored: HostPassV2) {
    const own = Object.keys(touched.current).map((term) => [term, stored[term as PassTerm]]);
    addPendingPassChanges(stored.id, { ...Object.fromEntries(own), ...findChanges(stored) });
  }

  /** Unless the server says that nobody does. */
  async function isHeld() {
    const input = { listingId: listingID, passType, activeOrExpired: ActiveOrExpired.ACTIVE };
    const answer = await askServer(client, passHoldersQuery, { input });
    return answer?.passHolders.length !== 0;
  }

  const [save, isSaving] = useSubmit(async (isInFront, mode: PassSaveMode, isConfirmed = false) => {
    setSaveMode(mode);
    hideToast();
    const isTouched = ([term, value]: [string, unknown]) =>
      term in touched.current || !isDeepEqual(value, begun[term as PassTerm]);
    touched.current = Object.fromEntries(Object.entries(chosen).filter(isTouched));
    const hasSignedOut = watchSession();
    const stored = isSetup ? undefined : await fetchPass(passType);
    if (!stored && !isSetup) return;
    if (stored && isOnSale(stored)) {
      stage(stored);
      return leave(mode);
    }

    const isPaused = stored?.state === PassState.INACTIVE;
    // A draft takes over all that its steps suggest.
    const changes = isPaused ? findChanges(stored) : chosen;
    if (Object.keys(changes).length === 0) return leave(mode);
    if (isPaused && hasNewTerms(changes) && !isConfirmed && (await isHeld()))
      return isInFront() ? onNewTerms() : tellUndone({ done: false, message: 'Your pass was not saved.' });

    const input = { listingId: listingID, type: passType, ...changes };
    const answer = await savePass({ variables: { input } });
    if (hasSignedOut()) return;
    const saved = readSavedPass(answer);
    if (!saved) return;
    SegmentService.client?.[event](getHostPassTrackingAttributesForCurrentHost(saved));
    if (!isSetup || isInFront()) leave(mode);
  });

  return { save, saving: isSaving ? saveMode : undefined };
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, gap: presets[4], paddingVertical: presets[4] },
  // What is changed during a save would be lost.
  held: { pointerEvents: 'none' },
  heading: { gap: presets[1] },
});

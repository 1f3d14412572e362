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
import { PassState } from '@/core/enums/passes';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { whereabouts } from '@/core/navigation/whereabouts';
import { hideToast } from '@/core/toast/showToast';
import { tellUndone, UNCERTAIN } from '@/core/toast/tellRefusal';
import { PassSetupStep } from '@/domain/passes/host/PassSetupStep';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { getHostPassTrackingAttributesForCurrentHost } from '@/domain/passes/tracking/passAttributes';
import { UpdatePassSheet } from '@/screens/App/host/passes/confirmation/UpdatePassSheet';
import {
  mainCTATextForEditType,
  PassEditType,
  PassSaveMode,
  passConfigStepTitleForEditType,
} from '@/screens/App/host/passes/PassEditType';
import type { PassSetupStepParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { getPassChanges, hasNewTerms } from '@/screens/App/host/passes/store/getPassChanges';
import { usePassesStore } from '@/screens/App/host/passes/store/passesStore';
import { readSavedPass } from '@/screens/App/host/passes/store/readSavedPass';
import { usePasses } from '@/screens/App/host/passes/store/usePasses';
import { PassSetupFooterButton } from './PassSetupFooterButton';
import { PassSetupProgressInfoCard } from './PassSetupProgressInfoCard';
import { PassSetupSaveBarButton } from './PassSetupSaveBarButton';
import { isStepOf, type PassStepFields, passSetupSteps, type SavedPassStep } from './passSetupSteps';
import { resetToPassSetupScreen } from './resetToPassSetupScreen';

type Props<Value> = {
  params: PassSetupStepParams;
  step: SavedPassStep;
  /** What the host sees, which may be a number that is still being typed. */
  value: Value;
  /** What the step shows of a stored pass. */
  read(stored: HostPassV2): Value;
  /** The value as the server takes it. */
  fields(value: Value): PassStepFields;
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
export function PassSetupStepFrame<Value>({
  params,
  step,
  value,
  read,
  fields,
  saveDisabled = false,
  caption,
  headline,
  subtitle,
  scrollProps,
  children,
}: Props<Value>) {
  const { listingID, passType, editType = PassEditType.Setup } = params;
  const updateSheet = useRef<SheetHandle>(null);
  const { save, saveNewTerms, saving } = usePassStepSave({
    ...{ params, step, value, read, fields },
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
      <UpdatePassSheet sheetRef={updateSheet} hasNewTerms onConfirm={saveNewTerms} />
    </ScreenLayout>
  );
}

type Options<Value> = Pick<Props<Value>, 'params' | 'step' | 'value' | 'read' | 'fields'> & {
  /** Called in place of a save that would end people's renewals, which the host has to confirm. */
  onNewTerms(): void;
};

/** The ways on from a step, each of which saves first. `saving` says which of them is under way. */
function usePassStepSave<Value>({ params, step, value, read, fields, onNewTerms }: Options<Value>) {
  const { listingID, passType, config, editType = PassEditType.Setup } = params;
  const { savePass, getPassByType, isUpToDate, addPendingPassChanges, resetPendingPassChanges } =
    usePasses(listingID);
  const { event, next } = passSetupSteps[step];
  const navigation = useNavigation();
  const [saveMode, setSaveMode] = useState(PassSaveMode.Next);

  /**
   * A draft takes over what its steps suggest. Of any other pass, new terms end all renewals, so what looks as it did
   * stays as it is stored: a step may show less, such as a price without its cents.
   */
  function findChanges(stored: HostPassV2 | undefined): PassStepFields {
    const chosen = fields(value);
    if (editType === PassEditType.Setup || !stored || stored.state === PassState.DRAFT) return chosen;
    const shown = { ...stored, ...fields(read(stored)) };
    return getPassChanges(shown as HostPassV2, { ...getPassByType(passType), ...chosen } as HostPassV2);
  }

  function leave(mode: PassSaveMode) {
    if (editType !== PassEditType.Setup) navigation.goBack();
    else if (mode === PassSaveMode.Exit) resetToPassSetupScreen(params);
    else if (next === 'PassSetupConfirmation') {
      whereabouts.finishFlow(isStepOf(params), next, { listingID, passType, config });
    } else RootNavigation.navigate(next, { listingID, passType, config });
  }

  const [submit, isSaving] = useSubmit(async (isInFront, mode: PassSaveMode, isConfirmed: boolean) => {
    setSaveMode(mode);
    hideToast();
    const hasSignedOut = watchSession();
    const isKnown = await isUpToDate();
    if (hasSignedOut()) return;
    if (!isKnown) return tellUndone({ done: false, message: UNCERTAIN });

    const stored = usePassesStore.getState().getPassByType(listingID, passType);
    const changes = findChanges(stored);
    if (editType === PassEditType.Manage && stored) {
      // The confirmation screen sends what is staged, and these are the changes of all steps.
      resetPendingPassChanges(stored.id);
      addPendingPassChanges(stored.id, changes as Partial<HostPassV2>);
      return leave(mode);
    }
    if (Object.keys(changes).length === 0) return leave(mode);
    const isPaused = editType === PassEditType.Edit && stored?.state === PassState.INACTIVE;
    if (isPaused && hasNewTerms(changes) && !isConfirmed) return onNewTerms();

    const input = { listingId: listingID, type: passType, ...changes };
    const answer = await savePass({ variables: { input } });
    if (hasSignedOut()) return;
    const saved = readSavedPass(answer);
    if (!saved) return;
    SegmentService.client?.[event](getHostPassTrackingAttributesForCurrentHost(saved));
    if (editType !== PassEditType.Setup || isInFront()) leave(mode);
  });

  return {
    save: (mode: PassSaveMode) => submit(mode, false),
    saveNewTerms: () => submit(saveMode, true),
    saving: isSaving ? saveMode : undefined,
  };
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, gap: presets[4], paddingVertical: presets[4] },
  // What is changed during a save would be lost.
  held: { pointerEvents: 'none' },
  heading: { gap: presets[1] },
});

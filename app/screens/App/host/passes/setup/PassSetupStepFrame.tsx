import { useNavigation } from '@react-navigation/native';
import { presets, Text } from 'korvane';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSubmit } from '@/components/form/useSubmit';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import type { KeyboardAwareScrollViewProps } from '@/components/frames/ScrollBody';
import { useIsLowWindow } from '@/components/theme/useIsLowWindow';
import { SegmentService } from '@/core/analytics/SegmentService';
import { PassState } from '@/core/enums/passes';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { whereabouts } from '@/core/navigation/whereabouts';
import { hideToast } from '@/core/toast/showToast';
import { PassSetupStep } from '@/domain/passes/host/PassSetupStep';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { getHostPassTrackingAttributesForCurrentHost } from '@/domain/passes/tracking/passAttributes';
import {
  mainCTATextForEditType,
  PassEditType,
  PassSaveMode,
  passConfigStepTitleForEditType,
} from '@/screens/App/host/passes/PassEditType';
import type { PassSetupStepParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { getPassChanges } from '@/screens/App/host/passes/store/getPassChanges';
import { readSavedPass } from '@/screens/App/host/passes/store/readSavedPass';
import { usePasses } from '@/screens/App/host/passes/store/usePasses';
import { PassSetupFooterButton } from './PassSetupFooterButton';
import { PassSetupProgressInfoCard } from './PassSetupProgressInfoCard';
import { PassSetupSaveBarButton } from './PassSetupSaveBarButton';
import { isStepOf, type PassStepFields, passSetupSteps, type SavedPassStep } from './passSetupSteps';
import { resetToPassSetupScreen } from './resetToPassSetupScreen';

type Props = {
  params: PassSetupStepParams;
  step: SavedPassStep;
  /** Called when a button is pressed, and so with a number that is still being typed. */
  fields(): PassStepFields;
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
  fields,
  saveDisabled = false,
  caption,
  headline,
  subtitle,
  scrollProps,
  children,
}: Props) {
  const { listingID, passType, editType = PassEditType.Setup } = params;
  const { saveAndContinue, saveAndExit, saving } = usePassStepSave({ params, step, fields });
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
            onPress={saveAndExit}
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
          onPress={saveAndContinue}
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
    </ScreenLayout>
  );
}

type Options = { params: PassSetupStepParams; step: SavedPassStep; fields(): PassStepFields };

/** The ways on from a step, each of which saves first. `saving` says which of them is under way. */
function usePassStepSave({ params, step, fields }: Options) {
  const { listingID, passType, config, editType = PassEditType.Setup } = params;
  const { savePass, getPassByType, addPendingPassChanges } = usePasses(listingID);
  const { event, next } = passSetupSteps[step];
  const navigation = useNavigation();
  const pressed = useRef(PassSaveMode.Next);
  const [saveMode, setSaveMode] = useState(PassSaveMode.Next);
  const [first] = useState(fields);

  /**
   * A draft takes over what its steps suggest. Of any other pass, new terms end all renewals, so only what the host has
   * changed is saved.
   */
  function findChanges(pass: HostPassV2 | undefined): PassStepFields {
    if (editType === PassEditType.Setup || !pass || pass.state === PassState.DRAFT) return fields();
    return getPassChanges({ ...pass, ...first } as HostPassV2, { ...pass, ...fields() } as HostPassV2);
  }

  function leave(mode: PassSaveMode) {
    if (editType !== PassEditType.Setup) navigation.goBack();
    else if (mode === PassSaveMode.Exit) resetToPassSetupScreen(params);
    else if (next === 'PassSetupConfirmation') {
      whereabouts.finishFlow(isStepOf(params), next, { listingID, passType, config });
    } else RootNavigation.navigate(next, { listingID, passType, config });
  }

  const [submit, isSaving] = useSubmit(async (isInFront) => {
    const mode = pressed.current;
    setSaveMode(mode);
    hideToast();

    const pass = getPassByType(passType);
    const changes = findChanges(pass);
    if (editType === PassEditType.Manage && pass) {
      // The confirmation screen sends what is staged.
      addPendingPassChanges(pass.id, changes as Partial<HostPassV2>);
      leave(mode);
      return;
    }
    if (Object.keys(changes).length === 0) return leave(mode);

    const hasSignedOut = watchSession();
    const input = { listingId: listingID, type: passType, ...changes };
    const answer = await savePass({ variables: { input } });
    if (hasSignedOut()) return;
    const saved = readSavedPass(answer);
    if (!saved) return;
    SegmentService.client?.[event](getHostPassTrackingAttributesForCurrentHost(saved));
    if (editType !== PassEditType.Setup || isInFront()) leave(mode);
  });

  function save(mode: PassSaveMode) {
    pressed.current = mode;
    submit();
  }

  return {
    saveAndContinue: () => save(PassSaveMode.Next),
    saveAndExit: () => save(PassSaveMode.Exit),
    saving: isSaving ? saveMode : undefined,
  };
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, gap: presets[4], paddingVertical: presets[4] },
  // What is changed during a save would be lost.
  held: { pointerEvents: 'none' },
  heading: { gap: presets[1] },
});

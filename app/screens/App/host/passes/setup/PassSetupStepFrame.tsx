import { presets, Text } from 'korvane';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import type { KeyboardAwareScrollViewProps } from '@/components/frames/ScrollBody';
import { useIsLowWindow } from '@/components/theme/useIsLowWindow';
import { PassSetupStep } from '@/domain/passes/PassSetupStep';
import {
  mainCTATextForEditType,
  PassEditType,
  PassSaveMode,
  passConfigStepTitleForEditType,
} from '@/screens/App/host/passes/PassEditType';
import type { PassSetupStepParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { PassSetupFooterButton } from './PassSetupFooterButton';
import { PassSetupProgressInfoCard } from './PassSetupProgressInfoCard';
import { PassSetupSaveBarButton } from './PassSetupSaveBarButton';
import type { PassStepFields, SavedPassStep } from './passSetupSteps';
import { usePassStepSave } from './usePassStepSave';

type Props = {
  params: PassSetupStepParams;
  step: SavedPassStep;
  /** Asked for when a button is pressed, so this is the moment to take over a number that is still being typed. */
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

const styles = StyleSheet.create({
  body: { flexGrow: 1, gap: presets[4], paddingVertical: presets[4] },
  // What is changed while the rest is being saved would be lost.
  held: { pointerEvents: 'none' },
  heading: { gap: presets[1] },
});

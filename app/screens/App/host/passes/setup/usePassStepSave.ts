import { useRef, useState } from 'react';
import { useSubmit } from '@/components/form/useSubmit';
import { SegmentService } from '@/core/analytics/SegmentService';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { whereabouts } from '@/core/navigation/whereabouts';
import { hideToast, showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { tellRefusal } from '@/core/toast/tellRefusal';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { getHostPassTrackingAttributesForCurrentHost } from '@/domain/passes/tracking/passAttributes';
import { PassEditType, PassSaveMode } from '@/screens/App/host/passes/PassEditType';
import type { PassSetupStepParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { usePasses } from '@/screens/App/host/passes/store/usePasses';
import { type PassStepFields, passSetupSteps, type SavedPassStep, SETUP_ROUTES } from './passSetupSteps';
import { resetToPassSetupScreen } from './resetToPassSetupScreen';

const NOT_SAVED = 'Your pass was not saved.';

type Options = { params: PassSetupStepParams; step: SavedPassStep; fields(): PassStepFields };

/** The ways on from a step, each of which saves first. `saving` is the one that is being gone. */
export function usePassStepSave({ params, step, fields }: Options) {
  const { listingID, passType, config, editType = PassEditType.Setup } = params;
  const { savePass, getPassByType, addPendingPassChanges } = usePasses(listingID);
  const { event, next } = passSetupSteps[step];
  const pressed = useRef(PassSaveMode.Next);
  const [saveMode, setSaveMode] = useState(PassSaveMode.Next);

  /** The pass as it is now, or nothing once the host has been told why it isn't. */
  async function send(): Promise<HostPassV2 | undefined> {
    const input = { listingId: listingID, type: passType, ...fields() };
    const answer = await savePass({ variables: { input } });
    const saved = answer.data?.savePass;
    if (saved?.__typename === 'Pass') return saved;
    if (saved) {
      showToast({ type: ToastTypes.API_ERROR, text1: NOT_SAVED, text2: saved.userMessages.join('\n') });
    } else tellRefusal(answer, { words: NOT_SAVED });
    return undefined;
  }

  function leave(mode: PassSaveMode) {
    if (editType !== PassEditType.Setup) RootNavigation.goBack();
    else if (mode === PassSaveMode.Exit) resetToPassSetupScreen(listingID);
    else if (next === 'PassSetupConfirmation') {
      whereabouts.finishSteps(SETUP_ROUTES, next, { listingID, passType, config });
    } else RootNavigation.navigate(next, { listingID, passType, config });
  }

  const [submit, isSaving] = useSubmit(async (isInFront) => {
    const mode = pressed.current;
    setSaveMode(mode);
    hideToast();

    const pass = getPassByType(passType);
    if (editType === PassEditType.Manage && pass) {
      // The confirmation sends them as they are.
      addPendingPassChanges(pass.id, fields() as Partial<HostPassV2>);
      leave(mode);
      return;
    }

    const hasSignedOut = watchSession();
    const saved = await send();
    if (hasSignedOut()) {
      // What the save has just said is not for the next user.
      hideToast();
      return;
    }
    if (!saved) return;
    SegmentService.client?.[event](getHostPassTrackingAttributesForCurrentHost(saved));
    if (isInFront()) leave(mode);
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

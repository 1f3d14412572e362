/*
 * Gives a step its two buttons' actions, both of which pass through one submit. A change to a pass
 * on sale is put aside for the confirmation; anything else is sent, tracked once it is accepted,
 * and followed by the way out. A refused save ends early and leaves the host on the step.
 */
import { useRef, useState } from 'react';
import { useSubmit } from '@/components/form/useSubmit';
import { SegmentService } from '@/core/analytics/SegmentService';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { whereabouts } from '@/core/navigation/whereabouts';
import { hideToast } from '@/core/toast/showToast';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { getHostPassTrackingAttributesForCurrentHost } from '@/domain/passes/tracking/passAttributes';
import { PassEditType, PassSaveMode } from '@/screens/App/host/passes/PassEditType';
import type { PassSetupStepParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { readSavedPass } from '@/screens/App/host/passes/store/readSavedPass';
import { usePasses } from '@/screens/App/host/passes/store/usePasses';
import { type PassStepFields, passSetupSteps, type SavedPassStep, SETUP_ROUTES } from './passSetupSteps';
import { resetToPassSetupScreen } from './resetToPassSetupScreen';

type Options = { params: PassSetupStepParams; step: SavedPassStep; fields(): PassStepFields };

/** The ways on from a step, each of which saves first. `saving` is the one that is being gone. */
export function usePassStepSave({ params, step, fields }: Options) {
  const { listingID, passType, config, editType = PassEditType.Setup } = params;
  const { savePass, getPassByType, addPendingPassChanges } = usePasses(listingID);
  const { event, next } = passSetupSteps[step];
  // A ref, since the submit starts in the same press, before a new state would have been rendered.
  const pressed = useRef(PassSaveMode.Next);
  const [saveMode, setSaveMode] = useState(PassSaveMode.Next);

  function leave(mode: PassSaveMode) {
    // An edit of one thing was opened from another screen, so both buttons return there.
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
    // Without a loaded pass there is no id to keep changes under, so the save below is used
    // instead.
    if (editType === PassEditType.Manage && pass) {
      // The confirmation sends them as they are.
      addPendingPassChanges(pass.id, fields() as Partial<HostPassV2>);
      leave(mode);
      return;
    }

    // Taken before the request, so that an answer arriving after a sign-out is dropped.
    const hasSignedOut = watchSession();
    const input = { listingId: listingID, type: passType, ...fields() };
    const answer = await savePass({ variables: { input } });
    if (hasSignedOut()) return;
    const saved = readSavedPass(answer);
    if (!saved) return;
    // Tracked before the check for the front: the save counts even if the host has gone elsewhere,
    // but they must not be moved then.
    SegmentService.client?.[event](getHostPassTrackingAttributesForCurrentHost(saved));
    if (isInFront()) leave(mode);
  });

  function save(mode: PassSaveMode) {
    // Has to be set before `submit`, which reads it to know where to go.
    pressed.current = mode;
    submit();
  }

  return {
    saveAndContinue: () => save(PassSaveMode.Next),
    saveAndExit: () => save(PassSaveMode.Exit),
    saving: isSaving ? saveMode : undefined,
  };
}

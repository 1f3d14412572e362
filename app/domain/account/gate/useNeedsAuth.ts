import {
  OnMethod,
  type UserAccountProfileDetailsFormViewedEnteredFrom,
  type UserLeadInitiatedAccountCreationMethodEnteredFrom,
} from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { delay } from '@/core/delay';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { whereabouts } from '@/core/navigation/whereabouts';
import { DEFAULT_ALL_KEYS_REQUIRED, type UserKey, useAuthStore } from '@/core/session/authStore';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { type User, userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { updateAuthId } from './authId';
import { isProfileComplete } from './isProfileComplete';
import { storeNotificationPermission } from './storeNotificationPermission';

type Options = {
  /** Milliseconds between a sign-in and the action. */
  awaitTime?: number;
  enteredFrom?: UserLeadInitiatedAccountCreationMethodEnteredFrom;
  /** The variant of the profile form. */
  type?: string;
  profileCompletionEnteredFrom?: UserAccountProfileDetailsFormViewedEnteredFrom;
  /** What the user must have before the action runs. With none, being signed in is enough. */
  requiredKeys?: UserKey[];
  /** Runs before the flow opens: the place to close a sheet. */
  prevCallback?(): void;
};

type Action = (user: User) => void;

/** The gate: runs an action at once, or after the sign-in or the profile steps that it still needs. */
export const useNeedsAuth = (options: Options = {}) => ({
  onNeedsAuthOrCompletion: (action?: Action) => pass(options, action),
});

function pass(options: Options, action?: Action) {
  const { awaitTime = 0, enteredFrom, requiredKeys = DEFAULT_ALL_KEYS_REQUIRED } = options;
  const authId = updateAuthId();
  beginFlow(options);

  const { user } = userStore.getState();
  if (user && isProfileComplete(user, requiredKeys)) {
    action?.(user);
    return;
  }

  async function goOn() {
    await refreshUserCache();
    if (!user && askForRest(options, goOn)) return;
    if (!user) await delay(awaitTime);
    const { user: reloaded } = userStore.getState();
    // Without the user's record, the app would hold a token and still look signed out.
    if (!reloaded) throw new Error('The user could not be loaded.');
    try {
      if (isProfileComplete(reloaded, requiredKeys)) action?.(reloaded);
      else if (lacksNumber(reloaded, requiredKeys)) showError('Please add your phone number to go on.');
      else showError('Please complete your profile to go on.');
    } finally {
      // Screens that the action has opened on top of the flow stay.
      whereabouts.handleRemoveAuthenticationStack();
    }
  }

  // Known by the time that the flow's last step asks for it.
  void storeNotificationPermission();
  options.prevCallback?.();
  useAuthStore.getState().setAfterInAppPrompt(goOn);
  if (user) {
    RootNavigation.navigate('Authentication', beginCompletion(user, requiredKeys));
  } else {
    SegmentService.client?.userStartedAuth({ enteredFrom, authId });
    SegmentService.client?.userLeadInitiatedAccountCreationMethod({
      authId,
      creationMethod: OnMethod.Mobile,
      enteredFrom,
    });
    RootNavigation.navigate('Authentication');
  }
}

function beginFlow({ requiredKeys = DEFAULT_ALL_KEYS_REQUIRED, type = 'Guest', ...options }: Options) {
  const flow = useAuthStore.getState();
  flow.reset();
  flow.setUserKeysRequired(requiredKeys);
  flow.setProfileCompletionEnteredFrom(options.profileCompletionEnteredFrom);
  flow.setCompleteProfileVariant(type);
  flow.setSignOnMethod(OnMethod.Mobile);
}

/** Fills in the profile form, and says with which step its completion begins. */
function beginCompletion(user: User, requiredKeys: UserKey[]) {
  const { firstname, lastname, date_birthday, description, img_url } = user;
  const { setProfileDetails, typedProfile } = useAuthStore.getState();
  setProfileDetails({ firstname, lastname, date_birthday, description, img_url, ...typedProfile });
  return { screen: lacksNumber(user, requiredKeys) ? 'EnterMobile' : 'CompleteProfile' } as const;
}

const lacksNumber = (user: User, requiredKeys: UserKey[]) =>
  requiredKeys.includes('mobile_number') && !user.mobile_number;

/**
 * Only the sign-in shows what a profile lacks. Whoever has not met its form yet goes on to it, and false means that
 * the flow can end.
 */
function askForRest(options: Options, goOn: () => Promise<void>) {
  const { requiredKeys = DEFAULT_ALL_KEYS_REQUIRED } = options;
  const { user } = userStore.getState();
  const steps = whereabouts.signInSteps();
  if (!user || isProfileComplete(user, requiredKeys)) return false;
  if (steps.length === 0 || steps.includes('CompleteProfile')) return false;

  beginFlow(options);
  const flow = useAuthStore.getState();
  flow.setAfterInAppPrompt(goOn);
  // The form would lead to the same question again.
  if (steps.includes('Permissions')) flow.setNotificationsPermissions(undefined);
  // The codes of the steps before are spent, so no way leads back to them.
  whereabouts.finishSteps(['Authentication'], 'Authentication', beginCompletion(user, requiredKeys));
  return true;
}

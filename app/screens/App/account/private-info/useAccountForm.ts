import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ToastTypes, useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { nextMoment } from '@/core/lateAnswers/nextMoment';
import { useAuthStore } from '@/core/session/authStore';
import { type User, userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { showToast } from '@/core/toast/showToast';
import {
  type AccountChange,
  type FieldErrors,
  findErrors,
  namesAField,
  readServerErrors,
} from './accountChange';
import { updateProfileMutation } from './updateProfileMutation';

const NOT_SAVED = "We couldn't save your changes. Please try again.";
const UNKNOWN =
  'We lost the connection and cannot tell yet whether your changes are saved. Please try again in a moment.';

const isUnheard = (error: unknown) => !!error && !isServerRefusal(error);

/**
 * What was edited since the screen opened, and how it is saved. `onRefused` gets the errors of a press of
 * Save.
 */
export function useAccountForm(onRefused: (errors: FieldErrors) => void) {
  const navigation = useNavigation();
  const [change, setChange] = useState<AccountChange>({});
  const [errors, setErrors] = useState<FieldErrors>({});

  function showErrors(found: FieldErrors) {
    setErrors(found);
    onRefused(found);
  }

  const [send, { loading: isSaving }] = useMutation(updateProfileMutation, ownErrors);
  const mayBeSaved = useRef(false);

  /** The answer can get lost after the password was changed. From then on, the server expects the new one. */
  async function updateProfile(variables: AccountChange) {
    const first = await send({ variables });
    const isLost = isUnheard(first.error);
    mayBeSaved.current ||= isLost;
    if (!first.error || !mayBeSaved.current) return first;

    const second = await send({ variables: { ...variables, current_password: variables.new_password } });
    if (!second.error || isUnheard(second.error)) return second;
    // The old password is still the one that counts.
    return isLost ? send({ variables }) : first;
  }

  function edit(field: keyof AccountChange, text: string) {
    // An emptied field asks for no change: "" would be taken for the new value.
    setChange((current) => ({ ...current, [field]: text || undefined }));
    setErrors({});
  }

  const [save] = useSubmit(async () => {
    const found = findErrors(change);
    showErrors(found);
    if (Object.keys(found).length > 0) return;

    trackAccountChange(change, userStore.getState().user);
    const askedAt = nextMoment();
    const { data, error } = await updateProfile(change);
    if (error) {
      const refusals = readServerErrors(error.message);
      if (!namesAField(refusals)) showError(isUnheard(error) ? UNKNOWN : NOT_SAVED);
      return showErrors(refusals);
    }

    // Meanwhile the person may have left the screen, or the account.
    const { user, updateUser } = userStore.getState();
    const profile = data?.updateProfile;
    if (!profile || profile.id !== user?.id) return;
    updateUser(profile, askedAt);
    // The rest of the record may have changed since, but this is what the person has just saved.
    const { email, date_birthday, is_under_age } = profile;
    updateUser({ email, date_birthday, is_under_age });
    // Else the profile form on the way to a booking would put it in place of the new one.
    if (change.dob) useAuthStore.getState().forgetTyped('date_birthday');
    showToast({ type: ToastTypes.SUCCESS, text1: 'Profile updated' });
    navigation.goBack();
  });

  return { change, errors, isSaving, edit, save };
}

function trackAccountChange({ email, dob, new_password }: AccountChange, before: User | null) {
  SegmentService.client?.userSubmittedAccountChange({
    birthdayFrom: (dob && before?.date_birthday) ?? undefined,
    birthdayTo: dob ?? null,
    changedFields: [dob ? 'birthday' : null, email ? 'email' : null, new_password ? 'password' : null],
    emailFrom: (email && before?.email) ?? undefined,
    emailTo: email ?? null,
  });
}

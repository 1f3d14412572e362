import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ToastTypes, useAppNavigation } from '@/components';
import { useMutation } from '@/core/graphql/hooks';
import { userStore } from '@/core/stores/userStore';
import { showToast } from '@/core/toast/showToast';
import { type AccountChange, type FieldErrors, findErrors, readServerErrors } from './accountChange';
import { trackAccountChange } from './trackAccountChange';
import { updateProfileMutation } from './updateProfileMutation';

/** The edits of one visit and their saving. `onRefused` hears the errors that a press of Save has brought. */
export function useAccountForm(onRefused: (errors: FieldErrors) => void) {
  const navigation = useAppNavigation();
  const screen = useNavigation();
  const [change, setChange] = useState<AccountChange>({});
  const [errors, setErrors] = useState<FieldErrors>({});
  const isSending = useRef(false);

  function showErrors(found: FieldErrors) {
    setErrors(found);
    onRefused(found);
  }

  const [updateProfile, { loading: isSaving }] = useMutation(updateProfileMutation, {
    context: { skipGenericErrorHandler: true },
    onError: ({ message }) => showErrors(readServerErrors(message)),
  });

  function edit(field: keyof AccountChange, text: string) {
    // An emptied field asks for no change: "" would be taken for the new value.
    setChange((current) => ({ ...current, [field]: text || undefined }));
    setErrors({});
  }

  async function save() {
    if (isSending.current) return;
    const found = findErrors(change);
    showErrors(found);
    if (Object.keys(found).length > 0) return;

    trackAccountChange(change, userStore.getState().user);
    isSending.current = true;
    const profile = (await updateProfile({ variables: change })).data?.updateProfile;
    isSending.current = false;

    // Meanwhile the person may have left the screen, or the account.
    const { user, updateUser } = userStore.getState();
    if (!profile || profile.id !== user?.id) return;
    updateUser(profile);
    showToast({ type: ToastTypes.SUCCESS, text1: 'Profile updated' });
    if (screen.isFocused()) navigation.goBack();
  }

  return { change, errors, isSaving, edit, save };
}

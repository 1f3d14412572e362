/*
 * Keeps the draft of a public profile in local state: the form sends partial changes that merge
 * into the latest draft, the save hook gets the whole of it, and both are handed the same way to
 * leave.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { userStore } from '@/core/stores/userStore';
import { EditPublicInfo } from './EditPublicInfo';
import { handleUser } from './profileDraft';
import { useSaveProfile } from './useSaveProfile';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    EditPublicInfo: undefined;
  }
}

export function EditPublicInfoContainer() {
  const { goBack } = useNavigation();
  // Read once: a reload of the user must not undo what is being typed.
  const [draft, setDraft] = useState(() => handleUser(userStore.getState().user));
  const [save, loading] = useSaveProfile(draft, goBack);

  return (
    <EditPublicInfo
      draft={draft}
      loading={loading}
      onChange={(change) => setDraft((current) => ({ ...current, ...change }))}
      save={save}
      goBack={goBack}
    />
  );
}

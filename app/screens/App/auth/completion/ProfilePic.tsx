/*
 * Shows the profile photo from the auth store and puts a newly chosen one back there. Whether a
 * picture is missing is decided by the parent, which hears of a new one through `onEdit`.
 */
import { presets } from 'korvane';
import { StyleSheet, type ViewProps } from 'react-native';
import { useAuthStore } from '@/core/session/authStore';
import { ProfilePhoto } from '@/screens/App/auth/frame/ProfilePhoto';
import { FormSection } from './FormSection';
import { missingMark } from './missingMark';

const GUEST_HINT = 'Hosts are 2x more likely to accept your reservation if you have a profile picture';

type Props = Pick<ViewProps, 'onLayout'> & { isMissing: boolean; onEdit(): void };

export function ProfilePic({ isMissing, onEdit, onLayout }: Props) {
  const photoUrl = useAuthStore((state) => state.profileDetails?.img_url);
  // Both conditions are joined inside the selector, so the component renders again only when the
  // resulting boolean changes.
  const isGatedGuest = useAuthStore(
    (state) => !!state.afterInAppPrompt && state.completeProfileVariant === 'Guest',
  );

  return (
    <FormSection
      title="Add a picture of yourself"
      hint={isGatedGuest ? GUEST_HINT : undefined}
      onLayout={onLayout}
    >
      <ProfilePhoto
        allowEditing
        photoUrl={photoUrl}
        errorStyle={isMissing ? missingMark : undefined}
        onUpdatePhoto={(image, { mime, size }) => {
          onEdit();
          // The type and size go in along with the image, because `getProfilePayload` reports them
          // and they must describe the same picture.
          useAuthStore.getState().setProfileDetails({ img_url: image, photoMeta: { mime, size } });
        }}
        style={styles.photo}
      />
    </FormSection>
  );
}

const styles = StyleSheet.create({
  photo: { marginTop: presets[1] },
});

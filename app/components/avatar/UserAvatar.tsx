import { useState } from 'react';
import { AvatarCircle } from './AvatarCircle';
import { ProfileInformationPopup } from './ProfileInformationPopup';
import type { UserAvatarProps } from './UserAvatarProps';

/** A person's round photo with their mark. Where `config` allows it, a press opens their public profile. */
export function UserAvatar({ onProfileLoaded, ...avatar }: UserAvatarProps) {
  const [isProfileOpen, setProfileOpen] = useState(false);
  const { allowViewProfile, listingId } = avatar.config ?? {};

  return (
    <>
      <AvatarCircle {...avatar} onPress={allowViewProfile ? () => setProfileOpen(true) : undefined} />
      {allowViewProfile && isProfileOpen && (
        <ProfileInformationPopup
          userId={avatar.user?.id}
          listingId={listingId}
          onProfileLoaded={onProfileLoaded}
          close={() => setProfileOpen(false)}
        />
      )}
    </>
  );
}

import type { ImageSource } from 'expo-image';
import type { StyleProp, ViewStyle } from 'react-native';
import type { LagunexSvgProps } from '@/components/icon/LagunexSvg';
import type { BasicUserFragment } from '@/core/graphql/generated';
import type { AvatarSize } from './avatarSizes';

/** As much of a person as the caller has. */
export type AvatarUser = {
  id?: string | number | null;
  firstname?: string | null;
  formatted_name?: string | null;
  img_url?: string | null;
  is_pro_host?: boolean | null;
  is_verified?: boolean | null;
};

type AvatarConfig = {
  /** A press opens the person's public profile. */
  allowViewProfile?: boolean;
  /** For a contact list: `profileImg` alone, without marks or stand-in. */
  showContacts?: boolean;
  /** No pro-host or verified mark. The premium mark stays. */
  hideVerifications?: boolean;
  /** A press then opens the profile of this listing's host, with the listing's reviews. */
  listingId?: string | number | null;
  /** The signed-in user, whose verified mark follows their verification points. */
  isCurrentProfile?: boolean;
};

export type UserAvatarProps = {
  user?: AvatarUser | null;
  /** Drawn when `user` has no `img_url`. */
  profileImg?: string | ImageSource | null;
  /** 150, 116, 75, 50 ("s", the default), 40 or 35 points, scaled. */
  size?: AvatarSize;
  config?: AvatarConfig;
  /** For the circle. The photo and the marks follow its size. */
  style?: StyleProp<ViewStyle>;
  /** Loads the photo's address as it is. */
  disableResponsiveness?: boolean;
  /** Draws `badgeIcon` in place of the other marks. */
  isLagunexPremium?: boolean;
  badgeIcon?: LagunexSvgProps['icon'];
  proHostBadgeCentered?: boolean;
  onProfileLoaded?(profile: BasicUserFragment): void;
};

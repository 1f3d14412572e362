/*
 * Draws the photo layer of an avatar, which fills its parent. The address and `config` decide
 * between a plain image, a responsive one and a person glyph on grey.
 */
import { Image } from 'expo-image';
import { colors } from 'korvane';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { SystemGlyphIcon } from '@/components/icon/SystemGlyphIcon';
import { ResponsiveImage } from '@/components/image/ResponsiveImage';
import type { UserAvatarProps } from './UserAvatarProps';

type Props = Pick<UserAvatarProps, 'user' | 'profileImg' | 'config' | 'disableResponsiveness'> &
  Pick<ViewStyle, 'borderRadius'> & { edge: number };

/** Fills the circle and does its clipping, so that the marks may reach beyond it. */
export function AvatarPhoto({ user, profileImg, config, disableResponsiveness, borderRadius, edge }: Props) {
  const frame = [styles.frame, { borderRadius }];
  const address = user?.img_url ?? (typeof profileImg === 'string' ? profileImg : profileImg?.uri);

  // A contact takes this branch even without a picture and so never reaches the glyph below.
  // `recyclingKey` empties the view when a list reuses it for another address, so the previous
  // person's face does not linger.
  if (config?.showContacts || (address && disableResponsiveness)) {
    return (
      <View aria-hidden style={frame}>
        <Image
          source={config?.showContacts ? profileImg : address}
          recyclingKey={address}
          contentFit="cover"
          accessibilityLabel=""
          style={StyleSheet.absoluteFill}
        />
      </View>
    );
  }
  // An address reaches this line only when the caller has not turned responsiveness off.
  if (address) return <ResponsiveImage source={address} containerStyle={frame} />;

  return (
    <View style={[frame, styles.standIn]}>
      <SystemGlyphIcon name="person" size={Math.max(24, edge * 0.48)} color={colors['icon-secondary']} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  standIn: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors['gray-2'] },
});

/*
 * Draws the round sign of a notification: a disc of 48 points and, where a badge is given, one of
 * 20 points at the lower right. Both are described by a `Sign`, with emoji before icon, and the
 * large one may hold a picture besides. The whole is hidden from screen readers, so it tells them
 * nothing that the text around it leaves out.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconNames';
import { CoverImage } from '../layout/CoverImage';
import { Disc } from '../layout/Disc';
import { hasPicture } from '../styles/hasPicture';
import type { ImageInput } from '../styles/normalizeImageSource';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { type IconColor, iconColor, resolveColor } from '../tokens/namedColors';

type Sign = { background?: IconColor; emoji?: string; icon?: IconName };

export type NotificationAvatar = Sign & {
  /** Wins over the emoji, which wins over the icon. */
  image?: ImageInput;
  badge?: Sign;
};

export function NotificationAvatarView({ avatar = {} }: { avatar?: NotificationAvatar }) {
  const { image, emoji, icon, badge } = avatar;
  // A background given by name goes through `resolveColor`; without one the disc takes
  // `otherwise`, neutral for the large disc and green for the badge.
  const fill = (sign: Sign, otherwise: string) => ({
    backgroundColor: sign.background ? resolveColor(iconColor, sign.background) : otherwise,
  });

  return (
    <View aria-hidden>
      <Disc side={48} style={fill(avatar, colors['neutralLight-300'])}>
        {hasPicture(image) ? (
          <CoverImage image={image} />
        ) : emoji ? (
          <Typography allowFontScaling={false} fontSize={20} lineHeight={22}>
            {emoji}
          </Typography>
        ) : (
          icon && <Icon name={icon} width={24} color="secondary" />
        )}
      </Disc>
      {badge && (
        <Disc side={20} style={[styles.badge, fill(badge, colors['green-500'])]}>
          {badge.emoji ? (
            <Typography allowFontScaling={false} fontSize={10} lineHeight={12}>
              {badge.emoji}
            </Typography>
          ) : (
            badge.icon && <Icon name={badge.icon} width={12} color="white" />
          )}
        </Disc>
      )}
    </View>
  );
}

/**
 * Placed from the edges of the outer view, not of the disc, so the badge touches the disc only
 * while that view is no wider than it.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: 0,
    bottom: -3,
    borderWidth: 1.5,
    borderColor: colors['whiteAlpha-full'],
  },
});

/*
 * Draws an entry of an activity feed: avatar, title, body and time in a row, then an optional
 * button, listing card and picture below. The entry keeps no state itself; whether a long body is
 * open is held by `ExpandableDescription`, which gets the body as its key and so starts afresh
 * when the text changes. Avatar and body picture are hidden from screen readers, so what they
 * convey has to be in the words as well.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconNames';
import { CoverImage } from '../layout/CoverImage';
import { Disc } from '../layout/Disc';
import { presets } from '../presets';
import { hasPicture, type ImageInput } from '../styles/normalizeImageSource';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { type IconColor, iconColor, resolveColor } from '../tokens/namedColors';
import { radius } from '../tokens/radius';
import { ExpandableDescription } from './ExpandableDescription';
import { NotificationCtaButton, type NotificationCtaButtonProps } from './NotificationCtaButton';
import { NotificationListingCard, type NotificationListingCardProps } from './NotificationListingCard';

/**
 * Only the title is required. Button, card and picture do not exclude one another, and appear in
 * that order.
 */
type NotificationProps = {
  /** Only `false` shows the dot. */
  isRead?: boolean;
  /**
   * Leaving it out still draws an empty disc, so titles line up throughout a feed.
   */
  avatar?: NotificationAvatar;
  title: string;
  /** What somebody said: shown in place of the description, even when it is empty. */
  quote?: string;
  /**
   * Used only when `quote` is not a string.
   */
  description?: string;
  /** Lets a long body begin as two lines that end in "See". */
  shouldDescriptionExpand?: boolean;
  /** Called by "See" in place of showing the whole body here. */
  onSeeCta?(): void;
  /**
   * Shown as it is given, so the caller does the formatting.
   */
  timestamp?: string;
  cta?: NotificationCtaButtonProps;
  card?: NotificationListingCardProps;
  bodyImage?: ImageInput;
};

/** One entry of an activity feed. The dot stands 20 points to its left, in the feed's margin. */
export function Notification({
  isRead,
  avatar,
  title,
  quote,
  description,
  shouldDescriptionExpand,
  onSeeCta,
  timestamp,
  cta,
  card,
  bodyImage,
}: NotificationProps) {
  // Tests the type, not the content: a quote of '' with the description 'Hidden' gives an empty
  // body, and neither is drawn.
  const isQuote = typeof quote === 'string';
  const body = isQuote ? quote : description;

  // `isRead` is compared with `false` because an entry that does not say whether it was read gets
  // no dot.
  return (
    <View style={styles.entry}>
      {isRead === false && (
        <View style={styles.unread}>
          <Icon name="dot" width={8} color="accent-500" accessibilityLabel="Unread" />
        </View>
      )}
      <View style={styles.row}>
        <NotificationAvatarView avatar={avatar} />
        <View style={styles.column}>
          <Typography weight="bold" letterSpacing={0.16}>
            {title}
          </Typography>
          {!!body && (
            <View style={isQuote ? styles.quote : styles.description}>
              <ExpandableDescription
                // Another text begins collapsed, and is measured for itself.
                key={body}
                bodyText={body}
                isQuote={isQuote}
                shouldDescriptionExpand={shouldDescriptionExpand}
                onSeeCta={onSeeCta}
              />
            </View>
          )}
        </View>
        {!!timestamp && (
          <Typography size="sm" weight="medium" color="text-secondary" style={styles.timestamp}>
            {timestamp}
          </Typography>
        )}
      </View>
      {cta && <NotificationCtaButton {...cta} />}
      {card && <NotificationListingCard {...card} />}
      {!!bodyImage && (
        <View aria-hidden style={styles.picture}>
          <CoverImage image={bodyImage} />
        </View>
      )}
    </View>
  );
}

/**
 * What a disc can show. The large one and its badge share this, and differ in their sizes and in
 * the colour used when no background is given.
 */
type Sign = { background?: IconColor; emoji?: string; icon?: IconName };

/**
 * With no image, emoji or icon, only the coloured disc is left.
 */
type NotificationAvatar = Sign & {
  /** Wins over the emoji, which wins over the icon. */
  image?: ImageInput;
  /**
   * A small disc at the lower right. It takes no image, and its emoji wins over its icon.
   */
  badge?: Sign;
};

function NotificationAvatarView({ avatar = {} }: { avatar?: NotificationAvatar }) {
  // `image` is passed through `hasPicture` before it is preferred, so an input that fails this
  // check gives way to the emoji or icon.
  const { image, emoji, icon, badge } = avatar;
  // A given background is a token name and needs resolving, while `otherwise` is already a colour
  // value: grey for the avatar, green for its badge.
  const fill = (sign: Sign, otherwise: string) => ({
    backgroundColor: sign.background ? resolveColor(iconColor, sign.background) : otherwise,
  });

  // The discs have fixed sides of 48 and 20 points, so their emoji ignore the reader's font scale;
  // enlarged ones would outgrow them. An empty emoji counts as none and falls through to the icon.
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
 * The dot is out of the flow, so marking an entry as read moves nothing, and it lets touches
 * through. `minWidth: 0` allows long words to narrow the column, while the timestamp keeps its
 * width. The picture hides its overflow so that the image follows the rounded corners, whereas the
 * badge hangs 3 points below the avatar.
 */
const styles = StyleSheet.create({
  entry: { width: '100%', gap: presets[3], backgroundColor: colors['background-primary'] },
  unread: { position: 'absolute', left: -20, top: 20, pointerEvents: 'none' },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  column: { flex: 1, minWidth: 0 },
  description: { marginTop: presets[1] },
  quote: { marginTop: 14 },
  timestamp: { flexShrink: 0, marginVertical: presets[1] },
  picture: {
    height: 140,
    borderRadius: radius.md,
    backgroundColor: colors['neutralLight-300'],
    overflow: 'hidden',
  },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: -3,
    borderWidth: 1.5,
    borderColor: colors['whiteAlpha-full'],
  },
});

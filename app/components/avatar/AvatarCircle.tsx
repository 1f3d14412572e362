/*
 * Draws a person's photo as a circle with at most one mark at its edge, and turns the whole into a
 * button when the caller passes `onPress`. The size is settled first: a step of the size table,
 * which the caller's style may override, gives one `edge` that photo and mark both scale from. The
 * photo sits in a clipped layer, and the mark is drawn after it as a sibling outside that clip, so
 * it lies on top and can overhang. For the signed-in user the mark also reads the user store, so
 * it can change without new props.
 */
import { Image } from 'expo-image';
import { colors, Text, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { SystemGlyphIcon } from '@/components/icon/SystemGlyphIcon';
import { ResponsiveImage } from '@/components/image/ResponsiveImage';
import { verifiedMark } from '@/components/image/verifiedMark';
import { getVerifiedPluses } from '@/components/utils/getVerifiedPluses';
import { toPossesive } from '@/components/utils/text/toPossesive';
import { type User, useUserStore } from '@/core/stores/userStore';
import { avatarSizes } from './avatarSizes';
import type { UserAvatarProps } from './UserAvatarProps';

type Props = Omit<UserAvatarProps, 'onProfileLoaded'> & { onPress?(): void };

/** A person's round photo alone. `UserAvatar` adds the profile popup, which shows this circle too. */
export function AvatarCircle({ size = 's', style, onPress, ...avatar }: Props) {
  const tableEdge = avatarSizes[size];
  const circle = StyleSheet.flatten<ViewStyle>([
    styles.circle,
    { width: tableEdge, height: tableEdge },
    style,
  ]);
  // A numeric width in `style` wins over the table: size "s" with `{ width: 80 }` gives an edge of
  // 80. A width such as '50%' is a string that cannot be calculated with, so photo and mark then
  // scale from the table's value.
  const edge = typeof circle.width === 'number' ? circle.width : tableEdge;

  const content = (
    <>
      <AvatarPhoto {...avatar} edge={edge} borderRadius={circle.borderRadius} />
      {!avatar.config?.showContacts && <AvatarMark {...avatar} edge={edge} />}
    </>
  );
  if (!onPress) return <View style={circle}>{content}</View>;

  // `||` also passes over an empty first name. Without either name the label is just "View
  // profile".
  const name = avatar.user?.firstname || avatar.user?.formatted_name;
  return (
    <Touchable
      aria-label={name ? `View ${toPossesive(name)} profile` : 'View profile'}
      drawnHeight={edge}
      onPress={onPress}
      style={circle}
    >
      {content}
    </Touchable>
  );
}

type AvatarPhotoProps = Pick<UserAvatarProps, 'user' | 'profileImg' | 'config' | 'disableResponsiveness'> &
  Pick<ViewStyle, 'borderRadius'> & { edge: number };

/** Fills the circle and does its clipping, so that the marks may reach beyond it. */
function AvatarPhoto({
  user,
  profileImg,
  config,
  disableResponsiveness,
  borderRadius,
  edge,
}: AvatarPhotoProps) {
  const frame = [styles.frame, { borderRadius }];
  const address = user?.img_url ?? (typeof profileImg === 'string' ? profileImg : profileImg?.uri);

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
  if (address) return <ResponsiveImage source={address} containerStyle={frame} />;

  // The glyph is 48% of the edge but at least 24: an edge of 40 would give 19.2 and gets 24, an
  // edge of 150 gets 72.
  return (
    <View style={[frame, styles.standIn]}>
      <SystemGlyphIcon name="person" size={Math.max(24, edge * 0.48)} color={colors['icon-secondary']} />
    </View>
  );
}

type AvatarMarkProps = Pick<
  UserAvatarProps,
  'user' | 'config' | 'isLagunexPremium' | 'badgeIcon' | 'proHostBadgeCentered'
> & { edge: number };

/** One mark at most: premium before pro host before verified. */
function AvatarMark({
  user,
  config,
  isLagunexPremium,
  badgeIcon,
  proHostBadgeCentered,
  edge,
}: AvatarMarkProps) {
  const isOwn = config?.isCurrentProfile;
  // A hook has to run on every render, so this stands above the early returns although the premium
  // and pro host marks make no use of it.
  const points = useUserStore((state) => (isOwn ? readPoints(state.user) : ''));

  if (isLagunexPremium) {
    const side = edge / 2.5;
    return (
      <Mark label="Premium member" style={styles.premium}>
        <LagunexSvg icon={badgeIcon} width={side} height={side} />
      </Mark>
    );
  }
  if (config?.hideVerifications) return null;

  if (user?.is_pro_host) {
    const side = proHostBadgeCentered ? edge / 1.25 : edge / 2;
    return (
      <Mark label="Pro host" style={proHostBadgeCentered ? styles.proHostCentered : styles.proHost}>
        <LagunexSvg icon="ProHostColor" width={side} height={side} />
      </Mark>
    );
  }
  if (!(isOwn ? points : user?.is_verified)) return null;

  // The corner of the square around a large circle lies far from the circle itself.
  const rim = Math.max(0, (edge * (1 - Math.SQRT1_2) - SHIELD) / 2);

  return (
    <Mark
      label={`Verified${points}`}
      style={[styles.verified, isOwn ? styles.ownVerified : { right: rim, bottom: rim }]}
    >
      <Image source={verifiedMark} contentFit="contain" accessibilityLabel="" style={styles.shield} />
      {isOwn && <Text color="blue">{points}</Text>}
    </Mark>
  );
}

const readPoints = (me: User | null | undefined) =>
  getVerifiedPluses(me?.verificationsPrivate, me?.roles[0]?.name === 'host', true);

type MarkProps = { label: string; style: StyleProp<ViewStyle>; children: ReactNode };

function Mark({ label, style, children }: MarkProps) {
  return (
    <View accessible role="img" aria-label={label} style={[styles.mark, style]}>
      {children}
    </View>
  );
}

const SHIELD = 16;

/**
 * The circle's radius is also handed to the photo's frame, so a `borderRadius` in the caller's
 * style reshapes both.
 */
const styles = StyleSheet.create({
  circle: { borderRadius: 200, justifyContent: 'flex-end' },
  frame: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  standIn: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors['gray-2'] },
  mark: { position: 'absolute' },
  premium: { right: -3, bottom: -5 },
  proHost: { right: -5, bottom: -5 },
  proHostCentered: { top: '60%', alignSelf: 'center' },
  verified: { flexDirection: 'row', alignItems: 'center' },
  ownVerified: { right: 0, bottom: -5 },
  shield: { width: SHIELD, height: 18 },
});

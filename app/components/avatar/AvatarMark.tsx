/*
 * Chooses the one mark that belongs on an avatar, or draws nothing, and sizes it from `edge`.
 * Every mark is placed absolutely with small or negative offsets, so it needs a parent of the
 * circle's size that does not clip.
 */
import { Image } from 'expo-image';
import { Text } from 'korvane';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { verifiedMark } from '@/components/image/verifiedMark';
import { getVerifiedPluses } from '@/components/utils/getVerifiedPluses';
import { type User, useUserStore } from '@/core/stores/userStore';
import type { UserAvatarProps } from './UserAvatarProps';

type Props = Pick<
  UserAvatarProps,
  'user' | 'config' | 'isLagunexPremium' | 'badgeIcon' | 'proHostBadgeCentered'
> & { edge: number };

/**
 * Only the first role is looked at, so "host" further down the list does not count. Without a user
 * the role test is simply false.
 */
const pointsOf = (me: User | null | undefined) =>
  getVerifiedPluses(me?.verificationsPrivate, me?.roles[0]?.name === 'host', true);

/** One mark at most: premium before pro host before verified. */
export function AvatarMark({ user, config, isLagunexPremium, badgeIcon, proHostBadgeCentered, edge }: Props) {
  const isOwn = config?.isCurrentProfile;
  const points = useUserStore((state) => (isOwn ? pointsOf(state.user) : ''));

  if (isLagunexPremium) {
    const side = edge / 2.5;
    return (
      <Mark label="Premium member" style={styles.premium}>
        <LagunexSvg icon={badgeIcon} width={side} height={side} />
      </Mark>
    );
  }
  // Stands after the premium case, so hiding verifications leaves the premium mark in place.
  if (config?.hideVerifications) return null;

  if (user?.is_pro_host) {
    // With an edge of 50 the badge is 25 wide in the corner, or 40 when centred.
    const side = proHostBadgeCentered ? edge / 1.25 : edge / 2;
    return (
      <Mark label="Pro host" style={proHostBadgeCentered ? styles.proHostCentered : styles.proHost}>
        <LagunexSvg icon="ProHostColor" width={side} height={side} />
      </Mark>
    );
  }
  // Your own mark depends on the store's points alone, whatever `is_verified` says; other people's
  // depends on `is_verified`.
  if (!(isOwn ? points : user?.is_verified)) return null;

  // On a large circle, its square's corner lies far from the rim.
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

/**
 * `accessible` makes the mark one element for a screen reader, which reads the label instead of
 * the icon and pluses inside.
 */
function Mark({
  label,
  style,
  children,
}: {
  label: string;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}) {
  return (
    <View accessible role="img" aria-label={label} style={[styles.mark, style]}>
      {children}
    </View>
  );
}

/**
 * The width of the shield in the styles and in the `rim` sum, which have to agree for the shield
 * to sit on the edge.
 */
const SHIELD = 16;

const styles = StyleSheet.create({
  mark: { position: 'absolute' },
  premium: { right: -3, bottom: -5 },
  proHost: { right: -5, bottom: -5 },
  proHostCentered: { top: '60%', alignSelf: 'center' },
  verified: { flexDirection: 'row', alignItems: 'center' },
  ownVerified: { right: 0, bottom: -5 },
  shield: { width: SHIELD, height: 18 },
});

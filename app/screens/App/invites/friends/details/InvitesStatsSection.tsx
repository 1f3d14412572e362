/*
 * Shows an unlocked user who has joined through their links, and renders nothing for a locked one.
 * A list, even an empty one, goes to the faces and counts, while an undefined one gives a
 * placeholder or a failure message whose retry calls the context's refresh. The total and the two
 * buttons' labels and presses all come from one hook fed with that list.
 */
import { colors, Icon, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Divider, horizontalSpacing, verticalSpacing } from '@/components';
import type { InvitesStatsFragment } from '@/core/graphql/generated';
import { gql } from '@/core/graphql/gql';
import { useInviteFriendsV2 } from '@/domain/referrals/InviteFriendsV2Context';
import { invitesPanelFragment } from '@/domain/referrals/referralFragments';
import { getReferralInitials } from '@/screens/App/invites/invited/getReferralInitials';
import { MissingReferrals } from '@/screens/App/invites/invited/MissingReferrals';
import { ReferralAvatar } from '@/screens/App/invites/invited/ReferralAvatar';
import { useJoined } from '@/screens/App/invites/invited/useJoined';
import { newestReferrals } from './newestReferrals';

/**
 * The row of faces stops here, however many have joined.
 */
const MOST_AVATARS = 3;

/** What this section reads of each person who joined. */
export const invitesStatsFragment = gql`
  fragment invitesStats on ReferralResult {
    ...invitesPanel
  }
  ${invitesPanelFragment}
`;

/**
 * Undefined data means not known yet, and an empty list means that nobody is in it. Known data
 * wins over hasFailed, so a list that is already here stays on screen after a failure.
 */
type Props = { data?: InvitesStatsFragment[]; hasFailed: boolean };

export function InvitesStatsSection({ data, hasFailed }: Props) {
  const { isUnlocked, refresh } = useInviteFriendsV2();
  if (!isUnlocked) return null;

  return (
    <View style={styles.section}>
      {data ? (
        <Joined data={data} />
      ) : (
        <MissingReferrals height={48} hasFailed={hasFailed} onRetry={refresh} />
      )}
      <Divider />
    </View>
  );
}

/** Who has joined by the user's links, as faces and numbers. */
function Joined({ data }: { data: InvitesStatsFragment[] }) {
  // The faces are limited by this total as well as by the cap: with a total of 2, two are drawn
  // even if the list is longer. At 0 the faces and heading go, and the two buttons stay.
  const { total, friends, hosts } = useJoined(data);
  return (
    <>
      {total > 0 && (
        <>
          <View aria-hidden style={styles.avatars}>
            {newestReferrals(data, Math.min(MOST_AVATARS, total)).map(({ referralUser }, index) => {
              // A referral can outlive its user. The empty object then leaves each field
              // undefined, and the avatar still gets drawn.
              const { firstname, lastname, email, img_url } = referralUser ?? {};
              // Without an email the index keeps keys apart for people who share a name or have
              // none. The first face takes no overlap, since there is nothing to its left to
              // cover.
              return (
                <View key={email || `${firstname}-${lastname}-${index}`} style={index > 0 && styles.overlap}>
                  <ReferralAvatar
                    imgUrl={img_url}
                    initials={getReferralInitials(firstname, lastname, email)}
                  />
                </View>
              );
            })}
          </View>
          <Typography
            role="heading"
            variant="title"
            weight="extrabold"
            letterSpacing={-0.2}
            style={styles.title}
          >
            {total} invites have joined
          </Typography>
        </>
      )}
      <View style={styles.counts}>
        <CountButton {...friends} color="text-primary" />
        <CountButton {...hosts} color="text-secondary" />
      </View>
    </>
  );
}

/**
 * The color serves twice, as the Typography color and as a key into the palette for the caret, so
 * a new one must exist in both.
 */
type CountButtonProps = { label: string; color: 'text-primary' | 'text-secondary'; onPress(): void };

const CountButton = ({ label, color, onPress }: CountButtonProps) => (
  <Touchable onPress={onPress} style={styles.count}>
    <Typography size="sm" weight="semibold" color={color} style={styles.label}>
      {label}
    </Typography>
    <Icon name="caret-right" width={16} color={colors[color]} />
  </Touchable>
);

/**
 * The count buttons share the width equally, and a long label shrinks instead of pushing its caret
 * out. Their least height of 48 equals that of the placeholder above.
 */
const styles = StyleSheet.create({
  section: { gap: verticalSpacing.medium, marginTop: verticalSpacing.large },
  avatars: { flexDirection: 'row', justifyContent: 'center' },
  // Any closer, and initials lose a letter.
  overlap: { marginLeft: -horizontalSpacing.small },
  title: { textAlign: 'center' },
  counts: { flexDirection: 'row', gap: horizontalSpacing.small },
  count: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: horizontalSpacing.medium,
    paddingVertical: verticalSpacing.small,
    borderRadius: 12,
    backgroundColor: colors['gray-3'],
  },
  label: { flexShrink: 1 },
});

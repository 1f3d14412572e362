import { colors, Icon, Touchable, Typography } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { Divider, horizontalSpacing, useAppNavigation, verticalSpacing } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { ReferralResult } from '@/domain/referrals/getReferralsQuery';
import { type InviteMode, useInviteFriendsV2 } from '@/domain/referrals/InviteFriendsV2Context';
import { getReferralInitials } from './getReferralInitials';
import { newestReferrals } from './newestReferrals';
import { ReferralAvatar } from './ReferralAvatar';

const MOST_AVATARS = 3;

/** Who has joined by the user's links, as faces and numbers. */
export function InvitesStatsSection({ data = [] }: { data?: ReferralResult[] }) {
  const { isUnlocked } = useInviteFriendsV2();
  const navigation = useAppNavigation();
  if (!isUnlocked) return null;

  const countOf = (kind: 'GUEST' | 'HOST') =>
    data.filter(({ milestone }) => milestone?.host_or_guest_milestone === kind).length;
  const friends = countOf('GUEST');
  const hosts = countOf('HOST');
  const total = friends + hosts;
  const track = (tab: InviteMode) => navigation.navigate('TrackInvitesScreen', { referrals: data, tab });

  return (
    <View style={styles.section}>
      {total > 0 && (
        <>
          <View aria-hidden style={styles.avatars}>
            {newestReferrals(data, Math.min(MOST_AVATARS, total)).map(({ referralUser }, index) => {
              const { firstname, lastname, email, img_url } = referralUser ?? {};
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
        <CountButton
          label={`${pluralize('friend', friends, true)} joined`}
          color="text-primary"
          onPress={() => {
            SegmentService.client?.userPressedYourInvitesFriends({});
            track('friends');
          }}
        />
        <CountButton
          label={`${pluralize('host', hosts, true)} joined`}
          color="text-secondary"
          onPress={() => {
            SegmentService.client?.userPressedYourInvitesHosts({});
            track('hosts');
          }}
        />
      </View>
      <Divider />
    </View>
  );
}

type CountButtonProps = { label: string; color: 'text-primary' | 'text-secondary'; onPress(): void };

const CountButton = ({ label, color, onPress }: CountButtonProps) => (
  <Touchable onPress={onPress} style={styles.count}>
    <Typography size="sm" weight="semibold" color={color} style={styles.label}>
      {label}
    </Typography>
    <Icon name="caret-right" width={16} color={colors[color]} />
  </Touchable>
);

const styles = StyleSheet.create({
  section: { gap: verticalSpacing.medium, marginTop: verticalSpacing.large },
  avatars: { flexDirection: 'row', justifyContent: 'center' },
  overlap: { marginLeft: -horizontalSpacing.medium },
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

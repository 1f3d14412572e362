import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';

type Props = {
  /** Those who can join. */
  totalGuests: number;
  confirmedInvites: number;
  /** The booking's group of the experiment. */
  experimentType?: string | null;
  isComplete: boolean;
};

const FILL = '#0087CB';
const TRACK = '#81DFFD';
const FULLEST = 95;

/** In percent. It is never drawn full while somebody is missing. */
export const getFill = (joined: number, places: number) =>
  Math.min(FULLEST, Math.max(0, Math.round((joined / places) * 100)));

/** How many of a party have joined, in the groups that look for it. */
export function GuestInvitesProgressBar({
  totalGuests,
  confirmedInvites,
  experimentType,
  isComplete,
}: Props) {
  if (!experimentType || experimentType === 'Control') return null;
  const isLarge = experimentType === 'Test2' || experimentType === 'Test3';
  const height = isLarge ? 33 : 20;
  const bar = { height, borderRadius: isLarge ? 16 : 8 };
  const backgroundColor = isComplete ? colors['accent-800'] : TRACK;
  const caption = `${confirmedInvites}/${totalGuests} joined`;

  const words = (color: string) => (
    <Text
      preset={isLarge ? 'subheadline' : 'subheadline-small'}
      weight="semibold"
      allowFontScaling={false}
      numberOfLines={1}
      color={color}
      style={[styles.caption, { lineHeight: height }]}
    >
      {caption}
    </Text>
  );

  return (
    <View accessible role="progressbar" aria-label={caption} style={styles.row}>
      <View style={[styles.track, bar, { backgroundColor }]}>
        {words(isComplete ? colors.white : colors['accent-950'])}
        {!isComplete && (
          // The words change their colour where the fill lies under them.
          <View style={[styles.fill, { width: `${getFill(confirmedInvites, totalGuests)}%` }]}>
            {words(colors.white)}
          </View>
        )}
      </View>
      {!isLarge && (
        <View style={[styles.badge, { backgroundColor }]}>
          <LagunexSvg icon="PiggyBank" width={35} height={50} />
        </View>
      )}
    </View>
  );
}

const BADGE = 50;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  track: { flex: 1, overflow: 'hidden' },
  fill: { position: 'absolute', top: 0, bottom: 0, left: 0, overflow: 'hidden', backgroundColor: FILL },
  // As wide in the fill as on the track.
  caption: { width: 160, paddingTop: 0, paddingBottom: 0, paddingLeft: presets[3] },
  badge: {
    width: BADGE,
    height: BADGE,
    marginLeft: -8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE / 2,
  },
});

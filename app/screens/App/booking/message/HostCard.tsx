/*
 * Loads a listing's host and shows the picture, first name and month of joining, or nothing at all
 * until a host is there.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { UserAvatar } from '@/components';
import { writeInstant } from '@/components/utils/time/writeTime';
import { useQuery } from '@/core/graphql/hooks';
import { listingHostForCheckout } from './listingHostForCheckout';

/** Who will read the message. Nothing while that is not known. */
export function HostCard({ listingId }: { listingId?: string | number }) {
  // Number(undefined) is NaN, so the query is skipped when there is no id.
  const { data } = useQuery(listingHostForCheckout, {
    variables: { id: Number(listingId) },
    skip: !listingId,
    // The message can be written without the card.
    context: { skipGenericErrorHandler: true },
  });
  const host = data?.poolPublic?.created_by;
  if (!host) return null;

  // The second argument shows the format by example: March 2023 is written "Mar 2023". UTC keeps
  // the month the same whatever the phone's time zone.
  const since = writeInstant(host.created_at, 'Jul 2024', 'UTC');
  return (
    <View style={styles.card}>
      <UserAvatar profileImg={host.img_url} />
      <View style={styles.words}>
        <Text weight="bold">{host.firstname}</Text>
        {!!since && (
          <Text preset="subheadline" color="secondary">
            Host since {since}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1 },
});

import { StyleSheet, View } from 'react-native';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { type ListingHealthStatus, STATUS_BADGES } from './ListingHealthStatus';

export function StatusBadge({ status }: { status: ListingHealthStatus }) {
  // The status comes from the server, which may know more of them.
  if (!Object.hasOwn(STATUS_BADGES, status)) return null;
  const { text, background, color } = STATUS_BADGES[status];

  return (
    <View style={[styles.badge, { backgroundColor: colors[background] }]}>
      <Typography size="xs" weight="medium" color={color}>
        {text}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexGrow: 0,
    flexShrink: 0,
    alignSelf: 'center',
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 20,
  },
});

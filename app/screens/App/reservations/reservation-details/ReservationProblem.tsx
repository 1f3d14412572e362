import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, ListNotice } from '@/components';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { getErrorMessage } from '@/core/logging/getErrorMessage';

type Props = { error: unknown; onRetry(): void; onLeave(): void };

function describe(error: unknown) {
  // To anybody but its guest and its host, a booking does not exist.
  if (!error) return { title: 'Reservation unavailable', message: "We couldn't find this reservation." };
  if (isServerRefusal(error)) return { title: 'Reservation unavailable', message: getErrorMessage(error) };
  // An outage has its banner.
  return { title: "We couldn't load this reservation" };
}

/** Why there is no reservation to show, and the ways on. */
export function ReservationProblem({ error, onRetry, onLeave }: Props) {
  const isGone = !error || isServerRefusal(error);

  return (
    <View style={styles.page}>
      <ListNotice picture={isGone ? 'Error404' : 'ErrorNetwork'} {...describe(error)} />
      {!!error && <Button preset="fullWidthPrimary" text="Try again" onPress={onRetry} />}
      <Button preset={error ? 'fullWidthGhost' : 'fullWidthPrimary'} text="Go back" onPress={onLeave} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, gap: presets[2] } });

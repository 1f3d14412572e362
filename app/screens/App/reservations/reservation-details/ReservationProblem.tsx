import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, ListNotice } from '@/components';
import { useConnectionStore } from '@/core/graphql/connectionStore';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { getErrorMessage } from '@/core/logging/getErrorMessage';

type Props = { error: unknown; onRetry(): void; onLeave(): void };

function describe(error: unknown, isConnected: boolean) {
  // To anybody but its guest and its host, a booking does not exist.
  if (!error) return { title: 'Reservation unavailable', message: "We couldn't find this reservation." };
  if (isServerRefusal(error)) return { title: 'Reservation unavailable', message: getErrorMessage(error) };
  if (!isConnected)
    return {
      title: 'No internet connection',
      message: 'Please check your internet connection and try again.',
    };
  return { title: 'Something went wrong', message: "The reservation can't be displayed. Please try again." };
}

/** Why there is no reservation to show, and the ways on. */
export function ReservationProblem({ error, onRetry, onLeave }: Props) {
  const isConnected = useConnectionStore((state) => state.status === 'connected');
  const isGone = !error || isServerRefusal(error);

  return (
    <View style={styles.page}>
      <ListNotice picture={isGone ? 'Error404' : 'ErrorNetwork'} {...describe(error, isConnected)} />
      {!!error && <Button preset="fullWidthPrimary" text="Try again" onPress={onRetry} />}
      <Button preset={error ? 'fullWidthGhost' : 'fullWidthPrimary'} text="Go back" onPress={onLeave} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, gap: presets[2] } });

/*
 * Shows a reservation on a map and, below it, either the address with its actions or the city with
 * a reason why the address is withheld. The presence of `full_address` alone picks the branch;
 * `isComing` merely chooses the wording of the reason. The address part hands its destination to
 * `useMapActions` for directions and copies through the clipboard wrapper.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Divider, MapMarker, MapView, moderateScale, ToastTypes } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { Logger } from '@/core/logging/Logger';
import { showToast } from '@/core/toast/showToast';
import { neighborhoodSpans } from '@/domain/listings/neighborhoodSpans';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { clipboard } from '@/platform/clipboard';
import { useMapActions } from './useMapActions';

const HALO = moderateScale(100);
/**
 * Half the halo, in whose middle it lies. Both discs share one translucent colour, so the core
 * looks denser where the two overlap: about 75% against 50%.
 */
const CORE = moderateScale(50);

type Props = Pick<Reservation, 'id' | 'poolPrivate' | 'latitude' | 'longitude'> & {
  /** The stay is confirmed, and the host will still share the address. */
  isComing?: boolean;
};

/** Where the space is, and the way there. Whoever may not know its address sees the area. */
export function ReservationDetailsMap({ id, poolPrivate, latitude, longitude, isComing }: Props) {
  // An empty address counts as a missing one. The city and state are filtered before joining, so a
  // missing city leaves the state by itself, without a leading comma.
  const { full_address: address, title, city, state } = poolPrivate;
  const place = { latitude, longitude };

  // The coordinates form the map's key, so a change of either one mounts a new map, and
  // `initialRegion` applies to the new place.
  return (
    <View>
      <MapView
        // The position becomes exact when the booking is confirmed.
        key={`${latitude},${longitude}`}
        initialRegion={{ ...place, ...neighborhoodSpans }}
        style={styles.map}
      >
        <MapMarker coordinate={place} label={title}>
          <View style={[styles.disc, styles.halo]}>
            <View style={[styles.disc, styles.core]} />
          </View>
        </MapMarker>
      </MapView>
      {address ? (
        <Address bookingId={id} address={address} displayName={title} lat={latitude} lon={longitude} />
      ) : (
        <View style={styles.words}>
          <Text role="heading" weight="bold">
            {[city, state].filter(Boolean).join(', ')}
          </Text>
          <Text preset="subheadline" color="secondary">
            {isComing
              ? 'Your host shares the exact address and the way in shortly before you arrive. You’ll find them here.'
              : 'The exact address is only shared for confirmed reservations.'}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * Derived from the hook's own parameter, so a change to what `useMapActions` needs shows up here
 * as a type error.
 */
type AddressProps = { bookingId: string } & Parameters<typeof useMapActions>[0];

function Address({ bookingId, ...destination }: AddressProps) {
  const { address } = destination;
  const { launchNativeMapsApp } = useMapActions(destination);
  // Splits at the first comma: "12 Elm St, Austin, TX" gives "12 Elm St" here and "Austin, TX"
  // below. Without a comma the whole address is the street, the slice runs past its end, and no
  // second line is drawn.
  const [street = ''] = address.split(',', 1);
  const town = address.slice(street.length + 1).trimStart();

  async function copy() {
    try {
      // Copies the address as it came, not the two lines drawn from it. The toast waits for the
      // copy to succeed; a failure goes to the log and shows no toast.
      await clipboard.copy(address);
      showToast({ type: ToastTypes.SUCCESS, text1: 'Copied!', position: 'bottom' });
    } catch (error) {
      Logger.ddReport(error);
    }
  }

  function findTheWay() {
    // Tracked before leaving for the maps app. Without an analytics client the call is skipped,
    // and the directions still open.
    SegmentService.client?.guestReservationPressedGetDirections({ bookingId });
    void launchNativeMapsApp();
  }

  return (
    <>
      <View style={styles.words}>
        <Text role="heading" weight="bold">
          Address
        </Text>
        <Text selectable color="secondary">
          {street}
          {!!town && `\n${town}`}
        </Text>
      </View>
      <AddressAction onPress={copy}>Copy address</AddressAction>
      <View style={styles.last}>
        <AddressAction onPress={findTheWay}>Get directions</AddressAction>
      </View>
    </>
  );
}

/**
 * Two hex digits of alpha, 128 / 255 or about half. They are appended to the accent colour, which
 * therefore must be a six-digit hex value.
 */
const HALF_OPACITY = '80';

/**
 * Each action draws the divider above itself, so a further one needs no separator of its own.
 */
function AddressAction({ children, onPress }: { children: string; onPress(): void }) {
  return (
    <>
      <Divider />
      <Touchable onPress={onPress} style={styles.row}>
        <Text weight="semibold" color="text-accent">
          {children}
        </Text>
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  map: { height: moderateScale(200), borderRadius: radius.lg },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'] + HALF_OPACITY,
  },
  halo: { width: HALO, height: HALO },
  core: { width: CORE, height: CORE },
  words: { gap: presets[1], paddingVertical: presets[3] },
  // The row brings space of its own.
  last: { marginBottom: -presets[3] },
  row: { paddingVertical: presets[3] },
});

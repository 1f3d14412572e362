/*
 * Lays out what a guest needs on arrival: access instructions with photos, parking, policies on
 * children, pets and restrooms, and the listing's rules. Most of it comes from the reservation's
 * pool, so it can be drawn at once; parking and the restroom row depend on details that load
 * separately. Parts with nothing to tell are left out together with their headings or dividers.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components';
import { ListingParkingInfo } from '@/domain/listings/ListingParkingInfo';
import { listingUtils } from '@/domain/listings/listingUtils';
import { ListingRulesInfo } from '@/domain/listings/rules/ListingRulesInfo';
import type { ArrivalDetails, Reservation } from '@/domain/reservations/reservationDetails';
import { AccessPhotos } from './AccessPhotos';
import { PolicyRow } from './PolicyRow';

type Props = {
  pool: Reservation['poolPrivate'];
  /** Absent until it has loaded. */
  additionalDetails?: ArrivalDetails;
};

/** How to get in, where to park, and how to behave. */
export function ReservationDetailsArrival({ pool, additionalDetails }: Props) {
  const { special_access_instruction: instructions, access_photos: photos } = pool;
  // The result is read below without a check, so this policy has to exist for each listing, unlike
  // the two that follow.
  const children = listingUtils.childrenPolicy({
    children: pool.guests_children_allowed,
    infants: pool.guests_infants_allowed,
  });
  // Without a pets rule this stays falsy and the row is dropped, rather than telling of a policy
  // that the host has not set.
  const pets = pool.pets_rule && listingUtils.petsPolicy(pool.pets_rule, pool.listingType.name);
  // Called even before the details have loaded, so it has to accept undefined; a falsy result
  // leaves the row out.
  const restroom = listingUtils.restroomPolicy(additionalDetails);

  // Either instructions or photos are enough for the first part, and each is then checked again on
  // its own.
  return (
    <View style={styles.parts}>
      {(!!instructions || photos.length > 0) && (
        <View style={styles.part}>
          <Text role="heading" weight="bold">
            Access instructions
          </Text>
          {!!instructions && (
            <Text selectable preset="subheadline" color="secondary">
              {instructions}
            </Text>
          )}
          {photos.length > 0 && <AccessPhotos photos={photos} />}
        </View>
      )}
      {additionalDetails && (
        <View>
          <ListingParkingInfo listing={additionalDetails} />
          <Divider />
        </View>
      )}
      <View style={styles.part}>
        <Text role="heading" weight="bold">
          Space information
        </Text>
        <PolicyRow icon={children.icon} title={children.description} />
        {pets && <PolicyRow icon={pets.icon} title={pets.description} />}
        {restroom && <PolicyRow {...restroom} />}
      </View>
      {(pool.rule_settings.length > 0 || pool.rules.length > 0) && (
        <>
          <Divider />
          <ListingRulesInfo listing={pool} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  parts: { gap: presets[4] },
  part: { gap: presets[2] },
});

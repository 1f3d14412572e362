/*
 * Lists the changes open to a listing, each as a CurrentStatus card with a fixed status in place
 * of the listing's own. Which cards appear depends on the status checks and the stealth flag, and
 * pressing one calls the matching callback. The parent decides what happens next, such as asking
 * for reasons first.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { ListingStatusInput } from '@/core/enums/listing';
import { isLiveOrPaused, isOnlyLive, ListingStatus } from '@/domain/listings/ListingStatus';
import { arenaForListingType } from '@/domain/listings/type-names/arenaForListingType';
import { CurrentStatus } from './CurrentStatus';
import { canActivate } from './statusKeyOf';
import type { ListingForStatus } from './useListingStatus';

type Props = {
  listing: ListingForStatus;
  onActivate(): void;
  onGoOffseason(): void;
  onGoStealth(): void;
  onUnlist(): void;
};

/** The other statuses that the host can change to. */
export function StatusOptions({ listing, onActivate, onGoOffseason, onGoStealth, onUnlist }: Props) {
  const { status, stealth_mode, listingType } = listing;

  // Activating and going off season never appear together, because canActivate requires that
  // isOnlyLive is false. A rejected listing can't be activated, yet it keeps the unlist link,
  // which is hidden only for Deactivated.
  return (
    <View style={styles.options}>
      <Text role="heading" preset="headline" weight="bold">
        Change your status
      </Text>
      {canActivate(listing) && (
        <CurrentStatus listing={listing} fixedStatus={ListingStatusInput.ACTIVE} action={onActivate} />
      )}
      {isOnlyLive(listing) && (
        <CurrentStatus listing={listing} fixedStatus="offseason" action={onGoOffseason} />
      )}
      {isLiveOrPaused(listing) && !stealth_mode && (
        <CurrentStatus listing={listing} fixedStatus="stealth" action={onGoStealth} />
      )}
      {status !== ListingStatus.Deactivated && (
        <Button
          preset="linkInline2"
          text={`Unlist my ${arenaForListingType(listingType?.name)}`}
          textStyle={styles.underlined}
          style={styles.unlist}
          onPress={onUnlist}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  options: { gap: presets[3] },
  unlist: { alignSelf: 'center', marginTop: presets[3] },
  underlined: { textDecorationLine: 'underline' },
});

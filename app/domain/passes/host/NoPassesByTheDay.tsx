import { Button, presets } from 'korvane';
import { StyleSheet } from 'react-native';
import { DuckNotice, useAppNavigation } from '@/components';

/** Stands in for the passes of a space that is rented by the day: only hourly prices can have passes. */
export function NoPassesByTheDay({ listingId }: { listingId: number | string }) {
  const { navigate } = useAppNavigation();

  return (
    <DuckNotice
      title="Passes are sold by the hour"
      message="Your space is rented by the day. Once it has an hourly price, you can offer monthly passes here."
    >
      <Button
        size="lg"
        buttonStyle="capsule"
        onPress={() => navigate('ManagePoolPricingV2', { listingId: String(listingId) })}
        style={styles.button}
      >
        Change your pricing
      </Button>
    </DuckNotice>
  );
}

const styles = StyleSheet.create({ button: { marginTop: presets[3], paddingHorizontal: presets[4] } });

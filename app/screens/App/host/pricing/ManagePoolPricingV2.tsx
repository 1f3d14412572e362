/*
 * Opens the prices of one listing for editing. Once usePricing has them, PricingForm takes over
 * with all of them as props. Until then, an EditorFrame without a form shows the skeleton, or the
 * failure with a way to try again.
 */
import { managePricing, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import type { ScreenProps } from '@/core/navigation/routes';
import { EditorFrame } from '@/domain/listing-editors/EditorFrame';
import { PricingForm } from './PricingForm';
import { usePricing } from './usePricing';

/**
 * Adds this route's params to the shared RootRoutes, from which ScreenProps takes their type.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManagePoolPricingV2: { listingId: string };
  }
}

/**
 * The key mounts everything anew for another listing, so no typed price carries over to it.
 */
export const ManagePoolPricingV2 = ({ route: { params } }: ScreenProps<'ManagePoolPricingV2'>) => (
  <Pricing key={params.listingId} listingId={params.listingId} />
);

/** The prices of a listing, and the way to another pricing scheme. */
function Pricing({ listingId }: { listingId: string }) {
  const { pricing, isLoading, retry } = usePricing(listingId);
  // Asked before loading and failure: as long as there are prices, the form stays mounted with its
  // unsaved changes.
  if (pricing) return <PricingForm listingId={listingId} {...pricing} />;

  // Without prices there is nothing to save, so onSave does nothing.
  return (
    <EditorFrame
      title={managePricing.title}
      loading={isLoading}
      skeleton={<PricingSkeleton />}
      failure={{ message: "We couldn't load your prices.", onRetry: retry }}
      onSave={() => {}}
    />
  );
}

const PricingSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.body}>
    <SkeletonLoader height={130} style={styles.card} />
    <SkeletonLoader height={320} style={styles.card} />
  </View>
);

const styles = StyleSheet.create({
  body: { gap: presets[3], paddingTop: presets[3] },
  card: { borderRadius: radius.lg },
});

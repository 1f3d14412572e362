import { managePricing } from 'korvane';
import type { ScreenProps } from '@/core/navigation/routes';
import { EditorFrame } from '@/domain/listing-editors/EditorFrame';
import { PricingForm } from './PricingForm';
import { PricingSkeleton } from './PricingSkeleton';
import { usePricing } from './usePricing';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManagePoolPricingV2: { listingId: string };
  }
}

export const ManagePoolPricingV2 = ({ route: { params } }: ScreenProps<'ManagePoolPricingV2'>) => (
  <Pricing key={params.listingId} listingId={params.listingId} />
);

/** What a listing costs: the prices of its scheme, and the way to another scheme. */
function Pricing({ listingId }: { listingId: string }) {
  const { pricing, isLoading, retry } = usePricing(listingId);
  if (pricing) return <PricingForm listingId={listingId} {...pricing} />;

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

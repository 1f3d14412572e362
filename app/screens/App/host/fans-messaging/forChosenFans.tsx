import { StackActions } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { ScreenLayout } from '@/components';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useFansStore } from '@/domain/hosting/fansStore';

/**
 * Wraps a later step, which begins anew for another listing. Without anybody to write to, it leads back to the first.
 */
export function forChosenFans(Step: ComponentType<{ listingId: string }>) {
  return function StepForChosenFans() {
    const listingId = useFansStore((state) => (state.guestTypes.length > 0 ? state.listingId : undefined));
    if (listingId) return <Step key={listingId} listingId={listingId} />;
    return (
      <ScreenLayout
        addHorizontalSpacing
        error
        errorComponent={
          <LoadFailure
            message="You have sent your message or gone on to another listing. Please choose whom to write to now."
            buttonText="Choose fans"
            onRetry={() => RootNavigation.dispatch(StackActions.popTo('FansChooseAudience'))}
          />
        }
      />
    );
  };
}

/*
 * Guards steps of the messaging flow that need chosen groups. The wrapper takes the listing from
 * the route, asks the store whether this listing's message has at least one group, and renders
 * either the step or an error whose button leads back to FansChooseAudience.
 */
import type { ComponentType } from 'react';
import { ScreenLayout } from '@/components';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { messageTo, useFansStore } from '@/domain/hosting/fansStore';

type Props = { listingId: string };

/** Wraps a later step. Without anybody to write to, it leads back to the first. */
export function forChosenFans(Step: ComponentType<Props>) {
  return function StepForChosenFans({ route }: { route: { params: Props } }) {
    const { listingId } = route.params;
    const hasChosen = useFansStore((state) => messageTo(listingId)(state).guestTypes.length > 0);
    // The key remounts the step for another listing, so local state can't carry over.
    if (hasChosen) return <Step key={listingId} listingId={listingId} />;
    return (
      <ScreenLayout
        addHorizontalSpacing
        error
        errorComponent={
          <LoadFailure
            message="You have sent your message. Please choose whom to write to now."
            buttonText="Choose fans"
            onRetry={() => RootNavigation.navigate('FansChooseAudience', { listingId })}
          />
        }
      />
    );
  };
}

import { poolPassesSelection } from 'korvane';
import { LoadFailure, ScreenLayout } from '@/components';
import type { ScreenProps } from '@/core/navigation/routes';
import { NoPassesByTheDay } from '@/domain/passes/NoPassesByTheDay';
import { PoolPassesSkeleton } from './PoolPassesSkeleton';
import { hasLaunchedPass } from './selection/ctaForPass';
import { HeaderHelpButton } from './selection/HeaderHelpButton';
import { PassCarousel } from './selection/PassCarousel';
import { usePassForms } from './usePassForms';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PoolPassesSelection: { listingId: number | string };
  }
}

type Props = ScreenProps<'PoolPassesSelection'>;

export const PoolPassesSelectionScreen = (props: Props) => (
  <PoolPassesSelection key={props.route.params.listingId} {...props} />
);

/** The passes that a listing can sell, on sale or not. */
function PoolPassesSelection({ navigation, route }: Props) {
  const { listingId } = route.params;
  const { forms, loading, retry } = usePassForms(listingId);
  const hasNoChoice = !forms?.length;
  if (loading && hasNoChoice) return <PoolPassesSkeleton />;

  const title =
    hasNoChoice || hasLaunchedPass(forms)
      ? poolPassesSelection.titleLaunchedAlready
      : poolPassesSelection.title;

  return (
    <ScreenLayout
      title={title}
      titleWeightOverride="bold"
      right={<HeaderHelpButton onPress={() => navigation.replace('PoolPassesIntro', { listingId })} />}
      backgroundColor="background-secondary"
      error={!forms}
      errorComponent={<LoadFailure message="We couldn't load your passes." onRetry={retry} />}
    >
      {!hasNoChoice && (
        <PassCarousel
          forms={forms}
          onChoose={({ type }) => navigation.navigate('PoolPassesEdit', { listingId, passType: type })}
        />
      )}
      {forms && hasNoChoice && <NoPassesByTheDay listingId={listingId} />}
    </ScreenLayout>
  );
}

import { presets, radius } from 'korvane';
import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import type { PassSetupParams, PassSetupStepParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { usePasses } from '@/screens/App/host/passes/store/usePasses';

export type PassStepProps<Params = PassSetupStepParams> = {
  params: Params;
  /** The pass with what is staged. Read it once to fill the step: it changes when the step saves. */
  pass: HostPassV2 | undefined;
};

type Needs = {
  /** Draws the step only once it is known how many guests the listing takes. */
  needsGuestLimit?: boolean;
};

/** A step that is drawn once the listing's passes are known, and begins anew for another pass. */
export function forPass<Params extends PassSetupParams = PassSetupStepParams>(
  Step: ComponentType<PassStepProps<Params>>,
  needs?: Needs,
) {
  return function PassStep({ route: { params } }: { route: { params: Params } }) {
    const { listingID, passType } = params;
    const key = `${listingID} ${passType}`;
    return <LoadedStep key={key} Step={Step} params={params} {...needs} />;
  };
}

type LoadedProps<Params> = Needs & { Step: ComponentType<PassStepProps<Params>>; params: Params };

function LoadedStep<Params extends PassSetupParams>({ Step, params, needsGuestLimit }: LoadedProps<Params>) {
  const { hasLoaded, guestCountLimit, initialize, getPassByType } = usePasses(params.listingID);
  const isKnown = hasLoaded && (!needsGuestLimit || guestCountLimit !== undefined);
  const [isLoading, setIsLoading] = useState(!isKnown);

  // The overview has loaded the passes, unless a link has led past it.
  const load = useEffectEvent(() => void initialize().finally(() => setIsLoading(false)));
  useEffect(() => {
    if (isLoading) load();
  }, [isLoading]);
  useOnReturn(initialize);

  if (isKnown && !isLoading) return <Step params={params} pass={getPassByType(params.passType)} />;
  return <AwaitedStep hasFailed={!isLoading} onRetry={() => setIsLoading(true)} />;
}

type AwaitedProps = { hasFailed: boolean; onRetry(): void };

/** Stands in for a step while something is missing without which it would save a guess. */
export const AwaitedStep = ({ hasFailed, onRetry }: AwaitedProps) => (
  <ScreenLayout
    addHorizontalSpacing
    error={hasFailed}
    errorComponent={<LoadFailure message="We couldn't load your pass." onRetry={onRetry} />}
  >
    <View aria-label="Loading your pass" style={styles.skeleton}>
      <SkeletonLoader height={168} style={styles.card} />
      <SkeletonLoader height={28} width="75%" style={styles.line} />
      <SkeletonLoader height={96} style={styles.card} />
      <SkeletonLoader height={96} style={styles.card} />
    </View>
  </ScreenLayout>
);

const styles = StyleSheet.create({
  skeleton: { gap: presets[4], paddingTop: presets[2] },
  card: { borderRadius: radius.lg },
  line: { borderRadius: radius.sm },
});

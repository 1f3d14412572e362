import { IconButton, poolPassesSelection, presets, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LoadFailure, ScreenLayout } from '@/components';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import type { ScreenProps } from '@/core/navigation/routes';
import { NoPassesByTheDay } from '@/domain/passes/NoPassesByTheDay';
import { PoolPassesSpinner } from './PoolPassesSpinner';
import { readPassFormV3Query } from './passFormDocuments';
import { hasLaunchedPass } from './selection/ctaForPass';
import { HeaderHelpButton } from './selection/HeaderHelpButton';
import { PassCarousel } from './selection/PassCarousel';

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
  const { data, previousData, loading, refetch } = useQuery(readPassFormV3Query, {
    variables: { input: { listingId: Number(listingId) } },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const answer = data ?? previousData;
  const forms = answer?.readPassFormV3 ?? [];
  const hasNoChoice = forms.length === 0;
  if (loading && hasNoChoice) return <PoolPassesSpinner />;

  const title =
    hasNoChoice || hasLaunchedPass(forms)
      ? poolPassesSelection.titleLaunchedAlready
      : poolPassesSelection.title;

  return (
    <ScreenLayout hideHeader backgroundColor="background-secondary">
      <View style={styles.top}>
        <IconButton
          icon="caret-left"
          size="xs"
          variant="secondary"
          accessibilityLabel="Go back"
          onPress={navigation.goBack}
        />
        <Typography role="heading" variant="title" size="base" weight="bold" style={styles.title}>
          {title}
        </Typography>
        <HeaderHelpButton onPress={() => navigation.replace('PoolPassesIntro', { listingId })} />
      </View>
      {!hasNoChoice && (
        <PassCarousel
          forms={forms}
          onChoose={({ type }) => navigation.navigate('PoolPassesEdit', { listingId, passType: type })}
        />
      )}
      {answer && hasNoChoice && <NoPassesByTheDay listingId={listingId} />}
      {!answer && (
        <View style={styles.failure}>
          <LoadFailure
            message="We couldn't load your passes."
            onRetry={() => void refetch().catch(() => {})}
          />
        </View>
      )}
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingTop: presets[2],
    paddingBottom: presets[3],
    paddingHorizontal: horizontalSpacing.medium,
  },
  title: { flex: 1 },
  failure: { flexGrow: 1, justifyContent: 'center' },
});

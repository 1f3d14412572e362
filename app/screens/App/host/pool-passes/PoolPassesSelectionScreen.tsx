import { IconButton, poolPassesSelection, presets, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LoadFailure, ScreenLayout } from '@/components';
import type { ScreenProps } from '@/core/navigation/routes';
import { NoPassesByTheDay } from '@/domain/passes/NoPassesByTheDay';
import { PoolPassesSpinner } from './PoolPassesSpinner';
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
      {forms && hasNoChoice && <NoPassesByTheDay listingId={listingId} />}
      {!forms && (
        <View style={styles.failure}>
          <LoadFailure message="We couldn't load your passes." onRetry={retry} />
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

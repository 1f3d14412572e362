/*
 * Opens one pass of a listing for editing. `usePassForm` loads the listing and its pass, and the
 * outcome picks what is drawn: the editor, a notice that the listing lacks this pass, a failure
 * with a retry, or a skeleton. Closing the editor and leaving the notice both go back to the
 * selection, while a launch replaces this screen with the live one.
 */
import { colors, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LoadFailure, ScreenLayout, SkeletonLoader } from '@/components';
import { ListNotice } from '@/components/list/ListNotice';
import type { ScreenProps } from '@/core/navigation/routes';
import { PassFormEditor } from './edit/PassFormEditor';
import { usePassForm } from './edit/usePassForm';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PoolPassesEdit: { listingId: number | string; passType: string };
  }
}

type Props = ScreenProps<'PoolPassesEdit'>;

/**
 * The key joins both params, so another listing or pass type mounts a fresh screen instead of
 * carrying over form state from the one before.
 */
export const PoolPassesEditScreen = (props: Props) => {
  const { listingId, passType } = props.route.params;
  return <PoolPassesEdit key={`${listingId} ${passType}`} {...props} />;
};

function PoolPassesEdit({ navigation, route }: Props) {
  const { passType } = route.params;
  // The param may be a number or a string, and "12" and 12 must load the same pass. The live
  // screen takes a string, so the id is turned back on launch.
  const listingId = Number(route.params.listingId);
  const { loaded, isLoading, retry } = usePassForm(listingId, passType);
  const goToSelection = () => navigation.popTo('PoolPassesSelection', { listingId });

  // Checked before `isLoading`, so a pass that is already there keeps its editor mounted, even if
  // loading starts again.
  if (loaded?.pass) {
    return (
      <PassFormEditor
        pass={loaded.pass}
        listing={loaded.listing}
        onLaunched={() => navigation.replace('PoolPassesLive', { listingId: String(listingId), passType })}
        onClose={goToSelection}
      />
    );
  }

  // A loaded result without a pass is an answer, so it offers the other passes and no retry. Only
  // when nothing is loaded and loading has ended is it a failure; until then the skeleton shows.
  return (
    <ScreenLayout
      backgroundColor="background-secondary"
      error={!!loaded || !isLoading}
      errorComponent={
        loaded ? (
          <ListNotice
            picture="PassesColoredUpdated"
            title="This pass is not for your space."
            action="See your passes"
            onPress={goToSelection}
          />
        ) : (
          <LoadFailure message="We couldn't load this pass." onRetry={retry} />
        )
      }
    >
      <PassFormSkeleton />
    </ScreenLayout>
  );
}

/** The two sections of the form, and their questions. */
const PassFormSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.sections}>
    {[96, 72].map((height) => (
      <View key={height} style={styles.section}>
        <SkeletonLoader width="45%" height={24} style={styles.block} />
        {['first', 'second', 'third'].map((name) => (
          <View key={name} style={styles.question}>
            <SkeletonLoader width="65%" height={16} style={styles.block} />
            <SkeletonLoader height={height} style={styles.block} />
          </View>
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  sections: { gap: presets[3], paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  section: { gap: presets[4], padding: 18, borderRadius: 20, backgroundColor: colors['background-elevated'] },
  question: { gap: 12 },
  block: { borderRadius: 12 },
});

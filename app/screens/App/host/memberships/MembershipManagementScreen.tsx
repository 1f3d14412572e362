/*
 * Decides what a host sees for a listing's passes. While the bundles load, or after a failure, an
 * editor frame with a skeleton stands in; with bundles the editing goes to ManageTiers. Without
 * any, a host from the hub sees an invitation to set them up, and one from a deep link is sent
 * straight to the setup.
 */
import { presets } from 'korvane';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { Button, DuckNotice, ScreenLayout } from '@/components';
import type { ScreenProps } from '@/core/navigation/routes';
import { FirstEditorFrame } from '@/domain/listing-editors/FirstEditorFrame';
import { OtherPasses } from '@/domain/passes/host/OtherPasses';
import { MembershipScreenDescription } from './MembershipScreenDescription';
import { MembershipsSkeleton } from './MembershipsSkeleton';
import { ManageTiers } from './manage/ManageTiers';
import { useHourBundles } from './useHourBundles';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    MembershipManagement: {
      listingID: number;
      /** Opened from outside the manage hub, which knows whether there is anything to manage. */
      isDeepLink?: boolean;
    };
  }
}

type Props = ScreenProps<'MembershipManagement'>;

const TITLE = 'Manage Passes';

/**
 * The key mounts a fresh screen for another listing, so no state of the former one carries over.
 */
export const MembershipManagementScreen = (props: Props) => (
  <Management key={props.route.params.listingID} {...props} />
);

/** The bundles of hours that a host sells for a listing, or has sold. */
function Management({ navigation, route }: Props) {
  const { listingID, isDeepLink = false } = route.params;
  // bundles stays undefined until an answer comes; an empty array is an answer.
  const { bundles, failure } = useHourBundles(listingID);
  // False while loading as well, since undefined has no length. The redirect below can therefore
  // not start too early.
  const isEmpty = bundles?.length === 0;
  // Replaces this screen instead of stacking on it, so going back from the setup does not lead to
  // an empty page.
  const setUp = () => navigation.replace('MembershipSetup', { listingID });

  const isInWrongPlace = isEmpty && isDeepLink;
  // Lets the effect call the latest setUp without depending on it, as setUp is a new function on
  // each render. The effect then runs only when isInWrongPlace changes.
  const setUpInstead = useEffectEvent(setUp);
  useEffect(() => {
    if (isInWrongPlace) setUpInstead();
  }, [isInWrongPlace]);

  // Covers both waiting and failure: the frame loads as long as there is no failure. There is
  // nothing to save yet, so onSave does nothing.
  if (!bundles) {
    return (
      <FirstEditorFrame
        title={TITLE}
        subtitle={<MembershipScreenDescription />}
        listingId={String(listingID)}
        skeleton={<MembershipsSkeleton hasMembers />}
        loading={!failure}
        failure={failure}
        saveLabel="Save changes"
        onSave={() => undefined}
      />
    );
  }
  if (!isEmpty) return <ManageTiers title={TITLE} listingID={listingID} bundles={bundles} />;

  // Only an empty list gets here. For a deep link just the titled layout is drawn, as the effect
  // is already replacing the screen.
  return (
    <ScreenLayout headerPreset="largeBold" title={TITLE} addHorizontalSpacing>
      {!isDeepLink && <OtherPasses listingId={listingID} family="bundles" />}
      {!isDeepLink && (
        <DuckNotice title="No Passes yet" message="Guests come back more often to places where they save.">
          <Button preset="mediumBlue" text="Set up Passes" onPress={setUp} style={styles.button} />
        </DuckNotice>
      )}
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({ button: { marginTop: presets[3] } });

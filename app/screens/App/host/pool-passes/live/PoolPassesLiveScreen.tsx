/*
 * Celebrates a pass that has just gone on sale and offers to announce it, share the listing's link
 * or return to the passes. The pass is looked up by its type among the listing's forms. Without
 * it, a second layout shows the skeleton while loading, and afterwards either a notice or a way to
 * retry.
 */
import { AnnounceToFans, Button, poolPassesLive, presets, ShareLink, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LoadFailure, ScreenLayout } from '@/components';
import { ListNotice } from '@/components/list/ListNotice';
import { Confetti } from '@/components/motion/Confetti';
import type { ScreenProps } from '@/core/navigation/routes';
import { buildPoolPassesLiveShareLinkItems } from '@/domain/hosting/sharing/buildPoolPassesLiveShareLinkItems';
import { useListingShareUrl } from '@/domain/hosting/sharing/useListingShareUrl';
import { withListingShareUtm } from '@/domain/hosting/sharing/withListingShareUtm';
import { usePassForms } from '@/screens/App/host/pool-passes/usePassForms';
import { LivePassHero } from './LivePassHero';
import { LivePassSkeleton } from './LivePassSkeleton';
import { useShareActions } from './useShareActions';

/**
 * Merges this screen's params into the app-wide route map, which is how `ScreenProps` and
 * `navigate` come to know them.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PoolPassesLive: { listingId: string; passType: string };
  }
}

type Props = ScreenProps<'PoolPassesLive'>;

/**
 * The key remounts the page for another listing, so nothing of the previous one stays in its
 * state. A change of `passType` alone keeps the same instance.
 */
export const PoolPassesLiveScreen = (props: Props) => (
  <PoolPassesLive key={props.route.params.listingId} {...props} />
);

/** A pass has gone on sale, and its host can tell others. */
function PoolPassesLive({ navigation, route }: Props) {
  const { listingId, passType } = route.params;
  const { forms, loading, retry } = usePassForms(listingId);
  // Undefined both before the forms have arrived and when none has this type; `forms` tells the
  // two apart further down.
  const pass = forms?.find(({ type }) => type === passType);

  // Goes back to a selection screen that is already in the stack instead of pushing a second one
  // on top.
  const goToPasses = () => navigation.popTo('PoolPassesSelection', { listingId });

  // Tested before `loading`, so a pass that is already known stays on the page during a reload.
  if (pass) {
    return (
      <View style={styles.screen}>
        <ScreenLayout hideHeader backgroundColor="background-secondary">
          <View style={styles.page}>
            <LivePassHero type={pass.type} />
            <View style={styles.words}>
              <Typography
                role="heading"
                variant="title"
                weight="extrabold"
                color="text-accent"
                fontSize={32}
                style={styles.centred}
              >
                {poolPassesLive.title}
              </Typography>
              <Typography color="text-secondary" style={styles.centred}>
                {poolPassesLive.description}
              </Typography>
            </View>
            <AnnounceToFans
              variant="mobile"
              onCta={() => navigation.navigate('FansChooseAudience', { listingId })}
            />
            <SharePass listingId={listingId} />
            <Button
              variant="secondary"
              size="md"
              buttonStyle="capsule"
              leftIcon="arrow-narrow-left"
              onPress={goToPasses}
            >
              {poolPassesLive.backCta}
            </Button>
          </View>
        </ScreenLayout>
        <Confetti isThrown />
      </View>
    );
  }

  // No pass was found if we get here, so the end of loading means an error. With forms at hand the
  // type is missing from them and asking again is not offered; without forms the load itself
  // failed, and it is.
  return (
    <ScreenLayout
      addHorizontalSpacing
      backgroundColor="background-secondary"
      onLeftPress={goToPasses}
      error={!loading}
      errorComponent={
        forms ? (
          <ListNotice
            picture="PassesColoredUpdated"
            title="Pass not found."
            action={poolPassesLive.backCta}
            onPress={goToPasses}
          />
        ) : (
          <LoadFailure message="We couldn't load your pass." onRetry={retry} />
        )
      }
    >
      <View style={styles.page}>
        <LivePassSkeleton />
      </View>
    </ScreenLayout>
  );
}

/**
 * A component of its own because hooks can't be called conditionally: the link is built once there
 * is a pass to celebrate.
 */
function SharePass({ listingId }: { listingId: string }) {
  // The link that is shown is also the one that the actions send.
  const link = withListingShareUtm(useListingShareUrl({ listingId }), listingId);
  // Copying has its own prop on `ShareLink`; the remaining actions become the share buttons.
  const { onCopy, ...actions } = useShareActions(link);

  return (
    <ShareLink
      variant="alternate-mobile"
      title={poolPassesLive.share.title}
      subtitle={poolPassesLive.share.description}
      copyLinkButtonLabel={poolPassesLive.share.copyCta}
      url={link}
      onCopy={onCopy}
      shareItems={buildPoolPassesLiveShareLinkItems(actions)}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: {
    alignItems: 'center',
    gap: presets[4],
    paddingTop: presets[5],
    paddingBottom: presets[5],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  words: { gap: presets[2] },
  centred: { textAlign: 'center' },
});

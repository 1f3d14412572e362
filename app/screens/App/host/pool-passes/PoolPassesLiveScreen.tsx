/*
 * Celebrates a pass that went on sale and offers ways to spread the word. The listing's forms are
 * loaded and searched for the pass type in the route; a match shows the page with confetti, and
 * otherwise a skeleton, a notice or a retry takes its place. In `SharePass`, the share buttons go
 * through one submit handler, which asks for the link, checks that the screen is still in front,
 * adds the tracking parameters and passes the result to the chosen channel.
 */
import { Image } from 'expo-image';
import { AnnounceToFans, Button, poolPassesLive, presets, ShareLink, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LoadFailure, ScreenLayout, SkeletonLoader, useSubmit } from '@/components';
import { ListNotice } from '@/components/list/ListNotice';
import { Confetti } from '@/components/motion/Confetti';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import type { ScreenProps } from '@/core/navigation/routes';
import { openNativeShareSheet } from '@/core/share/openNativeShareSheet';
import { openSmsShare } from '@/core/share/openSmsShare';
import { useListingType } from '@/domain/hosting/selected-listing/useListingType';
import { buildPoolPassesLiveShareLinkItems } from '@/domain/hosting/sharing/buildPoolPassesLiveShareLinkItems';
import { copyLink } from '@/domain/hosting/sharing/copyLink';
import { openFacebookDialog } from '@/domain/hosting/sharing/openFacebookDialog';
import { useListingShareUrl } from '@/domain/hosting/sharing/useListingShareUrl';
import { withListingShareUtm } from '@/domain/hosting/sharing/withListingShareUtm';
import { passSelectionLaunchedHeroVisuals } from '@/domain/passes/kinds/passKindRules';
import { usePassForms } from './usePassForms';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PoolPassesLive: { listingId: string; passType: string };
  }
}

type Props = ScreenProps<'PoolPassesLive'>;

/**
 * Another listing mounts a fresh screen. Another pass type does not, since its form is looked up
 * in the same list.
 */
export const PoolPassesLiveScreen = (props: Props) => (
  <PoolPassesLive key={props.route.params.listingId} {...props} />
);

/** A pass has gone on sale, and its host can tell others. */
function PoolPassesLive({ navigation, route }: Props) {
  const { listingId, passType } = route.params;
  const { forms, loading, retry } = usePassForms(listingId);
  const listingType = useListingType(listingId);
  // Undefined while the forms load, when loading failed and when the listing lacks the type; the
  // layout at the end tells these apart.
  const pass = forms?.find(({ type }) => type === passType);

  // Pops to a selection already in the stack, so no second one piles up on top of the live screen.
  const goToPasses = () => navigation.popTo('PoolPassesSelection', { listingId });

  // Goes before the loading check, so a pass once found stays on screen while the forms are
  // fetched again.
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
                {wordForSpace(poolPassesLive.description, listingType)}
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

  // Past this point no pass was found. While loading, the skeleton shows; afterwards, forms
  // without a match mean "Pass not found.", and no forms at all mean a failed load with a retry.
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
 * Shared by the picture's frame and its placeholder, so the page does not shift when the picture
 * replaces it.
 */
const HERO = { width: 225, height: 146, borderRadius: 18 };

/**
 * The fill belongs to the pass type and shows behind the picture until that has been drawn. The
 * whole frame is hidden from screen readers as decoration.
 */
function LivePassHero({ type }: { type: string }) {
  const { imageSource, heroFill } = passSelectionLaunchedHeroVisuals(type);

  return (
    <View aria-hidden style={[styles.frame, { backgroundColor: heroFill }]}>
      <Image source={imageSource} contentFit="cover" style={StyleSheet.absoluteFill} />
    </View>
  );
}

function SharePass({ listingId }: { listingId: string }) {
  // `url` is what the card displays and may not be known yet, while `askUrl` is awaited for the
  // link that is really handed out. That is why the buttons work before the address appears.
  const { url, askUrl } = useListingShareUrl({ listingId });
  // Each button supplies only the last step, a function that takes the finished link, so waiting,
  // checking and tagging are the same for all of them.
  const [start, isSharing] = useSubmit(async (isInFront, share: (link: string) => Promise<unknown>) => {
    const address = await askUrl();
    // Asked after the wait, because the host may have moved to another screen meanwhile and a
    // share sheet would open over it. Without an address, nothing is shared.
    if (address && isInFront()) await share(withListingShareUtm(address, listingId));
  });

  return (
    <ShareLink
      variant="alternate-mobile"
      title={poolPassesLive.share.title}
      subtitle={poolPassesLive.share.description}
      copyLinkButtonLabel={poolPassesLive.share.copyCta}
      url={withListingShareUtm(url ?? '', listingId)}
      onCopy={() => start((link) => copyLink(link, poolPassesLive.share.copyCta))}
      shareItems={buildPoolPassesLiveShareLinkItems({
        tryShareOrInstagramCopy: () => start(openSheet),
        // The fallback gets the same finished link, so it does not ask for the address a second
        // time.
        onText: () => start((link) => openSmsShare(link, { onFallback: () => openSheet(link) })),
        onFacebook: () => start(shareToFacebook),
        onTiktokCopy: () => start(copyForTiktok),
      })}
      style={isSharing && !url && styles.waiting}
    />
  );
}

const openSheet = (link: string) => openNativeShareSheet({ message: link });

/**
 * A falsy result means the dialog did not open, and the share sheet takes over. An error thrown by
 * the dialog skips the sheet and goes to the submit handler.
 */
async function shareToFacebook(link: string) {
  if (!(await openFacebookDialog(link))) await openSheet(link);
}

/**
 * This channel only copies the link, so the message has to tell the host where to paste it.
 */
const copyForTiktok = (link: string) =>
  copyLink(link, 'Link copied. Open TikTok and paste the link in your video description or profile.');

/** The picture, the two lines beneath it, and the cards. */
const LivePassSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.skeleton}>
    <SkeletonLoader width={HERO.width} height={HERO.height} style={styles.heroSkeleton} />
    <SkeletonLoader width="80%" height={36} style={styles.lineSkeleton} />
    <SkeletonLoader width="90%" height={20} style={styles.lineSkeleton} />
    <SkeletonLoader width="100%" height={170} style={styles.cardSkeleton} />
    <SkeletonLoader width="100%" height={290} style={styles.cardSkeleton} />
  </View>
);

/**
 * `frame` takes its size and corners from `HERO` and needs `overflow` to clip the absolutely
 * placed picture to them. `page` serves both the finished page and its skeleton, which keeps their
 * outer spacing alike.
 */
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
  // The link is on its way.
  waiting: { opacity: 0.5 },
  centred: { textAlign: 'center' },
  frame: { ...HERO, overflow: 'hidden' },
  skeleton: { alignItems: 'center', gap: presets[3], width: '100%' },
  heroSkeleton: { borderRadius: HERO.borderRadius },
  lineSkeleton: { borderRadius: 10 },
  cardSkeleton: { borderRadius: 20, marginTop: presets[2] },
});

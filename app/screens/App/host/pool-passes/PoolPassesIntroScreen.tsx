/*
 * Introduces passes to a host with a picture, numbered steps, a start button and common questions.
 * Starting records that this listing's introduction was seen and then moves on to the selection;
 * the header's left button leads to the listing's management tab instead and records nothing. The
 * title, the steps and the button's label come from the shared `poolPassesIntro` copy.
 */
import { Button, colors, poolPassesIntro, presets, Typography } from 'korvane';
import Picture from 'korvane/assets/pool-passes/pool-pass-intro.svg';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, ScreenLayout, useSubmit } from '@/components';
import { openHosting } from '@/core/links/hostTargets';
import { Logger } from '@/core/logging/Logger';
import type { ScreenProps } from '@/core/navigation/routes';
import { CircleBadge } from './intro/CircleBadge';
import { markPoolPassesIntroSeen } from './intro/introSeen';
import { PoolPassesFaqSection } from './intro/PoolPassesFaqSection';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PoolPassesIntro: { listingId: number | string };
  }
}

/** What passes are, once for each listing, and whenever the host asks for it. */
export function PoolPassesIntroScreen({ navigation, route }: ScreenProps<'PoolPassesIntro'>) {
  const { listingId } = route.params;

  // The write is awaited before the move, so the mark has been stored or has failed by the time
  // the selection opens. A failure is logged and does not hold the host back.
  const [start] = useSubmit(async () => {
    // Without the mark, the host is merely introduced once more.
    await markPoolPassesIntroSeen(listingId).catch(Logger.error);
    // Replaces the introduction, so that going back from the selection does not show it again.
    navigation.replace('PoolPassesSelection', { listingId });
  });

  return (
    <ScreenLayout onLeftPress={() => openHosting({ tab: 'Manage', listingId: String(listingId) })}>
      <View style={styles.page}>
        <View style={styles.picture}>
          <Picture aria-hidden width="100%" height={PICTURE_HEIGHT} />
        </View>
        <Typography role="heading" variant="title" size="lg" weight="bold" style={styles.centred}>
          {poolPassesIntro.title}
        </Typography>
        <PoolPassesSteps />
        <Button size="lg" buttonStyle="capsule" onPress={start} style={styles.button}>
          {poolPassesIntro.cta}
        </Button>
        <PoolPassesFaqSection />
      </View>
    </ScreenLayout>
  );
}

/**
 * Used for both the drawing and its frame, which have to agree for the picture to fill the frame.
 * It may stand below the component because it is read only on render, after the module has been
 * evaluated.
 */
const PICTURE_HEIGHT = 280;

const { title, items } = poolPassesIntro.howItWorks;

/**
 * The texts double as keys, so no two steps may read the same. The badges count from 1, while the
 * index starts at 0.
 */
const PoolPassesSteps = () => (
  <View style={styles.steps}>
    <Typography role="heading" size="sm" weight="bold" letterSpacing={0.8} color="accent-500">
      {title.toUpperCase()}
    </Typography>
    <View role="list" style={styles.steps}>
      {items.map((text, index) => (
        <View key={text} role="listitem" style={styles.step}>
          <CircleBadge>{index + 1}</CircleBadge>
          <Typography style={styles.text}>{text}</Typography>
        </View>
      ))}
    </View>
  </View>
);

/**
 * `overflow` on `picture` clips the drawing to the rounded corners. `flex` on `text` limits it to
 * the room beside the badge, so that long steps wrap there.
 */
const styles = StyleSheet.create({
  page: {
    gap: presets[4],
    paddingBottom: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  picture: {
    height: PICTURE_HEIGHT,
    borderRadius: 30,
    overflow: 'hidden',
    backgroundColor: colors['accent-200'],
  },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'center', minWidth: 220 },
  steps: { gap: presets[3] },
  step: { flexDirection: 'row', alignItems: 'flex-start', gap: presets[3] },
  text: { flex: 1, marginTop: presets[1] },
});

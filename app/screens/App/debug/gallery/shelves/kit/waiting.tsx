/*
 * Shows what a user sees while something is loading, running, failing or empty. The exported list
 * ties each entry to a demo; those that need neither state nor a second example are written
 * inline. Where a demo has to change, WithValue holds a flag or a step that a button moves on. The
 * loaders that cover the app go through Request, which mounts them for a fixed time and then takes
 * them away. Two pairs of components share a name, so the thin bar and the overlay loader are
 * imported under aliases.
 */
import { colors, presets, radius, Text } from 'korvane';
import { type ReactNode, useEffect, useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import {
  BubbleTail,
  Button,
  DotsLoader,
  FullScreenLoader,
  ListNotice,
  Loader,
  LoadFailure,
  LoadingText,
  ProgressBar,
  ProgressIndicator,
  Row,
  SkeletonLoader,
  TypingIndicator,
} from '@/components';
import { ProgressBar as ThinProgressBar } from '@/components/indicators/thin/ProgressBar';
import { Loader as OverlayLoader } from '@/components/loader/overlay/Loader';
import { PictureRowLoading } from '@/components/loader/PictureRowLoading';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

const from = '@/components';

/**
 * Function declarations are hoisted, so the demos can be named here ahead of their bodies.
 * Constants such as MARKERS and styles are not, but they are read only when a demo renders, after
 * the whole module has run.
 */
export const waiting: Exhibit[] = [
  {
    name: 'DotsLoader, FullScreenLoader',
    from,
    use: 'The usual small loader, in a card, a list or a screen.',
    Demo: DotsDemo,
  },
  {
    name: 'SkeletonLoader, LoadingText',
    from,
    use: 'The shape of what is loading. All of them pulse together.',
    Demo: SkeletonDemo,
  },
  {
    name: 'PictureRowLoading',
    from: '@/components/loader/PictureRowLoading',
    use: 'A row of a list that is on its way: a picture and two lines.',
    Demo: () => <PictureRowLoading pictureSize={48} widths={['50%', '75%']} />,
  },
  {
    name: 'LoadFailure',
    from,
    use: 'A part of a screen that did not load, and the way to ask again.',
    // The retry callback is empty: no request stands behind this example, so it stays in its
    // failed state.
    Demo: () => <LoadFailure message="We couldn't load the free times." onRetry={() => {}} />,
  },
  {
    name: 'ListNotice',
    from,
    use: "In a long list's place, when there is nothing to list.",
    Demo: () => (
      <ListNotice picture="EmptyChat" title="No messages yet!" action="Explore Lagunex" onPress={() => {}} />
    ),
  },
  {
    name: 'Loader',
    from,
    use: 'Blocks the app, the back button too, while a request runs.',
    Demo: LoaderDemo,
  },
  {
    name: 'Loader (overlay)',
    from: '@/components/loader/overlay/Loader',
    use: 'Covers the window from inside a screen.',
    Demo: OverlayLoaderDemo,
  },
  {
    name: 'ProgressBar, ProgressIndicator',
    from,
    use: 'How far something has come, in percent or in steps.',
    Demo: ProgressDemo,
  },
  {
    name: 'ProgressBar (thin)',
    from: '@/components/indicators/thin/ProgressBar',
    use: 'A plain line of progress.',
    Demo: ThinProgressDemo,
  },
  {
    name: 'TypingIndicator, BubbleTail',
    from,
    use: 'The other side is typing; the tail of any chat bubble.',
    Demo: ChatDemo,
  },
];

/**
 * The three loaders differ only in the props passed, the first passing none to show the defaults.
 * FullScreenLoader gets a box 96 high to fill, in place of a real screen.
 */
function DotsDemo() {
  return (
    <>
      <Specimen caption="size, height, dotCount, dotColor">
        <Row justify="space-between" style={styles.headroom}>
          <DotsLoader />
          <DotsLoader size={8} height={8} dotColor={colors['dark-blue']} />
          <DotsLoader size={5} height={5} dotCount={3} />
        </Row>
      </Specimen>
      <Specimen caption="FullScreenLoader">
        <View style={styles.screen}>
          <FullScreenLoader />
        </View>
      </Specimen>
    </>
  );
}

/**
 * One flag drives the picture and both texts, so they switch together. It starts as true, to show
 * the placeholders first. The water colour is added only once loading is false; until then the
 * style array holds `false`, which React Native skips.
 */
function SkeletonDemo() {
  return (
    <WithValue initial={true}>
      {(loading, setLoading) => (
        <Specimen>
          <View style={[styles.picture, !loading && styles.water]}>
            <SkeletonLoader visible={loading} width="100%" height="100%" />
          </View>
          <LoadingText loading={loading} preset="title-3">
            Palm Springs oasis
          </LoadingText>
          <LoadingText loading={loading} loaderWidth={120} color="secondary">
            {loading ? '' : '$45 an hour'}
          </LoadingText>
          <Button
            preset="smallLightBlue"
            text={loading ? 'Finish loading' : 'Load again'}
            onPress={() => setLoading(!loading)}
          />
        </Specimen>
      )}
    </WithValue>
  );
}

/**
 * `loading` is fixed to true on all three, so they never turn themselves off. They go away because
 * Request unmounts them.
 */
function LoaderDemo() {
  return (
    <Specimen row>
      <Request label="White page">
        <Loader loading />
      </Request>
      <Request label="Veil">
        <Loader loading transparent activityIndicatorColor={colors['dark-blue']} />
      </Request>
      <Request label="With a caption">
        <Loader loading transparent loadingText="Upload in progress - this may take a minute" />
      </Request>
    </Specimen>
  );
}

/**
 * Long enough to look at a loader, and also how long the app stays covered, since these demos
 * offer no other way out.
 */
const REQUEST_MS = 2000;

/** Plays a request: a press shows the children until it is over. */
function Request({ label, children }: { label: string; children: ReactNode }) {
  // True from the press until the timer fires. The children are mounted only during that time.
  const [running, setRunning] = useState(false);

  // Runs again only when `running` changes. A second press during the two seconds sets true over
  // true, so it neither restarts nor lengthens the wait.
  useEffect(() => {
    // Covers the first render and the one after the timer has fired; without it the timer would
    // also start with nothing to end.
    if (!running) return;
    const timer = setTimeout(() => setRunning(false), REQUEST_MS);
    // Clears the timer if the demo is closed early, so that it doesn't set state on a component
    // that is gone.
    return () => clearTimeout(timer);
  }, [running]);

  return (
    <>
      <Button preset="smallLightBlue" text={label} onPress={() => setRunning(true)} />
      {running && children}
    </>
  );
}

/**
 * Each key serves as button label and React key, each value as the loader's props. 'At rest'
 * leaves out `loading`, to show the overlay when it isn't asked to load.
 */
const OVERLAYS = {
  'White overlay': { loading: true },
  'Veil overlay': { loading: true, transparent: true },
  'At rest': { transparent: true },
};

/**
 * The Modal is transparent so that the gallery can show through wherever the overlay doesn't
 * paint. It has no close handler and disappears when Request unmounts it after 2000 ms.
 */
function OverlayLoaderDemo() {
  return (
    <Specimen row>
      {Object.entries(OVERLAYS).map(([label, props]) => (
        <Request key={label} label={label}>
          {/* Stands in for the root of a screen. */}
          <Modal transparent aria-label="Overlay">
            <OverlayLoader {...props} />
          </Modal>
        </Request>
      ))}
    </Specimen>
  );
}

/**
 * The positions equal the progress that ProgressDemo reaches at steps 2 and 4, as 2 * 20 = 40 and
 * 4 * 20 = 80.
 */
const MARKERS = [
  { position: 40, color: colors['yellow-500'] },
  { position: 80, color: colors['green-500'] },
];

/**
 * One step from 0 to 5 feeds both kinds of indicator. ProgressBar gets it as a percentage, so the
 * initial 3 becomes 60, while ProgressIndicator takes 3 of 5 as it is. After 5, (5 + 1) % 6 gives
 * 0 and the round starts again; a different total means changing the 20, the 5 and the 6 together.
 */
function ProgressDemo() {
  return (
    <WithValue initial={3}>
      {(step, setStep) => (
        <>
          <Specimen caption="ProgressBar; with overrideBarColor and markers">
            <ProgressBar progress={step * 20} />
            <ProgressBar progress={step * 20} overrideBarColor={colors['accent-400']} markers={MARKERS} />
          </Specimen>
          <Specimen caption="ProgressIndicator">
            <ProgressIndicator progress={step} total={5} />
          </Specimen>
          <Button preset="smallLightBlue" text="Next step" onPress={() => setStep((step + 1) % 6)} />
        </>
      )}
    </WithValue>
  );
}

function ThinProgressDemo() {
  return (
    <Specimen caption="progress: 0, 60">
      <ThinProgressBar progress={0} />
      <ThinProgressBar progress={60} />
    </Specimen>
  );
}

function ChatDemo() {
  return (
    <View style={styles.chat}>
      <View style={styles.ownMessage}>
        <BubbleTail direction="right" color={colors['accent-500']} />
        <Text color="white">Is the pool heated?</Text>
      </View>
      <TypingIndicator />
    </View>
  );
}

/**
 * `picture` hides its overflow so that the skeleton filling it is cut to the rounded corners. In
 * `ownMessage` the lower right corner is tighter, 8 against 18, on the side the tail points to.
 */
const styles = StyleSheet.create({
  headroom: { paddingTop: presets[3] },
  screen: { height: 96, borderRadius: radius.lg, backgroundColor: colors['background-secondary'] },
  picture: { height: 120, overflow: 'hidden', borderRadius: radius.lg },
  water: { backgroundColor: colors['accent-200'] },
  chat: { gap: presets[2], paddingHorizontal: presets[2] },
  ownMessage: {
    alignSelf: 'flex-end',
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
    borderRadius: 18,
    borderBottomRightRadius: 8,
    backgroundColor: colors['background-accent'],
  },
});

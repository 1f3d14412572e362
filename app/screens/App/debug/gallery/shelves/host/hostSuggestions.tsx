/*
 * Shows the suggestions and seasonal news that a host may be given, along with the duck animation.
 * The card decks and ducks are simply drawn, while the two seasonal flows stay closed until a
 * button opens them through a ref.
 */
import { Button, radius } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { DuckAnimation } from '@/components/motion/DuckAnimation';
import { SpringReleaseIntroBottomSheet } from '@/domain/hosting/seasonal/SpringReleaseIntroBottomSheet';
import { WorldCupFlow, type WorldCupFlowHandle } from '@/domain/hosting/seasonal/WorldCupFlow';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithSheet } from '@/screens/App/debug/gallery/shelves/kit/sheetContents';
import type { MaximizeCardItem } from '@/screens/App/host/manage-listing/hub/MaximizeListingCard';
import { MaximizeYourListing } from '@/screens/App/host/manage-listing/hub/MaximizeYourListing';

export const hostSuggestions: Exhibit[] = [
  {
    name: 'MaximizeYourListing',
    from: '@/screens/App/host/manage-listing/hub/MaximizeYourListing',
    use: 'A deck of suggestions, to swipe through. The server picks the cards of the hub.',
    Demo: Decks,
  },
  {
    name: 'WorldCupFlow',
    from: '@/domain/hosting/seasonal/WorldCupFlow',
    use: 'Invites a host to a collection, and asks what their place has. It saves only for a host.',
    Demo: WorldCupDemo,
  },
  {
    name: 'SpringReleaseIntroBottomSheet',
    from: '@/domain/hosting/seasonal/SpringReleaseIntroBottomSheet',
    use: 'Tells hosts what the year has brought them.',
    Demo: ReleaseDemo,
  },
  {
    name: 'DuckAnimation',
    from: '@/components/motion/DuckAnimation',
    use: 'Our duck on the water, in a square of any size. It rests for whom motion disturbs.',
    Demo: Ducks,
  },
];

/**
 * The order matters, since the decks take their cards from the front: the first one must make
 * sense alone, and a card added at the end stays unseen until a deck asks for more than four.
 */
const CARDS: MaximizeCardItem[] = [
  {
    id: 'score',
    visual: 'VextaScore',
    score: 72,
    title: 'Good, and nearly great',
    description: 'Three more photos would help guests to decide.',
  },
  { id: 'duck', visual: 'Duck', title: 'New for hosts', description: 'See what has changed.' },
  {
    id: 'ball',
    visual: 'SoccerBall',
    title: 'Show the World Cup',
    description: 'Join the collection of spaces where guests watch the games together.',
  },
  { id: 'plain', visual: '', title: 'Say hello', description: 'Write the greeting that guests read first.' },
];

/**
 * Draws the same cards as decks of one, two and four. A count of 2 gives 'score' and 'duck'.
 */
function Decks() {
  return [1, 2, 4].map((count) => (
    <Specimen key={count} caption={`${count} of items`}>
      <MaximizeYourListing items={CARDS.slice(0, count)} />
    </Specimen>
  ));
}

/**
 * `WithSheet` supplies the ref and the sheet attaches to it, so the handler can close the very
 * sheet it is called from. The optional call does nothing while no sheet is attached.
 */
function ReleaseDemo() {
  return (
    <WithSheet label="Host release">
      {(sheet) => (
        <SpringReleaseIntroBottomSheet ref={sheet} onSeeAllUpdates={() => sheet.current?.dismiss()} />
      )}
    </WithSheet>
  );
}

/**
 * The animation gets no size of its own; the square tile around it sets the size, here 42 and 128.
 */
function Ducks() {
  return (
    <Specimen row>
      {[42, 128].map((size) => (
        <View key={size} style={[styles.tile, { width: size, height: size }]}>
          <DuckAnimation />
        </View>
      ))}
    </Specimen>
  );
}

/**
 * The flow is rendered from the start, beside its button, because its ref is null until it is
 * mounted and a press would then do nothing.
 */
function WorldCupDemo() {
  const flow = useRef<WorldCupFlowHandle>(null);
  return (
    <>
      <Button size="sm" variant="secondary" onPress={() => flow.current?.presentIntro()}>
        World Cup
      </Button>
      <WorldCupFlow ref={flow} />
    </>
  );
}

/**
 * The corners round the duck only because `overflow` clips what the tile contains.
 */
const styles = StyleSheet.create({
  tile: { borderRadius: radius.md, overflow: 'hidden' },
});

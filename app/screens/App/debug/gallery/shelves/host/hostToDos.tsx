/*
 * Shows a host's to-dos as a row and as single cards, and the menu of a listing's editors. `STEPS`
 * turns short rows into full steps, using the title as id and the position as order, and both
 * to-do demos draw from it. Titles therefore have to be unique, as they end up as React keys.
 */
import { colors, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SectionList } from '@/domain/hosting/menu/SectionList';
import { StepCard } from '@/domain/hosting/to-dos/StepCard';
import { StepsList } from '@/domain/hosting/to-dos/StepsList';
import type { PostOnboardingStep } from '@/domain/hosting/to-dos/toDoDocuments';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

export const hostToDos: Exhibit[] = [
  {
    name: 'StepsList',
    from: '@/domain/hosting/to-dos/StepsList',
    use: 'What a host has to do for a listing, as a row of cards that lead there.',
    Demo: Lists,
  },
  {
    name: 'StepCard',
    from: '@/domain/hosting/to-dos/StepCard',
    use: 'One of these to-dos, open and done.',
    Demo: Cards,
  },
  {
    name: 'SectionList',
    from: '@/domain/hosting/menu/SectionList',
    use: 'A menu of a listing’s editors, whose rows tell what is new and what to look at again.',
    Demo: Menu,
  },
];

/** The app knows no screens for these made-up steps, so a press leads nowhere. */
const STEPS = [
  ['PhotoUpload', 'Add more photos', 'Show the pool *by day and at night*.', false],
  ['House', 'Explain the way in', 'Which gate, and which code?', true],
  ['Star', 'List your amenities', 'Guests *search for them* by name.', false],
].map(
  ([icon, title, description, isCompleted], order) =>
    ({
      id: `${title}`,
      listingId: '0',
      postOnboardingStepId: `${title}`,
      isCompleted,
      postOnboardingStep: { id: `${title}`, name: '', icon, title, description, isDisplayed: true, order },
    }) as PostOnboardingStep,
);

/**
 * Both versions get the same steps, so the only difference between them is `isLoading`. Its value
 * is turned into a string to serve as key.
 */
function Lists() {
  return [false, true].map((isLoading) => (
    <Specimen key={`${isLoading}`} caption={isLoading ? 'isLoading' : 'On deep water'}>
      <View style={styles.band}>
        <StepsList isLoading={isLoading} steps={STEPS} />
      </View>
    </Specimen>
  ));
}

/**
 * Each row shows one state: new, to be looked at again, with a description, and awaited. The last
 * has a label but no icon.
 */
function Menu() {
  return (
    <View style={styles.menu}>
      <SectionList
        listingId="0"
        data={[
          {
            title: 'Listing info',
            titleRight: 'Preview listing',
            data: [
              { label: 'Set up Passes', icon: 'PassesColored', isNew: true },
              { label: 'Guests', icon: 'CheckedUser', isReview: true },
              { label: 'Price', icon: 'DollarOutlined', description: 'Manage your listing’s prices' },
              { label: 'Not known yet', isAwaited: true },
            ],
          },
        ]}
      />
    </View>
  );
}

/**
 * The first two steps are enough to show both states, as the first is open and the second
 * completed; reordering `STEPS` could lose one of them. The coloured band is left out in
 * `singleListingMode`, where the `false &&` yields a style that React Native ignores.
 */
function Cards() {
  return [false, true].map((singleListingMode) => (
    <Specimen
      key={`${singleListingMode}`}
      caption={singleListingMode ? 'singleListingMode' : 'On deep water'}
    >
      <View style={[styles.cards, !singleListingMode && styles.band]}>
        {STEPS.slice(0, 2).map(({ id, isCompleted, postOnboardingStep: { title, description, icon } }) => (
          <StepCard
            key={id}
            title={title}
            description={description}
            icon={icon}
            isCompleted={isCompleted}
            singleListingMode={singleListingMode}
            onPress={() => {}}
          />
        ))}
      </View>
    </Specimen>
  ));
}

/**
 * The menu has a fixed height, so its list is bounded within the page. On the cards, `band` adds
 * only the colour, since its vertical padding equals the one that `cards` already sets.
 */
const styles = StyleSheet.create({
  menu: { height: 330 },
  cards: { gap: presets[3], padding: presets[3] },
  band: { paddingVertical: presets[3], backgroundColor: colors['accent-600'] },
});

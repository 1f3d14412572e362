/*
 * Shows a host the passes of one listing as a sideways row of cards, and leads from a card to the
 * editor of its pass. The outer component keys the inner one by listing; the inner one waits for
 * the pass forms, the listing's basics and the other passes, then shows a skeleton, a failure with
 * a retry, or the content. The carousel gets the forms and the country from it and hands the
 * chosen form back, whose type becomes a route parameter. The list and the dots beneath it both
 * follow the one index that the dots' hook keeps.
 */
import { colors, MIN_TARGET, PassSelectionCard, poolPassesSelection, presets, Touchable } from 'korvane';
import { useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing, LagunexSvg, LoadFailure, ScreenLayout } from '@/components';
import { ManageGuestsFilter } from '@/core/enums/manage';
import { PassState } from '@/core/enums/passes';
import { Localization } from '@/core/localization/Localization';
import type { ScreenProps } from '@/core/navigation/routes';
import { useListingBasics } from '@/domain/hosting/selected-listing/useListingBasics';
import { NoPassesByTheDay } from '@/domain/passes/host/NoPassesByTheDay';
import { OtherPasses } from '@/domain/passes/host/OtherPasses';
import { PassesRow } from '@/domain/passes/host/PassesRow';
import { passPerks } from '@/domain/passes/host/passPerks';
import { useOtherPasses } from '@/domain/passes/host/useOtherPasses';
import { toPassSelectionCardType } from '@/domain/passes/kinds/passKindRules';
import type { PassForm } from '@/screens/App/host/pool-passes/passFormDocuments';
import { PoolPassesSkeleton } from './PoolPassesSkeleton';
import { ctaForPass, hasLaunchedPass } from './selection/ctaForPass';
import { PoolPassesSelectionDots } from './selection/PoolPassesSelectionDots';
import { usePoolPassesSelectionDots } from './selection/usePoolPassesSelectionDots';
import { usePassForms } from './usePassForms';

/**
 * Declaration merging adds the parameters to the shared table of routes, which is what lets
 * `ScreenProps` accept this route's name. The id can be a number or a string, so it is turned into
 * a string where another route is given it.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PoolPassesSelection: { listingId: number | string };
  }
}

type Props = ScreenProps<'PoolPassesSelection'>;

/**
 * A new key mounts the screen afresh for another listing, so that state such as `isAwaiting`
 * doesn't pass from one listing to the next.
 */
export const PoolPassesSelectionScreen = (props: Props) => (
  <PoolPassesSelection key={props.route.params.listingId} {...props} />
);

/** The passes that a listing can sell, on sale or not. */
function PoolPassesSelection({ navigation, route }: Props) {
  const { listingId } = route.params;
  const { forms, loading, retry } = usePassForms(listingId);
  const basics = useListingBasics(listingId);
  const otherPasses = useOtherPasses(listingId, 'newer');
  // Awaited at first, or the rows would push the cards from under a finger.
  const [isAwaiting, setIsAwaiting] = useState(true);
  // Set while rendering, so React renders again before anything is drawn. It goes from true to
  // false once and never back, so it can't loop, and a later load of the other passes doesn't
  // bring the skeleton back.
  if (isAwaiting && !otherPasses.isLoading) setIsAwaiting(false);
  // True for an empty list and also for one that hasn't arrived, so the content below checks
  // `forms` as well.
  const hasNoChoice = !forms?.length;
  // The country decides the currency. Without cards there is nothing to price, and the country
  // isn't waited for.
  const isPriceable = !!basics.countryCode || hasNoChoice;
  // Forms already at hand stay in view during a reload. A country that is missing because its
  // request failed gets past this check, to end in the failure message instead of an endless
  // skeleton.
  if ((loading && hasNoChoice) || isAwaiting || !(isPriceable || basics.hasFailed))
    return <PoolPassesSkeleton />;

  // With forms at hand, only the missing country can have caused the failure, so only the basics
  // are asked for again.
  const reload = () => (forms ? basics.retry() : retry());
  // The check for an empty list comes first, so `hasLaunchedPass` gets at least one form.
  const isMyPasses = hasNoChoice || hasLaunchedPass(forms);

  // The help button replaces this screen with the intro, so going back from there doesn't return
  // here.
  return (
    <ScreenLayout
      title={isMyPasses ? poolPassesSelection.titleLaunchedAlready : poolPassesSelection.title}
      titleWeightOverride="bold"
      right={<HeaderHelpButton onPress={() => navigation.replace('PoolPassesIntro', { listingId })} />}
      backgroundColor="background-secondary"
      error={!forms || !isPriceable}
      errorComponent={<LoadFailure message="We couldn't load your passes." onRetry={reload} />}
    >
      {forms && (
        <OtherPasses listingId={listingId} family="newer" isUntitled={isMyPasses} style={styles.others} />
      )}
      {!hasNoChoice && (
        <PassCarousel
          forms={forms}
          countryCode={basics.countryCode}
          onChoose={({ type }) => navigation.navigate('PoolPassesEdit', { listingId, passType: type })}
        />
      )}
      {forms && hasNoChoice && otherPasses.hasOwn && (
        <View style={styles.others}>
          <PassesRow
            icon="TabProfile"
            label="Passholders"
            onPress={() =>
              navigation.navigate('ManageGuests', {
                initialFilter: ManageGuestsFilter.PassHolders,
                listingId: `${listingId}`,
              })
            }
          />
        </View>
      )}
      {forms && hasNoChoice && <NoPassesByTheDay listingId={listingId} />}
    </ScreenLayout>
  );
}

/**
 * The icon has no words, so the label names the button for a screen reader. The touch area is
 * larger than the drawing.
 */
const HeaderHelpButton = ({ onPress }: { onPress(): void }) => (
  <Touchable aria-label="How passes work" onPress={onPress} style={styles.button}>
    <LagunexSvg icon="HelpCenter" width={24} height={24} color={colors['accent-500']} />
  </Touchable>
);

/**
 * Used both between the cards and in the snap interval. If the two differed, each swipe would stop
 * further from the card's edge.
 */
const GAP = 20;

type PassCarouselProps = {
  forms: readonly PassForm[];
  countryCode?: string;
  onChoose(form: PassForm): void;
};

/** A card for each kind of pass, side by side. */
function PassCarousel({ forms, countryCode, onChoose }: PassCarouselProps) {
  const { width } = useWindowDimensions();
  // A window narrower than its two margins would give a negative width, hence the floor of 0.
  const cardWidth = Math.max(0, width - 2 * horizontalSpacing.midLarge);
  const itemCount = forms.length;
  // One stop is a card and the gap after it: cards 300 wide start at 0, 320 and 640.
  const { activeIndex, cardsScrollRef, cardsScrollProps, scrollToCard } =
    usePoolPassesSelectionDots<PassForm>({ itemCount, snapInterval: cardWidth + GAP });
  // Worked out from the whole list, because the words on one card's button also depend on the
  // other passes.
  const hasLaunched = hasLaunchedPass(forms);

  const drawCard = (form: PassForm) => (
    <View style={[styles.card, { width: cardWidth }]}>
      <PassSelectionCard
        passName={form.name}
        type={toPassSelectionCardType(form.type)}
        monthlyCost={`${Localization(countryCode).formatCurrency(form.monthlyPricing)}${poolPassesSelection.priceSuffix}`}
        launched={form.state === PassState.ACTIVE}
        perks={passPerks(form)}
        passHours={form.hoursPerMonth}
        border="shadow"
        ctaCopy={ctaForPass(form, hasLaunched)}
        onCta={() => onChoose(form)}
      />
    </View>
  );

  // The props named after the spread win over those from the hook. Keys are pass types, so the
  // list must hold no more than one form of a type. All the cards are rendered at the start, and a
  // single card can't be scrolled.
  return (
    <>
      <Animated.FlatList
        {...cardsScrollProps}
        ref={cardsScrollRef}
        role="group"
        aria-label="Passes"
        scrollEnabled={itemCount > 1}
        scrollEventThrottle={32}
        data={forms}
        keyExtractor={({ type }) => type}
        renderItem={({ item }) => drawCard(item)}
        initialNumToRender={itemCount}
        contentContainerStyle={styles.cards}
        style={styles.carousel}
      />
      <PoolPassesSelectionDots itemCount={itemCount} activeIndex={activeIndex} onDotPress={scrollToCard} />
    </>
  );
}

/**
 * Without `flexGrow: 0` the horizontal list would take all the free height. Kept to the height of
 * its cards, it is centred by the auto margins.
 */
const styles = StyleSheet.create({
  button: {
    width: MIN_TARGET,
    height: MIN_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
  others: { paddingTop: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  carousel: { flexGrow: 0, marginVertical: 'auto' },
  cards: {
    gap: GAP,
    paddingTop: presets[2],
    paddingBottom: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  card: { flexGrow: 1 },
});

/*
 * Shows a score's rating as a pill and, on a press, a bottom sheet that explains it. The pill and
 * the sheet are joined only by a ref: the press presents the sheet, and the explanation inside
 * gets a callback that dismisses it. The wording comes from hostAnalyticsConstants, looked up by
 * score type and then worked out from score and rating. The sheet's button leads to the editor for
 * the selected listing, which is read from the host analytics store and not passed in as a prop.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, Button, horizontalSpacing, LagunexSvg, type SheetHandle } from '@/components';
import { SheetScroll } from '@/components/sheet/parts/SheetScroll';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { openPhotos, openPrices } from '@/domain/hosting/tips/tipDestinations';
import { listingDetailsForTipsAndPerformance } from '@/domain/listings/tipDocuments';
import ScoresArticle from '@/screens/App/host/analytics/performance/assets/scores-article.svg';
import { hostAnalyticsConstants } from './hostAnalyticsConstants';
import { PillButton } from './PillButton';
import { getPillColor, type Rating, ratingWord } from './ratings';
import type { ScoreInfoType } from './ScoreInfoType';

type Props = { name?: string; score?: number | null; rating?: Rating; type: ScoreInfoType };

/** The rating of a score. A press tells what it means and how to raise it. */
export function PerformanceRatingScore({ name, score, rating, type }: Props) {
  // Whether the sheet is open isn't held in React state here; it is presented and dismissed
  // through this handle. The optional calls do nothing while the handle is still null.
  const sheet = useRef<SheetHandle>(null);
  const { title, ctaTitle } = hostAnalyticsConstants.performanceScoreInfo[type];
  // Worked out here as well as in ScoreExplanation because the first snap point depends on it.
  // PHOTOS rated POOR has the button "Manage my photos" and opens at 75%; rated GREAT it has none
  // and opens at 60%, as do the types without a ctaTitle.
  const hasButton = !!ctaTitle?.(score, rating);

  return (
    <>
      <PillButton accessibilityLabel={name} rating={rating} onPress={() => sheet.current?.present()} />
      <BottomSheet
        isModal
        forwardRef={sheet}
        snapPoints={[hasButton ? '75%' : '60%', '95%']}
        backdropBehavior="close"
        dismissPreset="rightX"
        accessibilityLabel={title(score, rating).replace('\n', ' ')}
      >
        <ScoreExplanation
          type={type}
          score={score}
          rating={rating}
          onClose={() => sheet.current?.dismiss()}
        />
      </BottomSheet>
    </>
  );
}

type ScoreExplanationProps = { type: ScoreInfoType; score?: number | null; rating?: Rating; onClose(): void };

/**
 * The content of the sheet. It takes its texts from the same entry as the sheet's accessibility
 * label, so the heading and the label say the same, apart from the line break that the label
 * replaces with a space.
 */
function ScoreExplanation({ type, score, rating, onClose }: ScoreExplanationProps) {
  const { navigate } = useAppNavigation();
  const openEditor = useScoreEditor(type);
  const { title, description, ctaTitle, guideLinkTitle, guideLinkUrl } =
    hostAnalyticsConstants.performanceScoreInfo[type];
  // Undefined both for a type that has no ctaTitle and for a GREAT rating, and then no button is
  // drawn.
  const button = ctaTitle?.(score, rating);

  // Returns a press handler instead of acting at once, so it can be called while rendering. The
  // sheet is dismissed before the next screen opens, or it could stay above that screen.
  const leaveFor = (open: () => void) => () => {
    onClose();
    open();
  };

  return (
    <SheetScroll contentContainerStyle={styles.body}>
      <Text role="heading" preset="title-3">
        {title(score, rating)}
      </Text>
      <View style={[styles.pill, { backgroundColor: getPillColor(rating) }]}>
        <Text preset="subheadline-small" weight="bold" color="text-on-accent">
          {ratingWord(rating) ?? 'No score'}
        </Text>
      </View>
      <Text color="secondary">{description(score, rating)}</Text>
      {button && (
        <Button
          preset="fullWidthPrimary"
          text={button}
          onPress={leaveFor(openEditor)}
          style={styles.button}
        />
      )}
      <View style={styles.line} />
      <Text preset="subheadline">To learn how we calculate scores, read this article!</Text>
      <Touchable
        role="link"
        onPress={leaveFor(() => navigate('WebViewComponent', { url: guideLinkUrl }))}
        style={styles.article}
      >
        <ScoresArticle aria-hidden width={45} height={45} />
        <Text preset="subheadline" weight="bold" color="text-on-accent" style={styles.articleTitle}>
          {guideLinkTitle}
        </Text>
        <LagunexSvg icon="ChevronRight" color={colors.white} />
      </Touchable>
    </SheetScroll>
  );
}

/** Opens where the host can raise a score of the selected listing. */
function useScoreEditor(type: ScoreInfoType) {
  const { navigate } = useAppNavigation();
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId);
  // Only the price editor needs listing details, so the query is skipped for the other types.
  // Number(null) would be 0; the skip on a missing listingId keeps that id from being requested.
  const { data } = useQuery(listingDetailsForTipsAndPerformance, {
    variables: { id: Number(listingId) },
    skip: !listingId || type !== 'PRICE',
    context: ownErrors.context,
  });

  // The handler works with the listing and data of the latest render. If prices are opened before
  // the query has answered, openPrices gets undefined as its second argument. The three hosting
  // types match no branch and do nothing, which fits their having no button.
  return () => {
    if (!listingId) return;
    if (type === 'PRICE') openPrices(listingId, data?.myPool);
    if (type === 'PHOTOS') openPhotos(listingId);
    if (type === 'AVAILABILITY')
      navigate('ManagePoolAvailabilityScreen', {
        poolId: listingId,
        listingId,
        enteredFrom: 'performanceScores',
      });
  };
}

const styles = StyleSheet.create({
  body: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[5] },
  pill: {
    alignSelf: 'flex-start',
    paddingVertical: presets[1],
    paddingHorizontal: presets[3],
    borderRadius: radius.full,
  },
  button: { marginTop: presets[1] },
  line: { height: 1, marginTop: presets[1], backgroundColor: colors['border-secondary'] },
  article: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['dark-blue'],
  },
  articleTitle: { flex: 1 },
});

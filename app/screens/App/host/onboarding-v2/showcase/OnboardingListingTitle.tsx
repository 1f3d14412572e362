/*
 * Draws the third of four steps, in which the host titles the listing beneath its cover photo. Two
 * queries run side by side: the one for the cover feeds the picture, while the saved texts go
 * through useTextStep to the frame and the field. A slow or failed cover therefore doesn't reach
 * the text logic.
 */
import { colors, presets } from 'korvane';
import { Image, StyleSheet, View } from 'react-native';
import { useIsTyping } from '@/components/frames/useIsTyping';
import { poolDefaultImage } from '@/components/image/poolDefaultImage';
import { ResponsiveImageV2 } from '@/components/image/ResponsiveImageV2';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { moderateScale } from '@/components/theme/scaling';
import { useIsSmallScreen } from '@/components/utils/device/useIsSmallScreen';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { StepFrame } from '@/domain/listing-onboarding/frame/StepFrame';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { goBackPastAssistant } from '@/domain/listing-onboarding/steps/goBackPastAssistant';
import {
  getListingSavedTitleAndDescription,
  serverListingCoverImageQuery,
} from '@/domain/listing-texts/listingTextDocuments';
import { TextFieldSkeleton } from '@/domain/listing-texts/TextFieldSkeleton';
import { TitleInput } from '@/domain/listing-texts/TitleInput';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { useTextStep } from './useTextStep';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_ListingTitle: OnboardingStepParams | undefined;
  }
}

function ListingTitle({ listingId }: ListingStepProps) {
  const isTyping = useIsTyping();
  const id = Number(listingId);
  // Holds back both queries, whose id would be NaN without a listing.
  const skip = listingId === undefined;

  const cover = useFormQuery(serverListingCoverImageQuery, { variables: { id }, skip });
  // The fallback for listingId is there for the types. It is used only when listingId is
  // undefined, and then the query is skipped.
  const stored = useFormQuery(getListingSavedTitleAndDescription, {
    variables: { id, input: { listingId: listingId ?? '' } },
    skip,
  });
  // Looks for the image marked as cover, wherever it stands in the list. The result is undefined
  // while loading, after a failure and if no image is marked, and CoverPhoto tells these cases
  // apart by isLoading.
  const coverUrl = cover.data?.poolPublic?.images?.find((image) => image?.cover)?.url;

  const { skeleton, frameProps, fieldProps } = useTextStep({
    part: 'title',
    screenName: OnboardingScreenName.V2_ListingTitle,
    listingId,
    stored,
    // A listing keeps its title as name, so "Sunny pool" becomes { name: "Sunny pool" }.
    toTexts: (name) => ({ name }),
    mostRewrites: 2,
  });

  // The skeleton of the frame repeats the card with a loading cover, so that the layout stays much
  // the same when the content arrives. As handleBack follows the spread, it wins over one from
  // frameProps.
  return (
    <StepFrame
      {...frameProps}
      title="Give your listing a title"
      subtitle="Here’s a suggestion, feel free to edit.  The best ones are short and sweet."
      tips={{
        expandLabel: 'Show tips for titles',
        description: 'A great title can really help you stand out! ',
      }}
      currentStep={3}
      totalSteps={4}
      handleBack={goBackPastAssistant}
      skeleton={
        <View style={styles.card}>
          <CoverPhoto url={undefined} isLoading />
          <TextFieldSkeleton part="title" />
        </View>
      }
    >
      <View style={styles.card}>
        {/* While the keyboard is open, the field needs the room. */}
        {!isTyping && <CoverPhoto url={coverUrl} isLoading={cover.loading} />}
        {skeleton || <TitleInput {...fieldProps} />}
      </View>
    </StepFrame>
  );
}

export const OnboardingListingTitle = forListing(ListingTitle);

type CoverPhotoProps = { url: string | null | undefined; isLoading: boolean };

/**
 * The order of the checks matters. A known url wins even while the query is loading again, so the
 * picture doesn't fall back to a skeleton. The default image is left for when loading has ended
 * without a url, be it for lack of a cover or after an error.
 */
function CoverPhoto({ url, isLoading }: CoverPhotoProps) {
  // Lower on a small phone, so that the title stays in sight.
  const look = [styles.photo, { height: useIsSmallScreen() ? 120 : 246 }];
  if (url) return <ResponsiveImageV2 source={url} containerStyle={look} />;
  if (isLoading) return <SkeletonLoader style={look} />;
  return <Image source={poolDefaultImage} style={look} />;
}

/**
 * Photo and card share one radius, so that their upper corners coincide.
 */
const styles = StyleSheet.create({
  card: {
    gap: presets[3],
    borderRadius: moderateScale(14),
    backgroundColor: colors.white,
  },
  photo: { width: '100%', borderRadius: moderateScale(14) },
});

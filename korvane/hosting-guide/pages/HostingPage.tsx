import { StyleSheet, View } from 'react-native';
import reachOutPicture from '../../assets/hosting-guide/hosting-01.jpg';
import confirmedPicture from '../../assets/hosting-guide/hosting-03.jpg';
import dayOfPicture from '../../assets/hosting-guide/hosting-04.jpg';
import arrivalPicture from '../../assets/hosting-guide/hosting-05.jpg';
import privacyPicture from '../../assets/hosting-guide/hosting-06.jpg';
import availablePicture from '../../assets/hosting-guide/hosting-07.jpg';
import reviewsPicture from '../../assets/hosting-guide/hosting-09.jpg';
import shopPicture from '../../assets/hosting-guide/hosting-10.jpg';
import { hostingGuideHosting as copy } from '../../copy/hosting-guide/hostingGuideHosting';
import type { GuidePageProps } from '../GuideLayout';
import { ChatBubble } from '../pieces/ChatBubble';
import { GuideCta } from '../pieces/GuideCta';
import { GuidePage } from '../pieces/GuidePage';
import { GuidePicture } from '../pieces/GuidePicture';
import { GuideTexts } from '../pieces/GuideTexts';
import { GuideTip } from '../pieces/GuideTip';
import { LinkedSentence } from '../pieces/LinkedSentence';
import { ReviewNote } from '../pieces/ReviewNote';
import { TimelinePhase } from '../pieces/TimelinePhase';
import { TipLine } from '../pieces/TipLine';

export type HostingActions = {
  onTryAutomatedResponses?(): void;
  onLagunexStoreFromTip?(): void;
  onVisitLagunexShop?(): void;
};

/** A visit from the first question to the review, along one line. */
export function HostingPage({
  onTryAutomatedResponses,
  onLagunexStoreFromTip,
  onVisitLagunexShop,
  ...page
}: GuidePageProps & HostingActions) {
  return (
    <GuidePage {...page} title={copy.hostingTitle} intro={copy.hostingIntro}>
      <View style={styles.timeline}>
        <TimelinePhase icon="chat" label={copy.hostingPhaseReachOut}>
          <GuideTexts title={copy.hostingReachOutHeading} body={copy.hostingReachOutBody} />
          <GuidePicture source={reachOutPicture}>
            <ChatBubble from="guest">{copy.hostingReachOutImageOverlay}</ChatBubble>
          </GuidePicture>
          <TipLine>{copy.hostingReachOutTip}</TipLine>
        </TimelinePhase>

        <TimelinePhase icon="confetti" label={copy.hostingPhaseConfirmed}>
          <GuideTexts title={copy.hostingConfirmedHeading} body={copy.hostingConfirmedBody} />
          <GuidePicture source={confirmedPicture}>
            <ChatBubble from="host">{copy.hostingConfirmedImageOverlay}</ChatBubble>
          </GuidePicture>
          <GuideCta onPress={onTryAutomatedResponses}>{copy.hostingTryAutomatedResponses}</GuideCta>
        </TimelinePhase>

        <TimelinePhase icon="broom" label={copy.hostingPhaseDayOf}>
          <GuideTexts title={copy.hostingDayOfHeading} body={copy.hostingDayOfBody} />
          <GuidePicture source={dayOfPicture} />
        </TimelinePhase>

        <TimelinePhase icon="hand-waving" label={copy.hostingPhaseArrival}>
          <GuideTexts title={copy.hostingArrivalHeading} body={copy.hostingArrivalBody} />
          <GuidePicture source={arrivalPicture} />
          {page.variant === 'mobile' ? (
            <TipLine>
              <LinkedSentence
                size="sm"
                before={copy.hostingArrivalTipBefore}
                link={copy.hostingArrivalTipLink}
                after={copy.hostingArrivalTipAfter}
                onLinkPress={onLagunexStoreFromTip}
              />
            </TipLine>
          ) : (
            <TipLine>{copy.hostingArrivalTip}</TipLine>
          )}
        </TimelinePhase>

        <TimelinePhase icon="sun2" label={copy.hostingPhaseDuring}>
          <GuideTexts title={copy.hostingPrivacyHeading} body={copy.hostingPrivacyBody} />
          <GuidePicture source={privacyPicture} />
          <GuideTexts title={copy.hostingAvailableHeading} body={copy.hostingAvailableBody} />
          <GuidePicture source={availablePicture} />
        </TimelinePhase>

        <TimelinePhase icon="star-thin" label={copy.hostingPhaseAfter} isLast>
          <GuideTexts title={copy.hostingReviewsHeading} body={copy.hostingReviewsBody} />
          <GuidePicture source={reviewsPicture}>
            <ReviewNote>{copy.hostingReviewsImageOverlayTitle}</ReviewNote>
          </GuidePicture>
          <GuideTexts title={copy.hostingNextBookingHeading} body={copy.hostingNextBookingBody} />
        </TimelinePhase>
      </View>

      <GuideTip
        label={copy.hostingShopTipLabel}
        title={copy.hostingShopTipTitle}
        body={copy.hostingShopTipBody}
        picture={shopPicture}
        pictureRatio="scene"
      >
        <GuideCta onTint onPress={onVisitLagunexShop}>
          {copy.hostingVisitLagunexShop}
        </GuideCta>
      </GuideTip>
    </GuidePage>
  );
}

const styles = StyleSheet.create({
  // The phases keep their own distance: the line between them must not break.
  timeline: { gap: 0 },
});

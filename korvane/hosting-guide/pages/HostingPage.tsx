import type { ReactNode } from 'react';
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
import { Icon } from '../../icons/Icon';
import type { IconName } from '../../icons/iconNames';
import { Disc } from '../../layout/Disc';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';
import { shadows } from '../../tokens/shadows';
import { asWritten, type GuidePageProps, type GuideWords } from '../GuideLayout';
import { GuideCta } from '../pieces/GuideCta';
import { GuidePage } from '../pieces/GuidePage';
import { GuidePicture, overlaidType } from '../pieces/GuidePicture';
import { GuideTexts } from '../pieces/GuideTexts';
import { GuideTip } from '../pieces/GuideTip';
import { LinkedSentence } from '../pieces/LinkedSentence';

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
  reword = asWritten,
  ...page
}: GuidePageProps & GuideWords & HostingActions) {
  return (
    <GuidePage {...page} title={copy.hostingTitle} intro={copy.hostingIntro}>
      <View style={styles.timeline}>
        <TimelinePhase icon="chat" label={copy.hostingPhaseReachOut}>
          <GuideTexts title={copy.hostingReachOutHeading} body={copy.hostingReachOutBody} />
          <GuidePicture source={reachOutPicture}>
            <ChatBubble from="guest">{reword(copy.hostingReachOutImageOverlay)}</ChatBubble>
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

/** The side of the disc at which a phase begins. */
const STOP = 36;

type TimelinePhaseProps = { icon: IconName; label: string; isLast?: boolean; children: ReactNode };

function TimelinePhase({ icon, label, isLast, children }: TimelinePhaseProps) {
  return (
    <View style={styles.phase}>
      <View style={styles.rail}>
        <Disc side={STOP} style={styles.stop}>
          <Icon name={icon} width={20} color="text-accent" />
        </Disc>
        {!isLast && <View style={styles.line} />}
      </View>
      <View style={[styles.content, isLast && styles.last]}>
        <View style={styles.label}>
          <Typography size="sm" weight="bold" color="text-accent">
            {label}
          </Typography>
        </View>
        {children}
      </View>
    </View>
  );
}

/** The sharp corner, which points at who speaks. */
const BUBBLE_TIP = 6;

type ChatBubbleProps = { from: 'guest' | 'host'; children: string };

/** A message over a picture: a guest's on the left, the host's own on the right. */
function ChatBubble({ from, children }: ChatBubbleProps) {
  return (
    <View style={[styles.bubble, styles[from]]}>
      <Typography
        {...overlaidType}
        size="sm"
        weight="semibold"
        color={from === 'host' ? 'text-on-accent' : 'text-primary'}
      >
        {children}
      </Typography>
    </View>
  );
}

function TipLine({ children }: { children: ReactNode }) {
  return (
    <View style={styles.tip}>
      <Icon name="lightbulb" width={20} color="text-warning" />
      <View style={styles.tipText}>
        {typeof children === 'string' ? <Typography size="sm">{children}</Typography> : children}
      </View>
    </View>
  );
}

const STARS = [1, 2, 3, 4, 5];

/** A five-star review over a picture. */
function ReviewNote({ children }: { children: string }) {
  return (
    <View style={styles.note}>
      <View aria-hidden style={styles.stars}>
        {STARS.map((star) => (
          <Icon key={star} name="star-filled" width={16} color="yellow-500" />
        ))}
      </View>
      <Typography {...overlaidType} weight="bold">
        {children}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  // The phases keep their own distance: the line between them must not break.
  timeline: { gap: 0 },
  phase: { flexDirection: 'row', gap: 12 },
  rail: { width: STOP, alignItems: 'center' },
  stop: { backgroundColor: colors['accent-100'] },
  line: { flex: 1, width: 2, backgroundColor: colors['accent-200'] },
  content: { flex: 1, gap: presets[3], paddingBottom: presets[6] },
  last: { paddingBottom: 0 },
  label: { minHeight: STOP, justifyContent: 'center', marginBottom: -presets[2] },
  bubble: {
    position: 'absolute',
    bottom: 12,
    maxWidth: '92%',
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: radius.lg,
    boxShadow: shadows.floating,
  },
  guest: { left: 12, borderBottomLeftRadius: BUBBLE_TIP, backgroundColor: colors['background-elevated'] },
  host: { right: 12, borderBottomRightRadius: BUBBLE_TIP, backgroundColor: colors['background-accent'] },
  tip: {
    flexDirection: 'row',
    gap: 10,
    padding: 12,
    borderRadius: radius.md,
    backgroundColor: colors['yellow-100'],
  },
  tipText: { flex: 1 },
  note: {
    position: 'absolute',
    left: presets[3],
    bottom: presets[3],
    gap: 2,
    paddingHorizontal: presets[3],
    paddingVertical: 12,
    borderRadius: radius.md,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.floating,
  },
  stars: { flexDirection: 'row', gap: 2 },
});

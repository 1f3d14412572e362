/*
 * Explains how hosting works in four illustrated steps, followed by a tip without a button. The
 * steps are a table of picture, label and title, and two of them add a body that is already an
 * element, so one loop can show plain text and a sentence with a link alike. The only action is
 * the link in the second step; the other props go to GuidePage.
 */
import { StyleSheet, View } from 'react-native';
import step1 from '../../assets/hosting-guide/welcome-step-1.jpg';
import step2 from '../../assets/hosting-guide/welcome-step-2.jpg';
import step3 from '../../assets/hosting-guide/welcome-step-3.jpg';
import step4 from '../../assets/hosting-guide/welcome-step-4.jpg';
import tipPicture from '../../assets/hosting-guide/welcome-tip.jpg';
import { hostingGuideWelcome as copy } from '../../copy/hosting-guide/hostingGuideWelcome';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';
import type { GuidePageProps } from '../GuideLayout';
import { GuideHeading } from '../pieces/GuideHeading';
import { GuidePage } from '../pieces/GuidePage';
import { GuidePicture } from '../pieces/GuidePicture';
import { GuideTip } from '../pieces/GuideTip';
import { LinkedSentence } from '../pieces/LinkedSentence';

/**
 * Used twice below, as the badge's least height and in the margin that lifts it, so the two cannot
 * drift apart.
 */
const BADGE_HEIGHT = 32;

export type WelcomeActions = { onInstantBookPress?(): void };

export function WelcomePage({ onInstantBookPress, ...page }: GuidePageProps & WelcomeActions) {
  // A body is optional: for steps one and three it is undefined and React renders nothing. Labels
  // are the React keys and must differ.
  const steps = [
    { picture: step1, label: copy.welcomeStep1Label, title: copy.welcomeStep1Title },
    {
      picture: step2,
      label: copy.welcomeStep2Label,
      title: copy.welcomeStep2Title,
      body: (
        <LinkedSentence
          color="text-secondary"
          before={copy.welcomeStep2BodyPrefix}
          link={copy.welcomeStep2InstantBook}
          after={copy.welcomeStep2BodySuffix}
          onLinkPress={onInstantBookPress}
        />
      ),
    },
    { picture: step3, label: copy.welcomeStep3Label, title: copy.welcomeStep3Title },
    {
      picture: step4,
      label: copy.welcomeStep4Label,
      title: copy.welcomeStep4Title,
      body: <Typography color="text-secondary">{copy.welcomeStep4Body}</Typography>,
    },
  ];

  return (
    <GuidePage {...page} title={copy.welcomeTitle} intro={copy.welcomeIntro}>
      <View style={styles.steps}>
        <GuideHeading>{copy.welcomeHowItWorks}</GuideHeading>
        {steps.map(({ picture, label, title, body }) => (
          <View key={label} style={styles.step}>
            <GuidePicture source={picture} />
            <View style={styles.badge}>
              <Typography size="sm" weight="bold" color="text-on-accent">
                {label}
              </Typography>
            </View>
            <Typography role="heading" variant="title" size="sm">
              {title}
            </Typography>
            {body}
          </View>
        ))}
      </View>
      <GuideTip
        label={copy.welcomeTipLabel}
        title={copy.welcomeTipTitle}
        body={copy.welcomeTipBody}
        picture={tipPicture}
      />
    </GuidePage>
  );
}

/**
 * The badge's negative margin first cancels the step's gap, then adds half the badge. With a gap
 * of 4 it would be -(16 + 4) = -20, which puts the middle of a 32 high badge on the picture's
 * edge. Change the gap in `step` and the margin together. The border takes the page's background
 * colour, so the badge looks cut out of the picture.
 */
const styles = StyleSheet.create({
  steps: { gap: presets[5] },
  step: { gap: presets[1] },
  // It sits on the picture's lower edge, like a tab on a page.
  badge: {
    alignSelf: 'flex-start',
    minHeight: BADGE_HEIGHT,
    justifyContent: 'center',
    marginTop: -(BADGE_HEIGHT / 2 + presets[1]),
    marginLeft: presets[3],
    paddingHorizontal: 14,
    borderRadius: radius.full,
    borderWidth: 2,
    borderColor: colors['background-primary'],
    backgroundColor: colors['background-accent'],
  },
});

/*
 * Holds the wording of the video tour screens and the rules for a video. The rules are data as
 * well as text: `errorSelector` ties a rule to an upload error, so the requirements list and
 * `VideoError` can pick out the broken ones.
 */
import type { LagunexSvgProps } from '@/components/icon/LagunexSvg';
import { ZENDESK_VIDEOS_PDP } from '@/core/constants';
import type { VideoErrors } from './useVideoTour';

export type VideoRule = {
  icon: LagunexSvgProps['icon'];
  /**
   * Also serves as the React key in the requirements list, so no two rules may share the same
   * text.
   */
  text: string;
  /** The error of a refused video that has broken this rule. */
  errorSelector?: keyof VideoErrors;
  /** Replaces "{linkText}" in the text. */
  linkText?: string;
  /**
   * Decides whether the rule is drawn with a link. Set it together with `linkText`: without an
   * address the text is shown as it stands, placeholder included.
   */
  linkUrl?: string;
};

/**
 * Shown in this order. The limits here are only wording, so changing "5 minute" or "250 MB"
 * doesn't change which videos are refused.
 */
const rules: VideoRule[] = [
  { icon: 'TimerClock', text: '5 minute maximum', errorSelector: 'exceedsDuration' },
  { icon: 'Sheet', text: '250 MB maximum', errorSelector: 'exceedsSize' },
  {
    icon: 'Landscape',
    text: 'Shoot in landscape for best quality. See our {linkText} for other tips and tricks',
    linkText: 'help article',
    linkUrl: ZENDESK_VIDEOS_PDP,
  },
  { icon: 'HouseTour', text: 'Must be tour of space' },
  {
    icon: 'ContactInfo',
    text: 'Sharing contact info or soliciting off-platform transactions is prohibited',
  },
];

/**
 * `hasVideo` and `hasNoVideo` must keep the same shape, as the header picks one by name and reads
 * the same fields. Each entry of `description` is one paragraph.
 */
export const listingVideosScreenStrings = {
  hasVideo: {
    title: 'Your video tour',
    description: [
      'This video should offer potential guests an immersive experience, showcasing your space’s unique charm and best features.',
    ],
  },
  hasNoVideo: {
    title: 'Add a video tour',
    description: [
      'Bring your listing to life with a captivating video tour! Videos offer potential guests an immersive experience, showcasing your space’s unique charm and best features in motion.',
      'Upload a video tour to give guests a real feel for your space and make your listing irresistible.',
    ],
  },
  error: "We couldn't upload your video, try again.",
  requirements: {
    title: 'Video requirements and restrictions',
    rules,
    info: 'All videos are reviewed by Lagunex customer support. Videos that violate our terms and conditions will be removed.',
  },
};

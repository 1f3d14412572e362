/**
 * Words the marketing side of the Pro tab: sharing a direct booking link, the marketing guide, the
 * promotion tools and the tips. The table is private and leaves through a wrapper, so readers go
 * through `proTabMarketing.marketing`. This sentence serves both `promoCodes` and `abandonCart`.
 */
const ENGAGE_YOUR_FANS = 'Engage your fans with discounts and updates about your pool.';
/**
 * Serves the two download tools. The entries under `tipsAndResources` have their text written out,
 * so an edit here doesn't reach them.
 */
const READY_TO_POST = 'We made assets you can post on social media for your fans.';

/**
 * The entries under `tools.items` differ in shape: `abandonCart` has a `new` badge and no `cta`,
 * the others the reverse, so code that draws them in a loop has to check for each. The guide's
 * prompt and the popup after its dismissal are separate tables, because the popup tells the host
 * where the guide can still be found.
 */
const marketing = {
  promoteSection: {
    // For a marketplace that halves its commission for these bookings. Any other one sends words of its own.
    title: 'Promote your listing for lower service fees.',
    description:
      'Earn more by saving 50% on all commission fees from any booking made through this direct booking link.',
    share: {
      title: 'Share my link',
      description: 'More ways to share your link',
      waysToShare: {
        shareTo: 'Share to...',
        email: 'Email',
        qr: 'QR Code',
        facebook: 'Facebook',
        stories: 'Stories',
        instagram: 'Instagram',
      },
    },
  },
  marketingGuidePrompt: {
    title: 'Earn more with Pro marketing!',
    mobileTitle: 'Lagunex marketing guide',
    description: 'This Marketing Guide has all the tips and hacks to earn more and have an epic pool season.',
    viewGuide: 'View guide',
    mobileViewGuide: 'Read the guide',
    dismiss: 'Dismiss',
    emoji: '👀',
  },
  marketingGuideDismissPopup: {
    title: 'Your guide is always here!',
    description: 'All the tips and hacks to earn more and have a successful pool season.',
    cta: 'Okay',
  },
  tools: {
    title: 'Promotion tools',
    items: {
      promoCodes: { title: 'Promo codes', description: ENGAGE_YOUR_FANS, cta: 'Manage' },
      abandonCart: { title: 'Abandon cart', description: ENGAGE_YOUR_FANS, new: 'NEW' },
      downloadTemplates: {
        title: 'Download IG templates',
        description: READY_TO_POST,
        cta: 'View templates',
      },
      downloadPostCard: {
        title: 'Download post card.',
        description: READY_TO_POST,
        cta: 'View templates',
      },
    },
  },
  marketLikeAnExpert: {
    title: 'Market like an expert',
    description:
      'Get inspired by content from our marketing team and other pro host. Then create your own posts!',
  },
  tipsAndResources: {
    title: 'Marketing tips and resources',
    items: [
      {
        title: 'Download IG templates',
        description: 'We made assets you can post on social media for you fans.',
      },
      {
        title: 'Download post card.',
        description: 'We made assets you can post on social media for you fans.',
      },
    ],
  },
} as const;

/**
 * Readers depend on the inner name `marketing`, so renaming the constant would change the shape
 * they see.
 */
export const proTabMarketing = { marketing };

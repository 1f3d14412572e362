/**
 * Words the page shown once a pass is live, with two ways to spread the news: a note to fans, or a
 * shared link. The `options` label the places to share to and hold no links.
 */
export const poolPassesLive = {
  title: 'Your pass is now live!',
  description: 'Your guests will be able to purchase your pass from your pool profile.',
  backCta: 'Back to passes',
  fans: {
    title: 'Announce your pass',
    description: 'Send a personal note, with a promo code, inviting your fans to become members.',
    cta: 'Announce to fans',
  },
  share: {
    title: 'Share your pass',
    copyCta: 'Copy share link',
    description: 'More ways to share:',
    options: {
      instagram: 'Instagram',
      stories: 'Stories',
      facebook: 'Facebook',
      text: 'Text',
      tiktok: 'TikTok',
    },
  },
  makeChangesCta: 'Make changes',
} as const;

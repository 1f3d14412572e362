import { countOf } from '../booking/countOf';
import type { Context } from '../context';
import { coverOf, isPublished, type Listing } from '../data/Listing';
import { listingPagePath } from '../data/listingPagePath';
import { reviewsOfListing } from '../data/ratings';
import { speakOf } from '../data/speakOf';
import { paths } from '../paths';
import { listingPicturePath } from '../pictures/urls';
import { countFans, fansOf } from './fans';
import { describeTools, toolsForFans, toolsForMarketing } from './proTools';

const MOST_FACES = 8;

const articles = {
  fans: [
    ['30134779185171-Fans-Feature', 'Know your fans', 'Who they are, and what they like to hear from you.'],
    [
      '30195278695315-Host-Badges',
      'Earn a Fan Favorite badge',
      'Guests who come back say more than any photo.',
    ],
    [
      '30134314210451-Passes',
      'Passes for your regulars',
      'Which hours to sell by the month, and at what price.',
    ],
  ],
  marketing: [
    [
      '30136484641555-Marketing-Tips',
      'Ten ways to fill a weekday',
      'What hosts with full calendars do differently.',
    ],
    [
      '30191632395667-Connect-With-Community',
      'Meet your neighborhood',
      'People nearby come more often, and on short notice.',
    ],
  ],
} as const;

const products = [
  ['welcome-sign', 'Welcome sign', '$39'],
  ['flamingo-float', 'Flamingo float', '$28'],
  ['striped-towel', 'Striped towel', '$24'],
] as const;

const videos = [
  ['/video-tour/pov-thumbnail.png', '/video-tour/pov-tour-example.mp4'],
  ['/video-tour/host-thumbnail-alternate.png', '/video-tour/host-intro-example.mp4'],
] as const;

const shareCards = [
  { title: 'Facebook', icon: 'third-party/facebook', target: 'Facebook', isFull: true },
  { title: 'Instagram', icon: 'third-party/instagram', target: 'Instagram', isFull: true },
  { title: 'Stories', icon: 'third-party/stories', target: 'Stories', isFull: true },
  { title: 'QR code', icon: 'qr-code', target: 'QrCode', isFull: false },
  { title: 'Email', icon: 'paper-plane', target: 'Email', isFull: false },
  { title: 'Text', icon: 'chat', target: 'Text', isFull: false },
  { title: 'Share to...', icon: 'share', target: 'ShareTo', isFull: false },
];

/** The schema's `Pro`. */
export function describePro(listing: Listing, context: Context) {
  const { world, origin, now } = context;
  const speak = (text: string) => speakOf(listing.type, text);
  const fans = fansOf(world, listing, now());
  const facts = { listing, fans, world };
  const fanCount = countFans(fans);
  const faces = [...fans.repeat_guests, ...fans.one_time_guests, ...fans.guest_leads].flatMap(
    (id) => world.users.find((user) => user.id === id)?.avatarPath ?? [],
  );
  const { repeat_guests: repeat, one_time_guests: once, guest_leads: leads } = fans;

  const tips = (list: (typeof articles)[keyof typeof articles]) =>
    list.map(([name, title, description], index) => ({
      title,
      description,
      thumbnail: origin + listingPicturePath(listing.type, listing.id + index, 2),
      externalUrl: `${origin}${paths.web}/hc/en-us/articles/${name}`,
    }));
  const cover = coverOf(listing);
  const invitation = speak(`Come and spend an afternoon at my {space}: ${listing.title}.`);
  const shop = `${origin}${paths.web}/shop`;

  return {
    default: fanCount > 0 ? 'Pro' : 'Marketing',
    fans: {
      name: 'Hosting',
      fansInfo: {
        title: fanCount > 0 ? `You have ${countOf(fanCount, 'fan')}` : 'Your first fans are on their way',
        profileImages: faces.slice(0, MOST_FACES).map((path) => origin + path),
        cards: [
          { icon: 'heart', title: countOf(leads.length, 'follower') },
          { icon: 'user', title: countOf(once.length, 'guest') },
          { icon: 'users', title: countOf(repeat.length, 'repeat guest') },
        ],
      },
      reviews: {
        title: 'What your guests say',
        icon: 'star-filled',
        hasReviews: reviewsOfListing(world, listing.id).length > 0,
      },
      tools: {
        title: 'Tools to engage with fans',
        icon: 'seal-check',
        cards: describeTools(toolsForFans, facts, speak),
      },
      tips: { title: 'Hosting tips and updates', icon: 'newspaper-clipping', cards: tips(articles.fans) },
      shopPrompt: { title: 'Check out the Lagunex shop!', cta: 'Shop' },
      shop: {
        title: 'Brand your space with Lagunex Shop exclusives!',
        cta: 'Visit the Lagunex Shop',
        url: shop,
        cards: products.map(([name, title, price]) => ({
          title,
          description: price,
          media: `${origin}${paths.static}/shop/${name}.png`,
          url: `${shop}/${name}`,
        })),
      },
    },
    marketing: {
      name: 'Promote',
      title: 'Promote your listing',
      description: 'Friends and neighbors are often the first to book.',
      share: isPublished(listing)
        ? {
            title: 'Share my link',
            link: `${origin}${paths.web}${listingPagePath(listing)}`,
            subtitle: 'More ways to share your link',
            coverImage: cover && origin + cover.path,
            cards: shareCards.map((card) => ({
              ...card,
              isMobile: true,
              isDesktop: card.target !== 'Text',
              subject: speak(`A {space} for your next free day`),
              subjectPreview: listing.title,
              body: invitation,
            })),
          }
        : undefined,
      tools: {
        title: 'Promotion tools',
        icon: 'rocket-launch',
        cards: describeTools(toolsForMarketing, facts, speak),
      },
      marketContent: {
        title: 'Market like an expert',
        icon: 'third-party/instagram-logo',
        cards: videos.map(([thumbnail, media]) => ({
          thumbnail: `${origin}${paths.static}${thumbnail}`,
          media: `${origin}${paths.static}${media}`,
        })),
      },
      tips: { title: 'Marketing tips', icon: 'newspaper-clipping', cards: tips(articles.marketing) },
    },
  };
}

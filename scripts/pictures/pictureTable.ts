/**
 * Pairs drawings with the pictures to be made from them, as plain data: an entry names an SVG
 * source, a target under app/assets and a size in points. Small helpers turn bare names into
 * source paths, and two more fill in the folder, the size and, for pool details, the ink that a
 * whole set shares. Entries that fit neither set are written out in full. Nothing here opens a
 * file, so a misspelt name shows only once something reads the source.
 */
export type Picture = {
  /** Under app/assets, without the ending. */
  file: string;
  /** An SVG file, from the project's root. */
  source: string;
  /** In points. */
  size: [width: number, height: number];
  /** What the drawing's `currentColor` becomes. */
  ink?: string;
  /** Crossed out, for what a place does not offer. */
  struck?: boolean;
};

/**
 * Reaches only the parts of a drawing that are painted with `currentColor`; a colour fixed in the
 * SVG stays.
 */
const POOL_BLUE = '#0A72C9';

/**
 * The weight stands in the folder and again in the file name, so `calendar-x` leads to
 * `duotone/calendar-x-duotone.svg`. Pass the bare name.
 */
const phosphor = (name: string) => `node_modules/@phosphor-icons/core/assets/duotone/${name}-duotone.svg`;
const ours = (name: string) => `scripts/pictures/drawings/${name}.svg`;
/**
 * These belong to the app's icon component, so redrawing one there also changes the picture made
 * from it.
 */
const icon = (name: string) => `app/components/icon/drawings/${name}.svg`;
const emblem = (name: string) => `app/assets/emblems/${name}.svg`;

/**
 * Gives a new object at each call, which is why an entry can spread it and add `struck`:
 * `about-children` and `about-no-children` come from the same drawing and differ only in name and
 * in that flag.
 */
const detail = (name: string, source: string): Picture => ({
  file: `pool-details/${name}`,
  source,
  size: [32, 32],
  ink: POOL_BLUE,
});
/**
 * Target and source are named apart because they need not agree: `dinnerclub` is drawn from
 * `diners-club`. No ink is set for these.
 */
const card = (name: string, source: string): Picture => ({ file: `cards/${name}`, source, size: [40, 26] });

/**
 * A `file` stands here once, while a source may serve several entries, as `promo-card` does with
 * two inks and two sizes. Targets start from app/assets, so the last one climbs two folders and
 * lands in sandbox/pictures. Its 850 by 1100 points are 100 to an inch of letter paper, and come
 * to 300 dots an inch at three pixels a point.
 */
export const pictureTable: Picture[] = [
  detail('about-cancellation', phosphor('calendar-x')),
  detail('about-children', phosphor('baby')),
  detail('about-instant', phosphor('lightning')),
  { ...detail('about-no-children', phosphor('baby')), struck: true },
  { ...detail('about-no-restroom', phosphor('toilet')), struck: true },
  detail('about-pets', phosphor('paw-print')),
  detail('about-recording-devices', phosphor('security-camera')),
  detail('about-restroom', phosphor('toilet')),
  detail('about-rules', phosphor('clipboard-text')),
  detail('about-saltwater', ours('saltwater')),
  detail('amenities-basketball-court', phosphor('basketball')),
  detail('amenities-brick-oven', ours('brick-oven')),
  detail('amenities-charcoal-grill', ours('charcoal-grill')),
  detail('amenities-fire-pit', phosphor('campfire')),
  detail('amenities-gas-grill', ours('gas-grill')),
  detail('amenities-heated-pool', ours('heated-pool')),
  detail('amenities-hot-tub', ours('hot-tub')),
  detail('amenities-playground', ours('playground')),
  detail('amenities-pool-toys', phosphor('beach-ball')),
  detail('amenities-sauna', ours('sauna')),
  detail('amenities-speakers', phosphor('speaker-hifi')),
  detail('amenities-tennis-court', phosphor('tennis-ball')),
  detail('amenities-towels', phosphor('towel')),
  detail('amenities-wifi', ours('wifi')),
  detail('host-bookings', phosphor('calendar-check')),
  detail('host-reviews', phosphor('star')),
  detail('host-verified', phosphor('seal-check')),
  detail('location', phosphor('map-pin')),
  detail('lounge-chair', icon('lounge-chair')),
  detail('lunch-table', phosphor('picnic-table')),
  detail('max-guests', phosphor('users-three')),
  detail('measure-depth', ours('depth')),
  detail('measure-size', phosphor('ruler')),
  detail('umbrella', icon('parasol-two-tone')),
  { file: 'pool-details/divider-squiggly', source: ours('squiggle'), size: [120, 12] },
  { file: 'pool-details/footer-background', source: ours('footer-wave'), size: [390, 110] },

  card('american', emblem('american-express')),
  card('dinnerclub', emblem('diners-club')),
  card('discover', emblem('discover-card')),
  card('jcb', emblem('jcb')),
  card('mastercard', emblem('master-card')),
  card('union', emblem('union-pay')),
  card('visa-card', emblem('visa')),

  { file: 'images/invite-friends', source: ours('invite-friends'), size: [120, 120] },
  { file: 'images/sms-attachment', source: ours('sms-attachment'), size: [360, 270] },
  { file: 'images/lagunex-nivlo', source: emblem('nivlo'), size: [75, 75] },
  { file: 'images/lagunex-premium', source: emblem('lagunex-premium'), size: [75, 75] },
  { file: 'images/verified-white-border', source: ours('verified'), size: [16, 18] },
  { file: 'referrals/hero-background', source: ours('hero-background'), size: [260, 563] },
  { file: 'referrals/promo-card', source: ours('promo-card'), size: [359, 256], ink: '#FF7A45' },
  // The story's sun would swallow a warm edge.
  { file: 'referrals/promo-card-stories', source: ours('promo-card'), size: [357, 258], ink: 'white' },
  {
    file: 'referrals/referral-stories-background',
    source: ours('referral-stories-background'),
    size: [360, 640],
  },
  {
    file: 'referrals/referral-stories-link-sticker-guide',
    source: ours('referral-stories-link-sticker-guide'),
    size: [345, 233],
  },
  { file: 'referrals/refer-host-avatar', source: ours('refer-host-avatar'), size: [112, 112] },
  { file: 'referrals/refer-host-banner', source: ours('refer-host-banner'), size: [360, 220] },
  { file: 'referrals/qr-share-background', source: ours('qr-share-background'), size: [390, 640] },
  { file: 'finish-listing/default-image/default-image', source: ours('placeholder'), size: [360, 240] },
  { file: 'pool-default-image/pool-default-image', source: ours('default-listing'), size: [360, 240] },
  // A sheet of letter paper, at 300 dots an inch.
  { file: '../../sandbox/pictures/paper-sign', source: ours('paper-sign'), size: [850, 1100] },
];

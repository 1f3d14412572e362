/*
 * Holds the colours and texts of the seasons, keyed by the season that `getSeason` finds for a
 * day. The calendar, legend, card and sheets read them from here, so they agree on a season's look
 * and wording.
 */
import type { IconName } from '@/components/icon/findDrawing';

/**
 * The two off-peak seasons look alike but advise differently: one leads up to the peak, the other
 * follows it. A new season needs an entry in both records below, or the types fail.
 */
export type Season = 'off-peak-post' | 'off-peak-pre' | 'off-season' | 'peak';

export type SeasonInfo = {
  icon: IconName;
  /**
   * Shown in the legend only, whereas `label` is also read aloud for each day of the calendar.
   */
  legend: string;
  /** Used in "You selected a … date". */
  label: string;
  /** Describes a chosen day of this season. Here and in the tips, *asterisks* mark bold text. */
  selectedDescription: string;
  /** The link to the tips. */
  tip: string;
  /**
   * The tips pass through `wordForSpace` before they are shown, but the title does not.
   */
  tipsContent: { title: string; tips: string[] };
};

/**
 * Fills for days, tiles and swatches. Dark text and icons stand on them, so a new colour has to be
 * light enough for that.
 */
export const SEASONAL_COLORS: Record<Season, string> = {
  peak: '#60B955',
  'off-peak-pre': '#FAA424',
  'off-peak-post': '#FAA424',
  'off-season': '#01AAE4',
};

/**
 * What both off-peak seasons share. `satisfies` checks the fields but keeps them as present.
 * Annotated as `Partial<SeasonInfo>`, they would count as optional, and the entries that spread
 * them would no longer be complete.
 */
const offPeak = {
  icon: 'OffPeak',
  legend: 'Off-Peak (Spring/Fall)',
  label: 'off peak',
  tip: 'How to earn more in the off peak season',
} satisfies Partial<SeasonInfo>;

/**
 * Each off-peak entry adds its own description and tips to the shared fields.
 */
export const SEASON_DETAILS: Record<Season, SeasonInfo> = {
  peak: {
    icon: 'PeakSeason',
    legend: 'Peak (Summer)',
    label: 'peak',
    selectedDescription:
      'These are the *strongest months* where you can charge the most and expect the most bookings.',
    tip: 'How do I maximize summer earnings?',
    tipsContent: {
      title: 'Maximize your earnings during the summer',
      tips: [
        'These are your prime months to maximize earnings! Make sure your photos and settings are set to cash in!',
      ],
    },
  },
  'off-peak-pre': {
    ...offPeak,
    selectedDescription:
      'Bookings on Lagunex begin to ramp up as weather warms up and guests begin planning their summer events (graduation parties, birthday parties, long weekends)',
    tipsContent: {
      title: 'Earn more during off-peak season',
      tips: [
        'Open your pool earlier than others in your area. This gives you a *boost in the search algorithm* and lets you lock in *early reviews* and sets you up perfectly for grabbing those *graduation party* bookings.',
        '*Lower your price a bit* to attract more guests looking for deals before peak season kicks in.',
      ],
    },
  },
  'off-peak-post': {
    ...offPeak,
    selectedDescription: 'Bookings remain high as people get their *last swims* in before the colder months',
    tipsContent: {
      title: 'Earn more during off-peak season',
      tips: [
        '*Stay open later* than other Lagunex listings in your area. This can help you earn *an extra 20%* and lock in guests for next season!',
        '*Lower your price* during the offseason to attract more guests and keep your pool active.',
      ],
    },
  },
  'off-season': {
    icon: 'OffSeasonIcon',
    legend: 'Off-Season (Winter)',
    label: 'off season',
    selectedDescription:
      'These months are typically *off-season* for most pools, but they’re perfect for *indoor pools, hot tubs, saunas*, or any *winter escape* experiences',
    tip: 'Ways to earn during off season',
    tipsContent: {
      title: 'Ways to earn on Lagunex during off season',
      tips: [
        'These months are an ideal time to adjust your listing if you have an indoor option or winter-friendly experience to offer. It’s your opportunity to stand out and attract guests looking for local *winter getaways*.',
      ],
    },
  },
};

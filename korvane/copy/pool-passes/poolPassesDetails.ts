/*
 * Words the page where a host sets up one pass: its status, its pricing and its rules. Nearly all
 * of it is plain text, but `descriptionTiers` is the shared `HOURS_TIERS` table itself, from which
 * a tier has to be picked by the chosen hours. At 10 hours that is the tier from 8 to 12, 'a swim
 * every week'.
 */
import { HOURS_TIERS } from './hoursTiers';

/**
 * `passholders.title` has a slot to fill before it is shown. The `vipMustInclude` and
 * `earlyBirdMustInclude` texts only word the rules; nothing here enforces them. `holidays` has no
 * description, unlike the other two day options, so code that treats the options alike must allow
 * for that. `defaultSeasonEnd` is display text, not a Date.
 */
export const poolPassesDetails = {
  statusActive: 'Active',
  statusInactive: 'Inactive',
  saveExitCta: 'Save and exit',
  mobileSaveExitCta: 'Save',
  launchCta: 'Launch pass',
  pauseCta: 'Pause pass',
  preview: 'Preview',
  passholders: {
    title: 'You have {{passholders}}',
    label: 'passholder',
    cta: 'Manage pass holders',
  },
  passPricing: {
    title: 'Pass pricing',
    hoursPerMonth: { title: 'Hours per month', descriptionTiers: HOURS_TIERS },
    discount: { title: 'Discount' },
    price: {
      title: 'Pass price',
      mobileTitle: 'Vedu zivu monthly price',
      description: 'Renews every month, until it is canceled or you close for the season',
      priceSuffix: 'per Month',
    },
    expirationType: {
      title: 'How long is the pass valid?',
      seasonEndsPrefix: 'Your season ends',
      endOfSeason: 'End of season',
      indefinitely: 'Indefinitely',
      defaultSeasonEnd: 'September 30, 2026',
    },
  },
  passRules: {
    title: 'Pass rules',
    days: {
      title: 'What days can passholders book?',
      options: {
        weekdays: { title: 'Weekdays', description: 'Monday to Thursday' },
        weekends: { title: 'Weekends', description: 'Friday to Sunday' },
        holidays: { title: 'Holidays' },
      },
      vipMustIncludeWeekends: 'Vip passes must include weekend access',
    },
    hours: {
      title: 'What hours can passholders book?',
      options: {
        // Each within the opening hours, which differ from space to space.
        allDay: { title: 'All day', description: 'Whenever you’re open' },
        mornings: { title: 'Mornings', description: 'Before 11AM' },
      },
      vipMustIncludeAllDay: 'Vip passes must include all day access',
      earlyBirdMustIncludeMornings: 'Early bird passes must include morning access',
    },
    guestsAllowed: {
      title: 'Guests allowed',
      options: { upToFive: 'Up to 5', upToTen: 'Up to 10', upToFifteen: 'Up to 15' },
    },
  },
} as const;

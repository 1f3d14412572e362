/** What to look at again before a season, in the app's order. The icons are the app's names. */
export const wakeupItems = {
  ReviewCalendar: {
    icon: 'Calendar',
    title: 'Check your calendar',
    description: 'Block the days that you want to *keep for yourself*.',
  },
  ReviewGeneralAvailabilitySettings: {
    icon: 'Gear',
    title: 'Look over your hours',
    description: 'Do your opening hours still suit you *this season*?',
  },
  ReviewAdvancedAvailabilitySettings: {
    icon: 'Sliders',
    title: 'Review how guests book',
    description: 'Instant booking, notice, and the *time between two visits*.',
  },
  ReviewNotificationSetting: {
    icon: 'Bell',
    title: 'Stay in the loop',
    description: 'Choose how we reach you, so that *no request* slips by.',
  },
  ReviewStickers: {
    icon: 'Cards',
    title: 'What is it great for?',
    description: 'Pick the *occasions* that your {space} is made for.',
  },
} as const;

export type WakeupItemName = keyof typeof wakeupItems;

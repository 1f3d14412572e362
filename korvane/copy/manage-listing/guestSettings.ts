export const guestSettings = {
  title: 'Guest settings',
  numberSelectorLabel: 'Max guests allowed',
  rulesLabel: "Who's allowed at your pool?",
} as const;

export const listYourPool = {
  title: 'List your pool in 3 easy steps',
  step1: {
    step: 'Step 1',
    title: 'Tell us about your space',
    description: "In this first step we'll ask about your space and gather all the fun details about it",
  },
  step2: {
    step: 'Step 2',
    title: 'Make it stand out',
    description: "Add 5 or more photos plus a title and description -- we'll help you out",
  },
  step3: {
    step: 'Step 3',
    title: 'Start earning',
    description: "Choose when guests can book, who can book and name your price. We'll take care of the rest",
  },
} as const;

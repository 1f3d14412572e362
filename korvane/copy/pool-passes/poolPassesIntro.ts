/**
 * Introduces passes to a host who has yet to choose one, as three steps followed by questions and
 * answers. Both lists are arrays, so their order here is their reading order, and the steps rely
 * on it: pick, launch, then meet the passholders. Some answers state rules that are worded
 * elsewhere too. Those on VIP and early bird passes must agree with `poolPassesDetails`, and the
 * one on pausing with `poolPassesPauseModal`, so a change to such a rule has to reach both places.
 */
export const poolPassesIntro = {
  title: 'Turn your favorite guests into regulars',
  howItWorks: {
    title: 'How it works',
    items: [
      'Pick a pass, then choose its days, its hours and the discount that feels right.',
      'Launch it on your listing and tell the guests who already love your place.',
      'Passholders pay monthly and book their hours, so you see familiar faces all season.',
    ],
  },
  cta: 'Choose a pass',
  faq: {
    title: 'Good to know',
    items: [
      {
        question: 'What does a passholder get?',
        answer:
          'A set number of hours at your place every month, for one monthly price. You decide how many hours, and how many guests can come along.',
      },
      {
        question: 'When can passholders book?',
        answer:
          'On the days and at the times you choose: weekdays, weekends or both, mornings or all day. Early bird passes are always for mornings, and VIP passes always include weekends and all-day access.',
      },
      {
        question: 'How is the price set?',
        answer:
          'It follows from the hours you include and the discount you give. You see the monthly price before you launch.',
      },
      {
        question: 'How long does a pass last?',
        answer:
          'That is up to you. A pass can run until the end of your season, or renew every month until it is canceled or you close.',
      },
      {
        question: 'Can I offer more than one pass?',
        answer:
          'Yes. Each pass has its own price and rules, so early risers and big families can each find their fit.',
      },
      {
        question: 'What if I need a break?',
        answer:
          'Pause a pass whenever you like. It is hidden from your listing until you unpause it, and nothing changes for your current passholders.',
      },
    ],
  },
} as const;

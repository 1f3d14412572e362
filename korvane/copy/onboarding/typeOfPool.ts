/**
 * Words the pool type question and its five answers. The answers sit beside `title`, so code that
 * loops over the keys has to leave that one out.
 */
export const typeOfPool = {
  title: 'Which best describes the type of pool you have?',
  inGround: { title: 'In-ground', description: 'Built into the ground Most popular with guests' },
  aboveGround: { title: 'Above ground', description: 'Portable or framed pools' },
  hotTub: { title: 'Hot tub', description: 'Jacuzzi or spa without a pool' },
  plungePool: { title: 'Plunge pool', description: 'A small pool or cold plunge' },
  other: { title: 'Other', description: 'Lake, private beach, etc.' },
} as const;

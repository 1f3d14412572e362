export type Person = { firstName: string; lastName: string; email: string; about: string; tint: string };

/** Who has an account at the make-believe providers. The sandbox accepts the tokens of these three. */
export const people = {
  guest: {
    firstName: 'Maya',
    lastName: 'Alvarez',
    email: 'maya@lagunex.test',
    about: 'A guest',
    tint: '#d3edfc',
  },
  host: {
    firstName: 'Daniel',
    lastName: 'Okafor',
    email: 'daniel@lagunex.test',
    about: 'A host',
    tint: '#d2f3e6',
  },
  newcomer: {
    firstName: 'Robin',
    lastName: 'Waters',
    email: 'robin@lagunex.test',
    about: 'A newcomer',
    tint: '#ffecb8',
  },
} satisfies Record<string, Person>;

export type PersonName = keyof typeof people;

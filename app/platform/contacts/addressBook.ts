/*
 * Makes up the contacts of the simulated phone: one regular friend for each given name, followed
 * by the odd entries. Nothing is random, so every call gives the same names and numbers.
 */
import { device } from '@/platform/device';
import type { SavedContact } from './toContacts';

/**
 * Splitting on any run of white space lets the list wrap over several lines.
 */
const GIVEN_NAMES =
  `Aaliyah Adrian Alana Amir Andre Anika Beatriz Ben Bianca Caleb Carmen Chloe Dante Daria Diego
Elena Eli Emeka Farah Felix Freya Gabriel Grace Hana Hugo Ibrahim Imani Ines Jade Jamal Jonas Kai Keiko Kofi Lara Leo
Lucia Malik Mara Mateo Nadia Nico Noor Omar Ophelia Oscar Paloma Priya Quentin Rafael Rosa Ruby Sam Selma Simon Tariq
Tessa Theo Uma Valentina Victor Wes Willa Xavier Yara Yusuf Zara Zoe`.split(/\s+/);

/**
 * There are fourteen, and the step of 5 below shares no factor with 14, so all of them are used
 * before one repeats.
 */
const FAMILY_NAMES =
  `Okafor Reyes Lindqvist Haddad Brooks Tanaka Moreau Silva Novak Patel Hughes Marchetti Osei
Delgado`.split(/\s+/);

/** The odd entries that real address books have. */
const ODD_ONES: SavedContact[] = [
  {
    givenName: 'Maya',
    familyName: 'Castellanos',
    phones: [{ number: '(323) 555-0104' }, { number: '+1 213 555 0187' }, { number: '323-555-0119 ext. 4' }],
  },
  { givenName: 'José', familyName: 'Ibáñez', phones: [{ number: '+52 55 5555 0131' }] },
  { givenName: 'Mom', phones: [{ number: '(310) 555-0142' }] },
  { givenName: 'Dad', phones: [{ number: '(310) 555-0142' }] },
  { givenName: 'aunt Rosie', phones: [{ number: '818.555.0163' }] },
  { familyName: 'Silver Lake Dental', phones: [{ number: '(323) 555-0175' }] },
  { phones: [{ number: '+13235550198' }] },
  { givenName: 'Old neighbor', phones: [] },
];

/** The make-believe phone's contacts. */
export function createAddressBook(): SavedContact[] {
  const picture = (seed: number) => `${device.sandboxOrigin()}/media/avatars/any/${seed}.svg`;
  // Index 3, for example, gets family name 15 % 14 = 1, "Reyes", no picture because 3 divides by
  // three, and the number (213) 555-0113. The last two digits are the index plus 10, so numbers
  // stay well formed and distinct for up to 90 names.
  const friends = GIVEN_NAMES.map((givenName, index) => ({
    givenName,
    familyName: FAMILY_NAMES[(index * 5) % FAMILY_NAMES.length],
    thumbnail: index % 3 === 0 ? null : picture(700 + index),
    phones: [{ number: `(${index % 2 ? 213 : 323}) 555-01${String(index + 10).padStart(2, '0')}` }],
  }));
  return [...friends, ...ODD_ONES];
}

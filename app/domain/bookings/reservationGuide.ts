import { enumOf } from '@/core/enums/enumOf';

/** The card that invites a person to read the guide of their reservation. */
export const ReadGuide = enumOf('Hidden', 'ThanksForReading', 'ReadGuide');
export type ReadGuide = keyof typeof ReadGuide;

/** What its stored key begins with; the booking's id and the role's name follow. */
export const Storage = { ReadGuide: 'read_guide' } as const;

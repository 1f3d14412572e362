/*
 * Keeps the wording for check-in, restrooms and pets, keyed by the values of the enums. `{arena}`
 * marks the spot where `petsPolicy` puts the place together with its preposition, so the sentences
 * must not bring an "in" or "on" of their own.
 */
import type { HostInteractionSettings, PetsRules, RestroomAccessType } from '@/core/enums/listing';

/** `default` lets a caller look up a missing value: `table[value ?? 'default']`. */
type Texts<Key extends string> = Readonly<Record<Key, string> & { default: undefined }>;

/**
 * The tables are typed over whole enums, so a value added to one of them does not compile until it
 * has a text here.
 */
export const listingInfoConstants: {
  checkinStatus: Texts<HostInteractionSettings>;
  restroomStatus: Texts<RestroomAccessType>;
  petStatus: Texts<PetsRules>;
} = {
  checkinStatus: {
    WillGreet: 'will greet you',
    WillNotGreet: 'offers self check-in',
    MayGreet: 'may greet you',
    default: undefined,
  },
  restroomStatus: {
    ResidenceRestroom: 'Residence restroom on site',
    PrivateRestroom: 'Private restroom on site',
    PortableRestroom: 'Portable restroom',
    NoRestroom: 'No restroom on site',
    default: undefined,
  },
  petStatus: {
    InSpace: 'Pets are allowed {arena}',
    NotAllowed: 'Pets not allowed.',
    NotInSpace: 'Pets allowed on property (not {arena})',
    default: undefined,
  },
};

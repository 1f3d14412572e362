import childParty from '@/assets/host-guest-types/child-party.webp';
import family from '@/assets/host-guest-types/family.webp';
import petSwim from '@/assets/host-guest-types/pet-swim.webp';
import type { SpaceKind } from './suitSpace';

/** The kinds of bookings that the guest rules allow. Each id is the field of the setting that allows it. */
export const bookingKinds = [
  {
    id: 'v2_infants',
    title: 'Family Deze',
    badge: '$',
    badgeLabel: 'Most common',
    images: { enabled: family },
    elsewhere: { title: 'Family visits', icon: 'family-hangout' },
  },
  {
    id: 'v2_kids',
    title: "Kid's birthdays",
    badge: '$$$',
    badgeLabel: 'High overall value',
    images: { enabled: childParty },
    elsewhere: { icon: 'confetti' },
  },
  {
    id: 'v2_pets',
    title: 'Pet swims',
    badge: '$$',
    badgeLabel: 'High long-term value',
    images: { enabled: petSwim },
    elsewhere: { title: 'Pet visits', icon: 'dog' },
  },
] as const satisfies SpaceKind[];

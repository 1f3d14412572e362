import childParty from '@/assets/host-guest-types/child-party.webp';
import family from '@/assets/host-guest-types/family.webp';
import petSwim from '@/assets/host-guest-types/pet-swim.webp';

/** The bookings that a host's rules allow, each by the setting that it hangs on. */
export const bookingKinds = [
  {
    id: 'v2_infants',
    title: 'Family Deze',
    badge: '$',
    badgeLabel: 'Most common',
    images: { enabled: family },
  },
  {
    id: 'v2_kids',
    title: "Kid's birthdays",
    badge: '$$$',
    badgeLabel: 'High overall value',
    images: { enabled: childParty },
  },
  {
    id: 'v2_pets',
    title: 'Pet swims',
    badge: '$$',
    badgeLabel: 'High long-term value',
    images: { enabled: petSwim },
  },
] as const;

import events from '@/assets/host-guest-types/events.webp';
import family from '@/assets/host-guest-types/family.webp';
import friends from '@/assets/host-guest-types/friends.webp';
import wellness from '@/assets/host-guest-types/wellness.webp';

/** Whom a space attracts, those of the smallest parties first. */
export const guestKinds = [
  {
    id: 'small-groups',
    title: 'Wellness',
    badge: '$',
    badgeLabel: 'Highest repeat',
    images: { enabled: wellness },
  },
  {
    id: 'small-gatherings',
    title: 'Family swims',
    badge: '$$',
    badgeLabel: 'Most common',
    images: { enabled: family },
  },
  {
    id: 'large-gatherings',
    title: 'Friend swims',
    badge: '$$$',
    badgeLabel: 'High earning',
    images: { enabled: friends },
  },
  {
    id: 'events',
    title: 'Events',
    badge: '$$\n$$',
    badgeLabel: 'Highest earning',
    images: { enabled: events },
  },
];

import events from '@/assets/host-guest-types/events.webp';
import family from '@/assets/host-guest-types/family.webp';
import friends from '@/assets/host-guest-types/friends.webp';
import wellness from '@/assets/host-guest-types/wellness.webp';
import type { SpaceKind } from './suitSpace';

/** The groups that a space attracts, from the smallest to the largest. */
export const guestKinds = [
  {
    id: 'small-groups',
    title: 'Wellness',
    badge: '$',
    badgeLabel: 'Highest repeat',
    images: { enabled: wellness },
    elsewhere: { icon: 'flower-lotus' },
  },
  {
    id: 'small-gatherings',
    title: 'Family swims',
    badge: '$$',
    badgeLabel: 'Most common',
    images: { enabled: family },
    elsewhere: { title: 'Family visits', icon: 'family-hangout' },
  },
  {
    id: 'large-gatherings',
    title: 'Friend swims',
    badge: '$$$',
    badgeLabel: 'High earning',
    images: { enabled: friends },
    elsewhere: { title: 'Friend visits', icon: 'friend-hangout' },
  },
  {
    id: 'events',
    title: 'Events',
    badge: '$$\n$$',
    badgeLabel: 'Highest earning',
    images: { enabled: events },
    elsewhere: { icon: 'confetti' },
  },
] as const satisfies SpaceKind[];

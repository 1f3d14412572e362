/*
 * Builds the two lists of steps that explain how credits are earned, one for inviting friends and
 * one for inviting hosts. Both open with the same booking step, whose icon alone depends on the
 * unlock state. The amounts go into the sentences just as they come.
 */
import type { EarnStep } from './EarnStepItem';

/**
 * Texts ready to show, currency sign included. With a gift of "$20" and a minimum of "$50", the
 * friend has "$20 off their first booking over $50."
 */
type Amounts = Record<'gift' | 'reward' | 'hostReward' | 'minimum' | 'threshold', string>;

/** The way to credits, for either kind of invitation. */
export function earnSteps({
  isUnlocked,
  gift,
  reward,
  hostReward,
  minimum,
  threshold,
}: Amounts & { isUnlocked: boolean }): Record<'friends' | 'hosts', EarnStep[]> {
  // One object stands first in both lists, so changing it changes both.
  const firstBooking: EarnStep = {
    icon: isUnlocked ? 'lock-open' : 'lock',
    title: 'Book your first Lagunex',
    description: 'You must book at least one Lagunex to be eligible for referral bonuses',
  };

  return {
    friends: [
      firstBooking,
      {
        icon: 'gift',
        title: `Gift a friend ${gift}`,
        description: `Your friend will have ${gift} off their first booking over ${minimum}.`,
      },
      {
        icon: 'calendar-check',
        title: 'They sign up and book',
        description: `They'll have a ${gift} in credit when they create their new account.`,
      },
      {
        icon: 'currency-circle-dollar',
        title: `Get ${reward} in credits!`,
        description: `After their booking is complete, you'll get ${reward} towards your next swim over ${minimum}.`,
      },
    ],
    hosts: [
      firstBooking,
      {
        icon: 'chat',
        title: 'Invite a space owner to become a host',
        description: "They'll get a link with everything they need to know",
      },
      {
        icon: 'calendar-check',
        title: 'They list their space for free',
        description: 'Listing on Lagunex only takes 5 minutes',
      },
      {
        icon: 'gift',
        title: 'You BOTH earn!',
        description: `Once they earn their first ${threshold}, you'll get ${hostReward} in credits!`,
      },
    ],
  };
}

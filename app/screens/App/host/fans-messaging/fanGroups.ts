/*
 * Describes how each fan group is presented, and fixes the order in which the groups appear. Rows,
 * pills and placeholders look a group up by its key or walk through the list of keys. The record
 * type demands an entry for each group, so a new group won't compile until it is described here.
 */
import { colors } from 'korvane';
import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import Basket from '@/assets/illustrations/abandon-cart-basket.svg';
import type { FanGroup } from '@/domain/hosting/fansStore';
import Followers from './pictures/followers.svg';
import OneTimers from './pictures/one-timers.svg';
import RepeatGuests from './pictures/repeat-guests.svg';

type Description = { title: string; subtitle: string; titleColor: string; Picture: ComponentType<SvgProps> };

/** In the order in which they are shown. */
export const fanGroups: Record<FanGroup, Description> = {
  abandoned_carts: {
    title: 'Leads',
    subtitle: 'People who were close to booking your space but left at checkout',
    titleColor: colors['red-500'],
    Picture: Basket,
  },
  guest_leads: {
    title: 'Followers',
    subtitle: "People who've favorited your pool or inquired about booking it",
    titleColor: colors['lagunex-brand-pink'],
    Picture: Followers,
  },
  one_time_guests: {
    title: 'One timers',
    subtitle: "Guests who've booked once but haven't returned... yet",
    titleColor: colors['accent-500'],
    Picture: OneTimers,
  },
  repeat_guests: {
    title: 'Repeat guests',
    subtitle: "Guests who've booked your pool twice or more",
    titleColor: colors['green-500'],
    Picture: RepeatGuests,
  },
};

/**
 * Object.keys keeps the order in which these keys are written, so moving an entry above moves it
 * on screen. It returns plain strings, hence the cast.
 */
export const FAN_GROUPS = Object.keys(fanGroups) as FanGroup[];

/*
 * Pairs the two drawings of each tab, one at rest and one in focus. Most pairs are an outlined and
 * a filled SVG of the same shape; two name icons from korvane instead, so whoever draws a tab must
 * handle both kinds.
 */
import CalendarDotsFilled from '@phosphor-icons/core/assets/fill/calendar-dots-fill.svg';
import ChartBarFilled from '@phosphor-icons/core/assets/fill/chart-bar-fill.svg';
import ChatCircleFilled from '@phosphor-icons/core/assets/fill/chat-circle-fill.svg';
import HouseLineFilled from '@phosphor-icons/core/assets/fill/house-line-fill.svg';
import SunFilled from '@phosphor-icons/core/assets/fill/sun-fill.svg';
import TicketFilled from '@phosphor-icons/core/assets/fill/ticket-fill.svg';
import UserCircleFilled from '@phosphor-icons/core/assets/fill/user-circle-fill.svg';
import CalendarDots from '@phosphor-icons/core/assets/regular/calendar-dots.svg';
import ChartBar from '@phosphor-icons/core/assets/regular/chart-bar.svg';
import ChatCircle from '@phosphor-icons/core/assets/regular/chat-circle.svg';
import HouseLine from '@phosphor-icons/core/assets/regular/house-line.svg';
import Sun from '@phosphor-icons/core/assets/regular/sun.svg';
import Ticket from '@phosphor-icons/core/assets/regular/ticket.svg';
import UserCircle from '@phosphor-icons/core/assets/regular/user-circle.svg';
import type { IconName } from 'korvane';
import type { FC } from 'react';
import type { SvgProps } from 'react-native-svg';

/**
 * Either the name of an icon or a component to render. A typeof check for a string tells them
 * apart.
 */
type Drawing = IconName | FC<SvgProps>;

export type TabDrawings = { resting: Drawing; focused: Drawing };

/**
 * With satisfies, each entry must have both drawings, while the keys stay known by name, so a
 * misspelt tab fails to compile. A Record annotation would accept any string as a key.
 */
export const tabDrawings = {
  chat: { resting: ChatCircle, focused: ChatCircleFilled },
  profile: { resting: UserCircle, focused: UserCircleFilled },
  today: { resting: Sun, focused: SunFilled },
  bookings: { resting: Ticket, focused: TicketFilled },
  calendar: { resting: CalendarDots, focused: CalendarDotsFilled },
  hosting: { resting: ChartBar, focused: ChartBarFilled },
  earnings: { resting: 'piggy-bank', focused: 'piggy-bank-two-tone' },
  pro: { resting: 'duckie', focused: 'duck-two-tone' },
  manage: { resting: HouseLine, focused: HouseLineFilled },
} satisfies Record<string, TabDrawings>;

/*
 * Lists notification channels and derives the type of their ids from that list.
 */
import type { NotificationChannel } from '@/platform/localNotifications/types';

/**
 * `as const` keeps the ids literal; otherwise the type below would be any string.
 */
export const NOTIFICATION_CHANNELS = [
  { id: 'guest-host-messaging', name: 'Guest-Host Messaging', importance: 'high' },
  { id: 'updates', name: 'New app version available', importance: 'default' },
] as const satisfies NotificationChannel[];

export type NotificationChannelId = (typeof NOTIFICATION_CHANNELS)[number]['id'];

/*
 * Holds the fixed table of the four notification channels, in the order in which the settings
 * screen lists them. Each entry ties a channel to its wording, its icon and the two analytics
 * events for switching it on or off. The screen maps over the table and uses the event strings as
 * method names on the analytics client.
 */
import { NotificationChannel } from '@/core/enums/account';

export const CHANNEL_ROWS = [
  {
    channel: NotificationChannel.EMAIL,
    label: 'Emails',
    icon: 'Envelope',
    enableEvent: 'userPressedEnableEmailNotifications',
    disableEvent: 'userPressedDisableEmailNotifications',
    note: null,
  },
  {
    channel: NotificationChannel.PUSH,
    label: 'Push notifications',
    icon: 'NotificationBell',
    enableEvent: 'userPressedEnablePushNotifications',
    disableEvent: 'userPressedDisablePushNotifications',
    note: null,
  },
  {
    channel: NotificationChannel.TEXT_TRANSACTIONAL,
    label: 'Transactional text messages',
    icon: 'Sms',
    enableEvent: 'userPressedEnableTransactionalSMSNotifications',
    disableEvent: 'userPressedDisableTransactionalSMSNotifications',
    note: 'By opting in to transactional SMS, you agree to receive automated account and booking notifications. Standard messaging and data rates may apply.',
  },
  {
    channel: NotificationChannel.TEXT_MARKETING,
    label: 'Marketing text messages',
    icon: 'Sms',
    enableEvent: 'userPressedEnableMarketingSMSNotifications',
    disableEvent: 'userPressedDisableMarketingSMSNotifications',
    note: 'By opting in to marketing SMS, you agree to receive automated marketing messages and promotions. Standard messaging and date rates may apply.',
  },
] as const;

/**
 * `as const` keeps each string literal, so the event names stay exact enough to index the
 * analytics client.
 */
export type ChannelRowData = (typeof CHANNEL_ROWS)[number];

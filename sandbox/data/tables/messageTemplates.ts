import { HOUR } from '../time';

/** Each of them starts a message by itself, once the host has switched it on. */
export const templateEvents = {
  BOOKING_CONFIRMATION: {
    title: 'Booking confirmed',
    description: 'As soon as a booking is confirmed',
    icon: 'seal-check',
    text: 'Hi {{guest_first_name}}, thank you for booking! I look forward to seeing you on {{booking_date}} at {{start_time}}.',
    from: 'confirmedAt',
    shift: 0,
  },
  BEFORE_RESERVATION_24H: {
    title: 'The day before',
    description: '24 hours before the reservation starts',
    icon: 'calendar-check',
    text: "Hi {{guest_first_name}}, see you tomorrow at {{start_time}}! You'll find us at {{address}}. Is there anything you would like to know before you come?",
    from: 'start',
    shift: -24 * HOUR,
  },
  BEFORE_RESERVATION_2H: {
    title: 'Just before arrival',
    description: '2 hours before the reservation starts',
    icon: 'clock',
    text: 'Hi {{guest_first_name}}, everything is ready for you at {{start_time}}. {{access_instructions}}',
    from: 'start',
    shift: -2 * HOUR,
  },
  BOOKING_COMPLETION: {
    title: 'After the visit',
    description: 'When the reservation is completed',
    icon: 'hand-waving',
    text: 'Thank you for coming, {{guest_first_name}}! I hope you enjoyed {{listing_title}}. A short review would mean a lot to me.',
    from: 'end',
    shift: HOUR,
  },
} as const;

/** What the demo host answers with again and again. */
export const quickReplies = [
  {
    icon: 'door-open',
    title: 'Check-in',
    text: 'Hi {{guest_first_name}}! On {{booking_date}} you can come in from {{start_time}}. {{access_instructions}}',
  },
  {
    icon: 'chat',
    title: 'Parking',
    text: 'You can park right in front of the house, at {{address}}. Please keep our neighbors’ driveway free.',
  },
  {
    icon: 'clock',
    title: 'Staying longer',
    text: 'Of course! Your booking goes on until {{end_time}}. To stay longer, add the time in the app, and I will see it right away.',
  },
  {
    icon: 'hand-waving',
    title: 'Thank you',
    text: 'Thank you for being such lovely guests, {{guest_first_name}}. You are welcome back any time!\n{{host_first_name}}',
  },
];

export const guestCheckIn = {
  title: 'How will your guest check in?',
  description: 'Easy, neighbor-friendly parking makes for a smooth arrival for everyone.',
  items: {
    selfService: {
      title: 'This is a self serve experience',
      description: 'Guests follow your instructions and let themselves in',
    },
    hostGreet: {
      title: 'Someone will greet them when they arrive.',
      description: 'I love meeting new people',
    },
    mayGreet: {
      title: 'Available to greet them upon request',
      description: 'Leave it up to the guests',
    },
  },
} as const;

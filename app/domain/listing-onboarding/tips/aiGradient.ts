/** The assistant's colours, from the bottom left to the top right. */
export const aiGradient = {
  colors: ['#0044FF', '#39BAFF', '#BC69FF'],
  locations: [0, 0.4755, 0.7461],
  start: { x: 0.15, y: 0.86 },
  end: { x: 0.85, y: 0.14 },
} as const;

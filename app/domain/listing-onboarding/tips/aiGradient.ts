import { colors } from 'korvane';

/** The assistant's colours, from the bottom left to the top right. */
export const aiGradient = {
  colors: [colors['score-excellent-start'], colors['score-excellent-middle'], colors['score-excellent-end']],
  locations: [0, 0.4755, 0.7461],
  start: { x: 0.15, y: 0.86 },
  end: { x: 0.85, y: 0.14 },
} as const;

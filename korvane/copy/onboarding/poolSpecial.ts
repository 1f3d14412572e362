/**
 * Gives the amenities step its heading and hint, typed as literals.
 */
export const poolSpecial = {
  title: 'What makes your pool special?',
  description: 'Select as many amenities as you have. You may charge for some later.',
} as const;

/**
 * Gives the restroom step its heading and hint.
 */
export const restroomAccess = {
  title: 'What restroom access can guests expect?',
  description: 'Tell guests how private your space feels and set clear rules upfront.',
} as const;

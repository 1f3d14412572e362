/**
 * Asks the host to confirm a pause. The name has two slots, as written in the title and in lower
 * case within the sentence.
 */
export const poolPassesPauseModal = {
  title: 'Are you sure you would want to pause your {{passName}}?',
  description:
    'This will hide your {{lowerCasePassName}} from your profile. note this change will not affect current pass holders',
  cta: 'Pause pass',
  nevermindCta: 'Nevermind',
} as const;

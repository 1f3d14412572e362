/**
 * Words the pool rules step, with the labels for writing, saving, editing and deleting a rule of
 * the host's own.
 */
export const whatsAllowed = {
  title: 'What’s allowed at your pool?',
  addAdditionalRules: {
    title: 'Add additional context or rules',
    placeholder: 'Write a paragraph explaining your rules or sharing more context',
    saveRule: 'Save rule',
    edit: 'Edit',
    delete: 'Delete',
  },
} as const;

/** How a step that could not save its settings says so, and reports it. */
export const detailsFailure = {
  failureText: 'Error saving details, please try again',
  report: { name: 'Onboarding details', message: 'There was an issue saving listing details' },
};

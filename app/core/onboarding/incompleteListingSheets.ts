/** Closes what asks a host to finish a listing: the prompt, and the list of several such listings over it. */
type IncompleteListingSheets = { dismissSelector(): void; dismissPrompt(): void };

const open = new Set<IncompleteListingSheets>();

/** Gives the function that takes them out again. */
export function registerIncompleteListingSheets(sheets: IncompleteListingSheets): () => void {
  open.add(sheets);
  return () => void open.delete(sheets);
}

export function dismissAllIncompleteListingSheets() {
  for (const { dismissSelector, dismissPrompt } of open) {
    dismissSelector();
    dismissPrompt();
  }
}

/**
 * Without either, a row shows the booking against the edits that are not sent yet; with `userIsReviewing`,
 * against the change that waits for an answer; with both, the values from before its latest change against it.
 */
export type EditRowProps = { userIsReviewing?: boolean; swap?: boolean };

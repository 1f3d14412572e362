import pluralize from 'pluralize';

/** Names no number before the first count, nor when nothing was found. */
export const showListingsLabel = (total?: number) =>
  total ? `Show ${pluralize('listing', total, true)}` : 'Show listings';

import pluralize from 'pluralize';

/** What new terms mean for those who hold a pass. Nothing if nobody does. */
export const describeMembers = (count: number) =>
  count > 0 &&
  `${pluralize('member', count, true)} ${count === 1 ? 'keeps' : 'keep'} the Pass they bought until their month ends.`;

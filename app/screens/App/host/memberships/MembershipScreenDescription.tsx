/*
 * Tells hosts, below the title of both pass editors, how discounts work.
 */
import { Text } from 'korvane';

export const MembershipScreenDescription = () => (
  <Text color="secondary">
    Set discounts for each tier of Pass guests can purchase. The more monthly hours they buy, the more they
    save and the more your earn.
  </Text>
);

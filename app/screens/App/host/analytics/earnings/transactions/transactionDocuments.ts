/*
 * The two paged queries behind the transactions list, and the one row type that both of their
 * answers fit. Completed and upcoming transactions come from different fields of the server, so
 * useTransactions runs the query for the chosen type and reads the rows as Transaction.
 */
import type {
  GetCompletedTransactionsQuery,
  GetCompletedTransactionsQueryVariables,
  GetUpcomingTransactionsQuery,
  GetUpcomingTransactionsQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export type TransactionType = 'completed' | 'upcoming';

/**
 * Indexing with number takes the type of a single row out of the generated list type.
 */
type Completed = GetCompletedTransactionsQuery['completedTransactionsV2']['data'][number];
type Upcoming = GetUpcomingTransactionsQuery['upcomingTransactions']['data'][number];

/** Only a completed transaction can name the pass that earned it. */
export type Transaction = Omit<Upcoming, '__typename'> & Partial<Pick<Completed, 'pass_name'>>;

/**
 * The alias gives booking_status the name that upcoming rows use, so both kinds of row have a
 * status. The ids matter too: they key the list and merge rows that arrive on more than one page.
 */
export const getCompletedTransactions: TypedDocumentNode<
  GetCompletedTransactionsQuery,
  GetCompletedTransactionsQueryVariables
> = gql`
  query getCompletedTransactions($data: TransactionsInput!, $first: Int, $page: Int) {
    completedTransactionsV2(data: $data, first: $first, page: $page) {
      paginatorInfo {
        total
        currentPage
        hasMorePages
      }
      data {
        id
        date
        amount
        booking_id
        swimmer_name
        swimmer_image
        status: booking_status
        pay_out_at
        paid_out_at
        pass_name
        guest_pass_id
      }
    }
  }
`;

/**
 * Asks for no pass, which is why pass_name is optional in Transaction.
 */
export const getUpcomingTransactions: TypedDocumentNode<
  GetUpcomingTransactionsQuery,
  GetUpcomingTransactionsQueryVariables
> = gql`
  query getUpcomingTransactions($data: TransactionsInput!, $first: Int, $page: Int) {
    upcomingTransactions(data: $data, first: $first, page: $page) {
      paginatorInfo {
        total
        currentPage
        hasMorePages
      }
      data {
        id
        date
        amount
        booking_id
        swimmer_name
        swimmer_image
        status
        pay_out_at
        paid_out_at
      }
    }
  }
`;

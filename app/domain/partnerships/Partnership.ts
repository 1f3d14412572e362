import type { PartnershipFragment } from '@/core/graphql/generated';

/**
 * A partner programme: a listing type with its own look and its own way to book. Without explicit availability it is
 * sold out.
 */
export type Partnership = Omit<PartnershipFragment, 'survey'> & {
  /** Asked before a booking: question texts by answer key. */
  survey?: Record<string, string>[] | null;
};

/** Tells a programme from the refusal that the server may send in its place. */
export const isActivePartnership = <Answer extends { __typename?: string }>(
  answer: Answer | null | undefined,
): answer is Answer & Partnership => answer?.__typename === 'Partnership';

export const findPartnership = (partnerships: readonly Partnership[], listingType?: string | null) =>
  partnerships.find(({ listingTypeName }) => listingTypeName === listingType);

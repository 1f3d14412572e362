/*
 * Types the params of the report stack: the first step needs a listing id, the second takes none.
 */
import type { StackScreenProps } from '@react-navigation/stack';

export type ReportRoutes = {
  ReportListing: { listingId: string };
  ReportSuccessful: undefined;
};

export type ReportProps<Name extends keyof ReportRoutes> = StackScreenProps<ReportRoutes, Name>;

/*
 * Gives the identity step its icon, words and openness for each verification status, as plain data
 * that the screen looks up by status.
 */
import { colors } from 'korvane';
import type { IconName } from '@/components';
import type { IdVerificationStatus } from '@/core/graphql/generated';

/**
 * Without `isOpen` the row can't be pressed.
 */
type IdentityRow = {
  icon: IconName;
  iconSize?: number;
  iconColor?: string;
  title: string;
  subtitle?: string;
  /** A press starts a check. */
  isOpen?: boolean;
};

const AMBER = '#F7BE18';

/**
 * The `Record` type makes a new status a type error until it has a row. Failed and under-age
 * guests may try again; VERIFIED and PENDING leave `isOpen` out.
 */
export const identityRows: Record<IdVerificationStatus, IdentityRow> = {
  UNVERIFIED: { icon: 'Verification', title: 'Verify your identity with Stripe', isOpen: true },
  VERIFIED: { icon: 'Verification', title: 'Your ID is verified!' },
  FAILED: {
    icon: 'Alert',
    iconSize: 24,
    iconColor: AMBER,
    title: 'ID Verification Failed - please try again!',
    isOpen: true,
  },
  UNDER_AGE: {
    icon: 'CloseTransparent',
    iconSize: 24,
    iconColor: colors['red-500'],
    title: 'Verification failed',
    subtitle: 'You must be 18+ to book on Lagunex. Please upload a valid ID.',
    isOpen: true,
  },
  PENDING: {
    icon: 'Verification',
    title: 'Pending verification',
    subtitle: 'Verification can take up to 30 min to process',
  },
};

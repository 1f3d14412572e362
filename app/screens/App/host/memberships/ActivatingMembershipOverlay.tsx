/*
 * Covers the screen while passes are being activated, with a text that callers can replace.
 */
import { ProgressCover } from '@/domain/passes/host/ProgressCover';

export const ActivatingMembershipOverlay = ({ customText = 'Activating your Passes' }) => (
  <ProgressCover text={customText} />
);

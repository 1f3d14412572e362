import { ProgressCover } from '@/domain/passes/ProgressCover';

export const ActivatingMembershipOverlay = ({ customText = 'Activating your Passes' }) => (
  <ProgressCover text={customText} />
);

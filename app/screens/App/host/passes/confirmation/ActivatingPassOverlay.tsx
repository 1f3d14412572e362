import { ProgressCover } from '@/domain/passes/ProgressCover';

export const ActivatingPassOverlay = () => <ProgressCover text="Activating your pass" />;

/*
 * Covers the screen with a progress message for a pass being activated.
 */
import { ProgressCover } from '@/domain/passes/host/ProgressCover';

export const ActivatingPassOverlay = () => <ProgressCover text="Activating your pass" />;

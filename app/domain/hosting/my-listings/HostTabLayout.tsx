import { ScreenLayout, type ScreenLayoutProps } from '@/components';
import { useHasScreenBeneath } from '@/core/navigation/useHasScreenBeneath';

/** The frame of a host's tab: its name in large letters, and a way back only where it was opened on another screen. */
export const HostTabLayout = (props: ScreenLayoutProps) => (
  <ScreenLayout
    preset="fixed"
    headerPreset="largeBold"
    leftType={useHasScreenBeneath() ? 'left' : 'none'}
    {...props}
  />
);

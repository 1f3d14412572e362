import { ScreenLayout, type ScreenLayoutProps } from '@/components';

/** The frame of a host's tab: its name in large letters, and no way back. */
export const HostTabLayout = (props: ScreenLayoutProps & { title: string }) => (
  <ScreenLayout
    preset="fixed"
    headerPreset="largeBold"
    leftType="none"
    safeAreaProps={{ edges: ['top'] }}
    {...props}
  />
);

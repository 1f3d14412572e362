import type { ScreenLayoutProps } from '@/components/frames/header-scaffold/ScreenLayoutProps';
import { IntroFooter, leaveIntro } from './IntroFooter';

/** The header and footer that the intro screens of the first onboarding share. */
export const introFrame: ScreenLayoutProps = {
  title: 'Listing on Lagunex is quick and easy!',
  titlePresetOverride: 'title-3',
  headerPreset: 'largeBold',
  onLeftPress: leaveIntro,
  safeAreaProps: { edges: ['top', 'bottom'] },
  footer: <IntroFooter />,
};

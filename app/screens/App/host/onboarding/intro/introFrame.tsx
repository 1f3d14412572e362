import type { ScreenLayoutProps } from '@/components/frames/header-scaffold/ScreenLayoutProps';
import { IntroFooter, leaveIntro } from './IntroFooter';

/** What every intro of the first generation has around its own words. */
export const introFrame: ScreenLayoutProps = {
  title: 'Listing on Lagunex is quick and easy!',
  titlePresetOverride: 'title-3',
  headerPreset: 'largeBold',
  onLeftPress: leaveIntro,
  safeAreaProps: { edges: ['top', 'bottom'] },
  footer: <IntroFooter />,
};

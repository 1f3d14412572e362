/*
 * Lays out a heading, an optional caption and description, and the given content in one of two
 * looks. useOnboardingV2 decides between them: it picks the text colours and the props of the
 * layout together, so that the text stays readable on its background. The size of the screen only
 * affects type sizes and spacing.
 */
import { type ColorToken, presets, Typography } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import type { ScreenLayoutProps } from '@/components/frames/header-scaffold/ScreenLayoutProps';
import { SpacedContainerOnboardingV2 } from '@/components/primitives/SpacedContainer';
import { useIsSmallScreen } from '@/components/utils/device/useIsSmallScreen';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { introFrame } from '@/screens/App/host/onboarding/intro/introFrame';

type Props = Pick<ScreenLayoutProps, 'rightType' | 'onRightPress'> & {
  /**
   * An empty caption takes no room, whereas a single space is drawn and holds the line, which
   * suits a caption that is still loading.
   */
  caption?: string;
  title: string;
  /**
   * A string gets the frame's size and pale colour. Any other node is drawn as it is and brings
   * its own style.
   */
  description?: ReactNode;
  backgroundColor?: ColorToken;
  /**
   * Used in the second generation only, like backgroundColor and the header's props.
   */
  footer?: ReactNode;
  children: ReactNode;
};

/**
 * The frame of the screens between two parts of the onboarding. In the first onboarding, the same content has a white
 * background and the footer of the intro.
 */
export function MilestoneFrame({
  caption,
  title,
  description,
  backgroundColor = 'accent-700',
  footer,
  children,
  ...header
}: Props) {
  const isSecondGeneration = useOnboardingV2();
  const isSmall = useIsSmallScreen();
  const [ink, paleInk] = isSecondGeneration
    ? (['white', 'text-on-inverse-secondary'] as const)
    : (['text-primary', 'text-secondary'] as const);

  // introFrame replaces the whole set rather than adding to it, so in the first generation nothing
  // the caller passes for header, background or footer has an effect. In the second, leftType
  // comes after the spread and is fixed.
  const frame: ScreenLayoutProps = isSecondGeneration
    ? { ...header, leftType: 'none', backgroundColor, safeAreaProps: { edges: ['top'] }, footer }
    : introFrame;

  return (
    <ScreenLayout titlePresetOverride="title-3" {...frame}>
      <SpacedContainerOnboardingV2>
        <View style={[styles.words, isSmall && styles.tightWords]}>
          {!!caption && (
            <Typography weight="semibold" color={ink}>
              {caption}
            </Typography>
          )}
          <Typography
            role="heading"
            variant="title"
            size={isSmall ? 'sm' : 'xl'}
            weight="extrabold"
            color={ink}
          >
            {title}
          </Typography>
          {typeof description === 'string' ? (
            <Typography size={isSmall ? 'base' : 'lg'} weight="medium" color={paleInk}>
              {description}
            </Typography>
          ) : (
            description
          )}
        </View>
        {children}
      </SpacedContainerOnboardingV2>
    </ScreenLayout>
  );
}

/**
 * On small screens tightWords comes later in the style array and overrides both values of `words`.
 */
const styles = StyleSheet.create({
  words: { gap: presets[2], paddingBottom: presets[4] },
  tightWords: { gap: presets[1], paddingBottom: presets[3] },
});

/*
 * Builds the styles of an alert-like card once, as the module loads, in a map from preset name to
 * style sheet. Each key of the map is a preset name, and a further preset needs the same style
 * names as `main` to be interchangeable with it.
 */
import { colors, shadows, presets as spacing } from 'korvane';
import { StyleSheet } from 'react-native';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { fontSizes, fontWeights } from '@/components/theme/typography';

/**
 * `rightBorder` sets a width alone and takes its colour from `buttonContainer`, so it has to be
 * laid over that style.
 */
export const presets = {
  main: StyleSheet.create({
    innerContainer: {
      width: '85%',
      maxWidth: 340,
      maxHeight: '85%',
      borderRadius: 12,
      backgroundColor: colors.white,
      boxShadow: shadows.floating,
    },
    paddingContainer: {
      gap: spacing[1],
      paddingHorizontal: horizontalSpacing.midLarge,
      paddingVertical: verticalSpacing.medium,
    },
    title: {
      fontSize: fontSizes.large,
      fontFamily: fontWeights.bold,
      textAlign: 'center',
      color: colors['text-primary'],
    },
    text: {
      fontSize: fontSizes.medium,
      fontFamily: fontWeights.regular,
      textAlign: 'center',
      color: colors['text-primary'],
    },
    buttonsContainer: { flexDirection: 'row' },
    buttonContainer: { flex: 1, borderTopWidth: 1, borderColor: colors['neutralLight-500'] },
    button: { width: '100%', minHeight: 44, flexGrow: 1, justifyContent: 'center', padding: 10 },
    buttonText: {
      fontSize: fontSizes.large,
      fontFamily: fontWeights.bold,
      textAlign: 'center',
      color: '#06c',
    },
    rightBorder: { borderRightWidth: 1 },
  }),
};

/*
 * Lays out one section of a screen: its children sit in a view with the shared margins. The
 * divider is a sibling of that view, so the margins don't narrow it, and it's left out unless
 * asked for.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { horizontalSpacing, verticalSpacing } from '@/components';
import { PassCheckoutDivider } from './PassCheckoutDivider';

type Props = ViewProps & { children: ReactNode; showDivider?: boolean };

/**
 * The caller's `style` comes last in the array, so it can override a margin.
 */
export function PassCheckoutSectionWrapper({ children, showDivider = false, style, ...rest }: Props) {
  return (
    <>
      <View {...rest} style={[styles.section, style]}>
        {children}
      </View>
      {showDivider && <PassCheckoutDivider />}
    </>
  );
}

const styles = StyleSheet.create({
  section: { marginHorizontal: horizontalSpacing.midLarge, marginVertical: verticalSpacing.large },
});

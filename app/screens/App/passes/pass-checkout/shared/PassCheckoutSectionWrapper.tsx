/*
 * Gives a checkout section its margins, an optional heading and an optional divider. The divider
 * stands beside the padded view, not inside it, so the section's margins don't narrow it.
 */
import { Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { horizontalSpacing, verticalSpacing } from '@/components';
import { PassCheckoutDivider } from './PassCheckoutDivider';

type Props = ViewProps & { title?: string; children: ReactNode; showDivider?: boolean };

/**
 * `style` comes after the section's own and wins over it; other view props, such as `onLayout`,
 * land on the same view.
 */
export function PassCheckoutSectionWrapper({ title, children, showDivider = false, style, ...rest }: Props) {
  return (
    <>
      <View {...rest} style={[styles.section, style]}>
        {title && (
          <Text role="heading" preset="title-3" weight="bold">
            {title}
          </Text>
        )}
        {children}
      </View>
      {showDivider && <PassCheckoutDivider />}
    </>
  );
}

const styles = StyleSheet.create({
  section: { marginHorizontal: horizontalSpacing.midLarge, marginVertical: verticalSpacing.large },
});

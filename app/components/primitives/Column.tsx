/*
 * Draws a View whose `justify` is short for `justifyContent`; `style` comes later in the array and
 * wins over it.
 */
import type { ComponentPropsWithRef } from 'react';
import { View, type ViewStyle } from 'react-native';

export type ColumnProps = ComponentPropsWithRef<typeof View> & { justify?: ViewStyle['justifyContent'] };

export function Column({ justify, style, ...rest }: ColumnProps) {
  return <View {...rest} style={[justify && { justifyContent: justify }, style]} />;
}

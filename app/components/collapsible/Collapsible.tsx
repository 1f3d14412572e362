/*
 * Passes `open` through context to the header and panel anywhere below it, inside two nested views
 * for styling. It keeps no state, so opening and closing is up to the owner.
 */
import { memo, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CollapsibleProvider } from './useCollapsible';

type CollapsibleProps = {
  open: boolean;
  /** Usually a `CollapsibleHeader` and a `CollapsiblePanel`. */
  children?: ReactNode;
  outerStyle?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
};

export const Collapsible = memo(function Collapsible({
  open,
  children,
  outerStyle,
  innerStyle,
}: CollapsibleProps) {
  return (
    <CollapsibleProvider value={{ open }}>
      <View style={outerStyle}>
        <View style={innerStyle}>{children}</View>
      </View>
    </CollapsibleProvider>
  );
});
Collapsible.displayName = 'Collapsible';

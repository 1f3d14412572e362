import { radius, Touchable } from 'korvane';
import { memo, type ReactNode, use } from 'react';
import { StyleSheet } from 'react-native';
import { TIC_OPTIONS } from '@/core/constants';
import { haptics } from '@/platform/haptics';
import { CollapsibleContext } from './useCollapsible';

type CollapsibleHeaderProps = {
  children?: ReactNode;
  /** The header opens nothing by itself: its owner flips `open` here. */
  onPress(): void;
  haptic?: boolean;
  disabled?: boolean;
  testID?: string;
};

export const CollapsibleHeader = memo(function CollapsibleHeader({
  onPress,
  haptic = false,
  ...rest
}: CollapsibleHeaderProps) {
  // Only for the screen reader, so a header also works outside a Collapsible.
  const open = use(CollapsibleContext)?.open;

  function press() {
    if (haptic) haptics.trigger('impactLight', TIC_OPTIONS);
    onPress();
  }

  return (
    <Touchable {...rest} aria-expanded={open} pressedOpacity={0.8} onPress={press} style={styles.header} />
  );
});
CollapsibleHeader.displayName = 'CollapsibleHeader';

const styles = StyleSheet.create({
  // The card around it would cut a focus ring that lay outside.
  header: { borderRadius: radius.lg, outlineOffset: -2 },
});

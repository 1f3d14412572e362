import { Touchable } from 'korvane';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { TIC_OPTIONS } from '@/core/constants';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { contextMenu } from '@/platform/contextMenu';
import type { MenuAction, MenuProps } from '@/platform/contextMenu/types';
import { haptics } from '@/platform/haptics';

type ContextMenuProps = Omit<ViewProps, 'style' | 'children' | 'role'> & {
  actions: readonly MenuAction[];
  /** The edge of the children at which the menu opens. */
  side?: 'left' | 'right';
  /** `name` is the chosen action's title. */
  onPress?(event: { nativeEvent: { name: string } }): void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A long press offers what can be done with the children. The menu itself is made only then. */
export function ContextMenu({ actions, side = 'left', onPress, style, children, ...rest }: ContextMenuProps) {
  const [isOpen, setIsOpen] = useState(false);
  const choose = (name: string) => onPress?.({ nativeEvent: { name } });

  function open() {
    // A browser tells of a long touch twice.
    if (isOpen) return;
    haptics.trigger('impactLight', TIC_OPTIONS);
    setIsOpen(true);
  }

  return (
    <View style={style}>
      <Touchable
        role="group"
        pressedOpacity={1}
        onLongPress={open}
        accessibilityActions={actions.map(({ title }) => ({ name: title, label: title }))}
        onAccessibilityAction={({ nativeEvent }) => choose(nativeEvent.actionName)}
        {...contextMenu.getOpenerProps(open)}
        {...rest}
      >
        {children}
      </Touchable>
      {isOpen && <Menu actions={actions} side={side} onChoose={choose} onClose={() => setIsOpen(false)} />}
    </View>
  );
}

/** Closes with its screen: it would lie above what a link or a push opens. */
function Menu(props: MenuProps) {
  const isScreenFocused = useIsScreenFocused();
  const close = useEffectEvent(props.onClose);
  useEffect(() => {
    if (!isScreenFocused) close();
  }, [isScreenFocused]);
  return <contextMenu.Menu {...props} />;
}

import type { Context, PropsWithChildren } from 'react';
import { ScrollView, type ScrollViewProps, VirtualizedList } from 'react-native';
import { ScrollView as GestureScrollView } from 'react-native-gesture-handler';

// React Native's own `Modal` resets these two in the same way; neither is exported by name.
const ListContext = VirtualizedList.contextType as Context<null>;
const ScrollContext = (ScrollView as unknown as { Context: Context<null> }).Context;

/** A list in here scrolls by itself, also within a list that runs the same way. */
export function OwnScrolling({ children }: PropsWithChildren) {
  return (
    <ListContext value={null}>
      <ScrollContext value={null}>{children}</ScrollContext>
    </ListContext>
  );
}

/** Keeps a sideways swipe from a carousel around the list, and from a sheet's drag. */
export const ownSwipeProps = {
  nestedScrollEnabled: true,
  renderScrollComponent: (props: ScrollViewProps) => <GestureScrollView {...props} />,
};

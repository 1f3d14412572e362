import type { ComponentType, Context, PropsWithChildren } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { ScrollView as GestureScrollView } from 'react-native-gesture-handler';

// React Native's own `Modal` resets these two in the same way; neither has a type.
const ListContextResetter: ComponentType<PropsWithChildren> = require('@react-native/virtualized-lists')
  .default.VirtualizedListContextResetter;
const ScrollContext = (ScrollView as unknown as { Context: Context<null> }).Context;

/** A list in here scrolls by itself, also within a list that runs the same way. */
export function OwnScrolling({ children }: PropsWithChildren) {
  return (
    <ListContextResetter>
      <ScrollContext value={null}>{children}</ScrollContext>
    </ListContextResetter>
  );
}

/** Keeps a sideways swipe from a carousel around the list, and from a sheet's drag. */
export const ownSwipeProps = {
  nestedScrollEnabled: true,
  renderScrollComponent: (props: ScrollViewProps) => <GestureScrollView {...props} />,
};

import { type ScrollEventsHandlersHookType, useScrollEventsHandlersDefault } from '@gorhom/bottom-sheet';
import { useSharedValue } from 'react-native-reanimated';

/** A rising sheet pins its list to the top. This lets the list start further down, until it is first dragged. */
export const useSheetScrollHandlers: ScrollEventsHandlersHookType = (...scrollable) => {
  const { handleOnBeginDrag, handleOnScroll, ...others } = useScrollEventsHandlersDefault(...scrollable);
  const wasDragged = useSharedValue(false);

  return {
    ...others,
    handleOnBeginDrag: (event, context) => {
      'worklet';
      wasDragged.set(true);
      handleOnBeginDrag?.(event, context);
    },
    handleOnScroll: (event, context) => {
      'worklet';
      if (wasDragged.get()) handleOnScroll?.(event, context);
    },
  };
};

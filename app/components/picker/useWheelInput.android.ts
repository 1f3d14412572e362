import type { UseWheelInput } from './WheelControl';

export const useWheelInput: UseWheelInput = ({ texts, row, moveTo }) => ({
  wheelProps: {
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityValue: { text: texts[row] },
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }) => {
      if (nativeEvent.actionName === 'increment') moveTo(row + 1);
      if (nativeEvent.actionName === 'decrement') moveTo(row - 1);
    },
  },
  // To a screen reader the wheel is one control. A keyboard steps through the rows.
  getRowProps: () => ({ accessible: false, importantForAccessibility: 'no' }),
});

/** A screen reader cannot drag. */
export const openSheetProps = (open: () => void): object => ({
  accessible: true,
  accessibilityActions: [{ name: 'activate' }],
  onAccessibilityAction: open,
});

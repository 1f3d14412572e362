/** Each sheet finds out by itself whether it has something to show. */
export type OnLoadSheetProps = {
  /** Once: when the guest has closed the sheet, or as soon as it turns out that it will not show. */
  onDismiss(): void;
};

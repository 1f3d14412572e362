/** What the owner of a sheet moves it with: `useRef<SheetHandle>(null)`, given as `forwardRef` or `sheetRef`. */
export type SheetHandle = {
  /** Opens a modal sheet, and builds its content; raises an inline one to the owner's first snap point. */
  present(): void;
  /** Takes the sheet away. Safe at any time, also when it was never presented. */
  dismiss(): void;
  close(): void;
  /** A close that no drag can interrupt. */
  forceClose(): void;
  /** To the highest snap point. */
  expand(): void;
  /** To snap index 0. */
  collapse(): void;
  snapToIndex(index: number): void;
  /** For a modal sheet: "40%", or points, in place of its own heights until it has gone. */
  snapToPosition(height: string | number): void;
};

/** The moves that both forms of sheet leave to the library. */
export type SheetMoves = Omit<SheetHandle, 'present' | 'dismiss'>;

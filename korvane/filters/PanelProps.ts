export type PanelProps<Value> = {
  value: Value;
  /** Given only the fields that changed: the filter makes the record whole. */
  onChange(change: Partial<Value>): void;
  /** The filter's own, to which the panel appends the names of its controls. */
  testID?: string;
};

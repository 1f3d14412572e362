/** What a step says, with {space} for what the listing is. */
export interface Words {
  title: string;
  subtitle?: string;
  /** What opens the assistant's tip, and the tip. */
  tip?: readonly [label: string, text: string];
  button?: string;
}

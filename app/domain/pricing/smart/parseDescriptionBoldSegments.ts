export type DescriptionSegment = { text: string; bold: boolean };

const BOLD = /\*\*(.+?)\*\*/g;

/** "Save **15%** today" as its plain and bold runs. Markers without a word between them stay in the text. */
export function parseDescriptionBoldSegments(text: string): DescriptionSegment[] {
  const segments = text
    .split(BOLD)
    .map((run, index) => ({ text: run, bold: index % 2 === 1 }))
    .filter((segment) => segment.text);
  return segments.length > 0 ? segments : [{ text, bold: false }];
}

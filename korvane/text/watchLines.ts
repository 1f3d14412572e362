import type { LayoutChangeEvent, TextProps } from 'react-native';

/** A browser tells only where each character stands. */
function readLines({ firstChild: node }: HTMLElement): string[] {
  const text = node?.textContent ?? '';
  const range = document.createRange();
  const starts: number[] = [];
  let lineTop: number | undefined;

  for (let index = 0; node && index < text.length; index += 1) {
    range.setStart(node, index);
    range.setEnd(node, index + 1);
    const top = range.getClientRects()[0]?.top ?? lineTop;
    if (top !== lineTop) starts.push(index);
    lineTop = top;
  }
  return starts.map((start, line) => text.slice(start, starts[line + 1]));
}

/** For a text: hears at every layout what stands on each of its lines. */
export const watchLines = (listener: (lines: string[]) => void): TextProps => ({
  onLayout({ nativeEvent }: LayoutChangeEvent) {
    listener(readLines((nativeEvent as unknown as { target: HTMLElement }).target));
  },
});

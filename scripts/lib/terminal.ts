const isTerminal = Boolean(process.stdout.isTTY);
const hasColor = isTerminal && !process.env.NO_COLOR;

/** Whether a line can be changed after it is printed, with somebody there to see it. */
export const hasLiveLine = isTerminal && !process.env.CI && process.env.TERM !== 'dumb';

const style = (code: number) => (text: string) => (hasColor ? `\x1b[${code}m${text}\x1b[0m` : text);

export const bold = style(1);
export const dim = style(2);
export const red = style(31);
export const green = style(32);
export const cyan = style(36);

/** Keeps a line that changes below all that is printed, until the program ends. */
export function keepLastLine(say: () => string) {
  const { stdout, stderr } = process;
  const write = stdout.write.bind(stdout);
  const erase = () => write('\r\x1b[K');
  // A line that wraps could not be erased.
  const draw = () => write(dim(say().slice(0, (stdout.columns || 80) - 1)));

  for (const stream of [stdout, stderr]) {
    const print = stream.write.bind(stream) as (...args: unknown[]) => boolean;
    stream.write = (...args: unknown[]) => {
      erase();
      const hasRoom = print(...args);
      draw();
      return hasRoom;
    };
  }
  setInterval(() => erase() && draw(), 1000).unref();
  process.on('exit', erase);
}

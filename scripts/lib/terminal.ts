const hasColor = Boolean(process.stdout.isTTY) && !process.env.NO_COLOR;

const style = (code: number) => (text: string) => (hasColor ? `\x1b[${code}m${text}\x1b[0m` : text);

export const bold = style(1);
export const dim = style(2);
export const red = style(31);
export const green = style(32);
export const cyan = style(36);

/** Cuts "Add *photos* now" into its plain and its bold parts. Asterisks around nothing stay as they are. */
export const splitBold = (text: string) =>
  text
    .split(/(\*[^*]+\*)/)
    .map((part, index) =>
      index % 2 ? { text: part.slice(1, -1), isBold: true } : { text: part, isBold: false },
    )
    .filter(({ text: words }) => words);

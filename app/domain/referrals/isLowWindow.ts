/** Whether the gift card and what goes with it must be drawn closer together. */
export const isLowWindow = ({ height }: { height: number }) => height < 700;

import { GroupLookContext, Text, type TextProps } from './Text';

/** One paragraph of `Text` runs, which take its look unless they name their own. */
export function TextGroup({ preset, weight, color, font, ...rest }: TextProps) {
  return (
    <GroupLookContext value={{ preset, weight, color, font }}>
      <Text {...rest} />
    </GroupLookContext>
  );
}

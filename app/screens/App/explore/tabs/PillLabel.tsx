import { Text } from 'korvane';

/** The strip has one height, so its words follow the phone's text size only as far as they fit. */
export function PillLabel({ isHighlighted, children }: { isHighlighted: boolean; children: string }) {
  return (
    <Text
      preset="subheadline"
      weight="bold"
      color={isHighlighted ? 'white' : 'text-primary'}
      numberOfLines={1}
      maxFontSizeMultiplier={1.4}
    >
      {children}
    </Text>
  );
}

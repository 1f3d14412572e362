import { evenLines, Text } from 'korvane';
import { useEnclosingSheet } from '@/components/frames/useEnclosingSheet';

/** The title of what can fill a screen or a sheet, in the size that each gives its titles. */
export const PageTitle = ({ children }: { children: string }) => (
  <Text
    role="heading"
    preset={useEnclosingSheet().isInSheet ? 'title-3' : 'title-2'}
    textBreakStrategy="balanced"
    style={evenLines}
  >
    {children}
  </Text>
);

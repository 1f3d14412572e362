import { View } from 'react-native';
import { RowSkeleton } from './RowSkeleton';

const WIDTHS = ['42%', '30%', '38%', '26%', '46%'] as const;

/** Up to five rows of a `SectionList`, before it is known which there are. */
export const MenuSkeleton = ({ rows }: { rows: number }) => (
  <View role="progressbar" aria-label="Loading">
    {WIDTHS.slice(0, rows).map((width) => (
      <RowSkeleton key={width} width={width} />
    ))}
  </View>
);

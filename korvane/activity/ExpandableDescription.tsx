import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { linkKeyProps } from '../text/linkKeys';
import { Typography, type TypographyProps } from '../text/Typography';
import { watchLines } from '../text/watchLines';
import { colors } from '../tokens/colors';
import {
  buildCollapsedLinesFromLayout,
  buildFallbackCollapsedLines,
  type CollapsedLines,
} from './collapsedLines';

const LONG_TEXT = 90;

const LOOK: TypographyProps = {
  size: 'sm',
  weight: 'medium',
  color: 'text-secondary',
  letterSpacing: 0.07,
};

type Props = {
  bodyText: string;
  isQuote?: boolean;
  /** Lets a body that is long, or takes more than two lines, begin as two. */
  shouldDescriptionExpand?: boolean;
  /** Called by "See" in place of expanding. */
  onSeeCta?(): void;
};

export function ExpandableDescription({
  bodyText,
  isQuote = false,
  shouldDescriptionExpand = false,
  onSeeCta,
}: Props) {
  const [isExpanded, setExpanded] = useState(false);
  const [measured, setMeasured] = useState<CollapsedLines>();

  const text = isQuote ? `“${bodyText}”` : bodyText;
  const canCollapse = shouldDescriptionExpand && !isExpanded;
  const lines = measured ?? (text.length > LONG_TEXT ? buildFallbackCollapsedLines(text) : undefined);

  function measure(laidOut: string[]) {
    const next = buildCollapsedLinesFromLayout(laidOut);
    // Every drawing may be followed by a layout: the same lines must not lead to another drawing.
    setMeasured((known) =>
      known?.firstLine === next?.firstLine && known?.secondLine === next?.secondLine ? known : next,
    );
  }

  return (
    <View style={styles.row}>
      {isQuote && <View style={styles.bar} />}
      <View style={styles.column}>
        {canCollapse && (
          // It stays while the text is collapsed, since a window can change its width.
          <View aria-hidden style={styles.hidden}>
            <Typography {...LOOK} {...watchLines(measure)} style={styles.measured}>
              {text}
            </Typography>
          </View>
        )}
        {canCollapse && lines ? (
          <Typography {...LOOK}>
            {lines.firstLine && `${lines.firstLine}\n`}
            {`${lines.secondLine}...`}
            <Typography
              {...LOOK}
              {...linkKeyProps}
              role="link"
              aria-label="See more"
              weight="bold"
              onPress={() => (onSeeCta ? onSeeCta() : setExpanded(true))}
            >
              <Typography {...LOOK} weight="bold" underline>
                See
              </Typography>
              ...
            </Typography>
          </Typography>
        ) : (
          <Typography {...LOOK}>{text}</Typography>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  bar: { width: 4, borderRadius: 1, backgroundColor: colors['neutralLight-300'] },
  column: { flex: 1 },
  hidden: { height: 0, overflow: 'hidden' },
  // Out of the flow, or the box without height would leave it none to be laid out in.
  measured: { position: 'absolute', left: 0, right: 0 },
});

import { Card, colors, Icon, type IconName, type IconProps, presets, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';

/** A piece of a title. Only a highlighted one can be pressed. */
export type TitleSegment = { text: string; highlighted?: boolean; onPress?(): void };

type InfoHighlightCardProps = {
  /** Above the title, unless there is a `leftIcon`. */
  topIcon?: IconName;
  topIconColor?: IconProps['color'];
  leftIcon?: IconName;
  leftIconColor?: IconProps['color'];
  title?: string | TitleSegment[];
  description?: string;
};

/** A tinted card for advice, parts of whose title can be pressed. */
export function InfoHighlightCard({
  topIcon = 'book',
  topIconColor,
  leftIcon,
  leftIconColor,
  title,
  description,
}: InfoHighlightCardProps) {
  return (
    <Card style={[styles.card, !!leftIcon && styles.row]}>
      <Icon name={leftIcon ?? topIcon} color={leftIcon ? leftIconColor : topIconColor} />
      <View style={styles.words}>
        {!!title?.length && <Title title={title} />}
        {!!description && (
          <Typography
            size="sm"
            weight={leftIcon ? 'medium' : undefined}
            color={leftIcon ? 'primary' : 'secondary'}
          >
            {description}
          </Typography>
        )}
      </View>
    </Card>
  );
}

const Title = ({ title }: { title: string | TitleSegment[] }) =>
  typeof title === 'string' ? (
    <Typography color="primary">{title}</Typography>
  ) : (
    <View style={styles.title}>
      {title.map((segment, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same words may stand twice.
        <Segment key={index} {...segment} />
      ))}
    </View>
  );

function Segment({ text, highlighted, onPress }: TitleSegment) {
  // A plain blank at the edge of a text has no width.
  const words = text.replace(/^ | $/g, '\u00A0');
  if (!highlighted) return <Typography color="blackAlpha-full">{words}</Typography>;

  const link = (
    <Typography color="accent-600" underline>
      {words}
    </Typography>
  );
  if (!onPress) return link;
  return (
    <Touchable pressedOpacity={0.7} drawnHeight={24} onPress={onPress}>
      {link}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: presets[2],
    marginTop: 8,
    borderColor: colors['accent-100'],
    backgroundColor: colors['accent-100'],
    boxShadow: 'none',
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  words: { flexShrink: 1, gap: presets[1] },
  title: { flexDirection: 'row', flexWrap: 'wrap' },
});

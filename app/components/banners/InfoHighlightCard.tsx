import { Card, colors, Icon, type IconName, type IconProps, presets, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { TitleSegment } from './TitleSegment';

export type InfoHighlightCardProps = {
  /** Above the title, unless there is a `leftIcon`. */
  topIcon?: IconName;
  topIconColor?: IconProps['color'];
  leftIcon?: IconName;
  leftIconColor?: IconProps['color'];
  title?: string | TitleSegment[];
  description: string;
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
        <Typography
          size="sm"
          weight={leftIcon ? 'medium' : undefined}
          color={leftIcon ? 'primary' : 'secondary'}
        >
          {description}
        </Typography>
      </View>
    </Card>
  );
}

const Title = ({ title }: { title: string | TitleSegment[] }) => (
  <Typography color="primary">{typeof title === 'string' ? title : title.map(({ text }) => text)}</Typography>
);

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
});

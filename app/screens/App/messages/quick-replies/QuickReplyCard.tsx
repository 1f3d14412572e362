/*
 * Draws one quick reply: an icon and its title in a row, and below them the message, cut after two
 * lines.
 */
import { Card, colors, Icon, type IconName, presets, Row, Typography } from 'korvane';
import { StyleSheet } from 'react-native';
import { moderateScale } from '@/components';

/**
 * Leads from the icon names that templates carry to those of `korvane`: `clock` gives
 * `clock-countdown`. Null or a missing icon ends at `chat`, as does an unlisted name such as
 * `star`.
 */
const ICONS: Record<string, IconName> = {
  'minus-circle': 'minus',
  'check-circle': 'check-circle',
  clock: 'clock-countdown',
  chat: 'chat',
  'calendar-check': 'calendar-check',
  'door-open': 'door-open',
  'hand-waving': 'hand-waving',
};

type Props = { title: string; description: string; icon?: string | null };

export function QuickReplyCard({ title, description, icon }: Props) {
  return (
    <Card style={styles.card}>
      <Row style={styles.heading}>
        <Icon name={ICONS[icon ?? ''] ?? 'chat'} width={21} height={22} color="blackAlpha-full" />
        <Typography weight="bold" emphasized style={styles.title}>
          {title}
        </Typography>
      </Row>
      <Typography weight="medium" emphasized color="text-secondary" numberOfLines={2}>
        {description}
      </Typography>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: presets[1],
    marginBottom: moderateScale(12),
    borderColor: colors['border-primary'],
    borderRadius: moderateScale(16),
  },
  heading: { alignItems: 'center', gap: presets[2] },
  title: { flex: 1 },
});

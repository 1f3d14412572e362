import { colors, Text as Label, presets, radius, Touchable } from 'korvane';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { horizontalSpacing, LagunexSvg, Text } from '@/components';
import type { InviteMethod } from './useSendInvites';

const METHODS = [
  { method: 'text', icon: 'ShareSms', title: 'Send a text' },
  { method: 'link', icon: 'ShareLink', title: 'Share invite link' },
  { method: 'contacts', icon: 'UserThree', title: 'Choose from contacts' },
] as const;

type Props = { waitingFor?: InviteMethod; onChoose(method: InviteMethod): void };

/** How a friend is invited. */
export const InviteMethods = ({ waitingFor, onChoose }: Props) => (
  <View style={styles.step}>
    <Text role="heading" preset="h1" weight="bold" text="Invite friends!" />
    <View>
      {METHODS.map(({ method, icon, title }, index) => (
        <Touchable
          key={method}
          disabled={!!waitingFor}
          aria-busy={waitingFor === method}
          onPress={() => onChoose(method)}
          style={[styles.row, index > 0 && styles.ruled]}
        >
          <View style={styles.icon}>
            <LagunexSvg icon={icon} color={colors['text-accent']} />
          </View>
          <Label weight="semibold" style={styles.title}>
            {title}
          </Label>
          {waitingFor === method ? (
            <ActivityIndicator color={colors.blue} />
          ) : (
            <LagunexSvg icon="ChevronRight" color={colors['icon-secondary']} />
          )}
        </Touchable>
      ))}
    </View>
  </View>
);

const ICON_SIZE = 44;

const styles = StyleSheet.create({
  step: {
    gap: presets[2],
    paddingTop: presets[4],
    paddingBottom: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], paddingVertical: 12 },
  ruled: { borderTopWidth: 1, borderTopColor: colors['border-secondary'] },
  icon: {
    width: ICON_SIZE,
    height: ICON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['accent-100'],
  },
  title: { flex: 1 },
});

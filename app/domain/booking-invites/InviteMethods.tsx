/*
 * Draws a heading and a row for each entry of `METHODS`, and hands the pressed row's `method` to
 * `onChoose`, keeping no state itself. While `waitingFor` is set, all rows are disabled and the
 * one it names is busy, so no second choice starts meanwhile.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, Text } from '@/components';
import { IconRow } from '@/components/list/IconRow';
import type { InviteMethod } from './useSendInvites';

/**
 * `as const` keeps each `method` a literal, which `onChoose` needs; a plain string wouldn't
 * compile. The order here is the order on the screen.
 */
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
        <IconRow
          key={method}
          icon={icon}
          title={title}
          ruled={index > 0}
          busy={waitingFor === method}
          disabled={!!waitingFor}
          onPress={() => onChoose(method)}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  step: {
    gap: presets[2],
    paddingTop: presets[4],
    paddingBottom: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
});

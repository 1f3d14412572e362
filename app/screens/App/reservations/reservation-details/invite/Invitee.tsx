/*
 * Draws one row of the guest list: photo, name and a check mark once the invitation was accepted.
 * Whoever booked also sees the email address and gets the whole row as a checkbox, while others
 * get a plain view. The row keeps no state: isSelected comes from the list, and a press only calls
 * onSelect.
 */
import { colors, Icon, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Checkbox, horizontalSpacing } from '@/components';
import type { BookingInvite } from './BookingInvite';
import { InviteePhoto } from './InviteePhoto';

const PHOTO_SIZE = 50;

type Props = {
  invitee: BookingInvite;
  isSelected: boolean;
  onSelect(): void;
  /** Whoever looks made the booking, and so can select. */
  isPrime: boolean;
};

/** Somebody who was invited to a booking. */
export function Invitee({ invitee, isSelected, onSelect, isPrime }: Props) {
  const { attendee, acceptedAt, firstName, lastName } = invitee;
  // Missing parts are left out before joining, so a first name alone brings no trailing space.
  const invitedAs = [firstName, lastName].filter(Boolean).join(' ');
  // The attendee's first name wins over the name in the invitation. Empty strings fall through as
  // well, which ?? would let pass.
  const name = attendee?.firstName || invitedAs || 'Unknown Name';

  const content = (
    <>
      <View>
        <InviteePhoto address={attendee?.imgUrl} size={PHOTO_SIZE} />
        {!!acceptedAt && (
          <View accessible role="img" aria-label="Joined" style={styles.mark}>
            <Icon name="check" width={11} color="white" />
          </View>
        )}
      </View>
      <View style={styles.words}>
        <Text weight="semibold" numberOfLines={1}>
          {name}
        </Text>
        {isPrime && !!attendee?.email && (
          <Text preset="caption" color="secondary" numberOfLines={1} ellipsizeMode="clip">
            {attendee.email}
          </Text>
        )}
      </View>
    </>
  );
  if (!isPrime) return <View style={styles.row}>{content}</View>;

  // The label is put together by hand, as in "Ana, joined", and starts with the name, which the
  // list's test relies on.
  return (
    <Touchable
      role="checkbox"
      aria-checked={isSelected}
      aria-label={[name, acceptedAt && 'joined', attendee?.email].filter(Boolean).join(', ')}
      monitored-as="An invited guest"
      onPress={onSelect}
      style={styles.row}
    >
      {content}
      <Checkbox selected={isSelected} selectedColor={colors['blackAlpha-full']} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    marginHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[3],
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  mark: {
    position: 'absolute',
    top: -3,
    right: -3,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: radius.full,
    backgroundColor: colors['green-500'],
  },
  words: { flex: 1, gap: 2 },
});

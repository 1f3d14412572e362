/*
 * Draws one guest as a single pressable row: photo, name and pass on the left, then the amount
 * spent, the last visit and a menu icon. The values are tidied first, and the same tidied values
 * feed both the visible text and the spoken label. The whole row is the target, and the dots are
 * only a sign of it. Pressing calls back to the table, which knows the guest.
 */
import { colors, GuestPhoto, Icon, presets, proTabManageGuests, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { getPassHolderBadgeColor } from './getPassHolderBadgeColor';
import type { GuestRow } from './manageGuestsDocuments';
import { useGuestColumns } from './useGuestColumns';

const { title: MORE_ACTIONS } = proTabManageGuests.manageGuests.popup.moreActions;

type Props = { item: GuestRow; onPressMenu(): void };

export function ManageGuestsTableRow({ item, onPressMenu }: Props) {
  const columns = useGuestColumns();
  const { user, totalSpent, lastVisit, passType } = item;
  // `||` rather than `??`, because a name of blanks trims to an empty string and must also become
  // "Guest".
  const name = user.firstname?.trim() || 'Guest';
  // A label counts only together with a pass type. Without a type, or with a blank label, the pass
  // line is left out.
  const pass = passType ? item.passHolderLabel?.trim() : undefined;
  // May be undefined, in which case the swatch gets no background and the label no colour of its
  // own.
  const passColor = passType ? getPassHolderBadgeColor(passType) : undefined;

  // The label joins what the columns show, and `filter(Boolean)` drops the gaps. A nameless guest
  // without a pass who spent $120 and came on 3 May is read as the action's title, then ": Guest,
  // $120, 3 May", with no doubled comma.
  return (
    <Touchable
      aria-label={[`${MORE_ACTIONS}: ${name}`, pass, totalSpent, lastVisit].filter(Boolean).join(', ')}
      onPress={onPressMenu}
      style={[...columns.row, styles.row]}
    >
      <View style={[columns.name, styles.person]}>
        <GuestPhoto image={user.img_url?.trim()} size="sm" />
        <View style={styles.words}>
          <Typography size="sm" weight="bold" numberOfLines={2}>
            {name}
          </Typography>
          {!!pass && (
            <View style={styles.pass}>
              <View style={[styles.swatch, passColor && { backgroundColor: colors[passColor] }]} />
              <Typography
                size="xs"
                weight="semibold"
                color={passColor}
                numberOfLines={2}
                style={styles.words}
              >
                {pass}
              </Typography>
            </View>
          )}
        </View>
      </View>
      <Typography
        fontSize={columns.valueSize}
        maxFontSizeMultiplier={columns.valueGrowth}
        weight="medium"
        numberOfLines={1}
        style={columns.total}
      >
        {totalSpent}
      </Typography>
      <Typography
        fontSize={columns.valueSize}
        maxFontSizeMultiplier={columns.valueGrowth}
        weight="medium"
        color="text-secondary"
        numberOfLines={2}
        style={columns.lastVisit}
      >
        {lastVisit}
      </Typography>
      <View style={columns.actions}>
        <Icon name="dots-vertical" width={20} color="text-secondary" />
      </View>
    </Touchable>
  );
}

/**
 * `words` may shrink, so a long name or pass label wraps beside the photo instead of pushing the
 * other columns.
 */
const styles = StyleSheet.create({
  row: { minHeight: 64, paddingVertical: presets[2] },
  person: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  words: { flexShrink: 1 },
  pass: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
  swatch: { width: 8, height: 8, borderRadius: 2 },
});

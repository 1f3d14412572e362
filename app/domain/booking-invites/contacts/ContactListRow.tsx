/*
 * Draws one way to reach a contact as a checkbox row: picture, name, number or e-mail address, and
 * a pill that says whether it is chosen. The row keeps no state of its own. Selection and search
 * come in as props, and a press hands the row's value back through `onPress`. The search filters
 * nothing here; it is passed on so that both texts can highlight their match.
 */
import { colors, presets, radius, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Helpers, horizontalSpacing, moderateScale, Text, UserAvatar } from '@/components';
import { type ContactRow, contactName, contactValue } from './contactRows';
import { HighlightedText } from './HighlightedText';

type Props = {
  row: ContactRow;
  search: string;
  isSelected: boolean;
  hasLine: boolean;
  /**
   * Gets the number or address and not the row, so two contacts that share a number cannot be told
   * apart by the receiver.
   */
  onPress(value: string): void;
};

export function ContactListRow({ row, search, isSelected, hasLine, onPress }: Props) {
  const value = contactValue(row);
  // `contactName` puts a blank between both names even when both are empty. Trimmed, " " becomes
  // "", which leaves out the name's line and makes the label the bare value instead of ",
  // 555-0142".
  const name = contactName(row).trim();

  return (
    <Touchable
      role="checkbox"
      aria-checked={isSelected}
      aria-label={name ? `${name}, ${value}` : value}
      monitored-as="A contact"
      pressedOpacity={0.7}
      onPress={() => onPress(value)}
      style={styles.row}
    >
      <UserAvatar profileImg={Helpers.getAvatar(row.thumbnailPath)} config={{ showContacts: true }} />
      <View style={[styles.body, hasLine && styles.line]}>
        <View style={styles.words}>
          {!!name && <HighlightedText search={search} text={name} weight="bold" />}
          <HighlightedText search={search} text={value} textColor={colors['text-secondary']} />
        </View>
        <View style={[styles.button, isSelected && styles.selected]}>
          <Text preset="h5" weight="bold" color={isSelected ? colors.white : colors['accent-500']}>
            {isSelected ? 'Selected' : '+ Invite'}
          </Text>
        </View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingLeft: horizontalSpacing.midLarge,
  },
  body: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    minHeight: 72,
    paddingVertical: presets[2],
    paddingRight: horizontalSpacing.midLarge,
  },
  line: { borderBottomWidth: 1, borderBottomColor: colors['border-secondary'] },
  words: { flex: 1, gap: 2 },
  button: {
    minWidth: moderateScale(90),
    paddingHorizontal: presets[2],
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors['border-accent'],
    borderRadius: radius.full,
  },
  selected: { backgroundColor: colors['background-accent'] },
});

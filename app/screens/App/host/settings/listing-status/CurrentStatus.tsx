import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/components/controls/Checkbox';
import { ListingStatusInput } from '@/core/enums/listing';
import {
  type ListingStatusKey,
  type ListingStatusTexts,
  settingsConstants,
} from '@/domain/listing-availability/settingsConstants';
import { arenaForListingType } from '@/domain/listings/arenaForListingType';
import { ListingStatus } from '@/domain/listings/ListingStatus';
import { type NoticeActions, StatusNotices } from './StatusNotices';
import { stringifyDate } from './stringifyDate';
import type { ListingForStatus } from './useListingStatus';

type Props = NoticeActions & {
  listing: ListingForStatus;
  /** What the host can choose. Otherwise the card tells how the listing stands. */
  fixedStatus?: ListingStatusKey;
  action?(): void;
};

/** Whoever is neither live nor paused counts as unlisted. */
function statusKeyOf({ status }: ListingForStatus): ListingStatusKey {
  if (status === ListingStatus.Live) return ListingStatusInput.ACTIVE;
  return status === ListingStatus.Paused ? 'offseason' : ListingStatusInput.UNLISTED;
}

export function CurrentStatus({ listing, fixedStatus, action, ...noticeActions }: Props) {
  const status = fixedStatus ?? statusKeyOf(listing);
  const texts: ListingStatusTexts = settingsConstants.listingStatuses[status];
  const isUnlisted = status === ListingStatusInput.UNLISTED;
  const arena = arenaForListingType(listing.listingType?.name);

  const drawCard = (title: string, text = '') => (
    <>
      <View style={styles.words}>
        <Text preset="headline" weight="bold">
          {title}
        </Text>
        <Text preset="subheadline" color="secondary">
          {text.replace('{space}', arena).replace('{date}', stringifyDate(listing.pause_end))}
        </Text>
      </View>
      <Checkbox
        selected={!action}
        selectedColor={isUnlisted ? colors['red-500'] : colors['accent-500']}
        style={styles.box}
      />
    </>
  );

  if (action)
    return (
      <Touchable onPress={action} style={[styles.card, styles.option]}>
        {drawCard(texts.label, texts.text)}
      </Touchable>
    );

  return (
    <View style={styles.current}>
      <Text role="heading" preset="headline" weight="bold">
        Current
      </Text>
      <View style={[styles.card, isUnlisted ? styles.unlisted : styles.listed]}>
        {drawCard(texts.activeLabel ?? texts.label, texts.activeText)}
      </View>
      <StatusNotices listing={listing} status={status} arena={arena} {...noticeActions} />
    </View>
  );
}

const styles = StyleSheet.create({
  current: { gap: presets[3] },
  card: {
    flexDirection: 'row',
    gap: presets[3],
    padding: presets[3],
    borderWidth: 2,
    borderRadius: radius.lg,
  },
  words: { flex: 1, gap: presets[1] },
  box: { alignSelf: 'center' },
  option: { borderColor: colors['background-secondary'], backgroundColor: colors['background-secondary'] },
  listed: { borderColor: colors['border-accent'], backgroundColor: colors['accent-100'] },
  unlisted: { borderColor: colors['red-500'], backgroundColor: `${colors['red-500']}10` },
});

/*
 * Lists the host's listings in a sheet, with a menu for each listing that has actions and a button
 * for adding another. A press on a row goes to `pick`, which closes the sheet through `leaveFor`
 * and either reports the id or sends an unfinished listing on to onboarding. A single
 * `ListingMenuSheet` serves all the rows, and `menuListing` tells it which one was pressed.
 * Selecting, adding and deleting are left to the callbacks in the props.
 */
import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { Button, colors, MIN_TARGET, main, presets, radius, Text, Touchable } from 'korvane';
import { type Ref, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BottomSheet,
  horizontalSpacing,
  moderateScale,
  type SheetHandle,
  StrokeGlyphIcon,
} from '@/components';
import { findCover } from '@/components/image/findCover';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { findListingType } from '@/core/graphql/findListingType';
import { describePlace } from '@/domain/hosting/listing-cards/describePlace';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { isListingIncompleteForHostFlows } from '@/domain/hosting/selected-listing/manageTabSelection';
import { navigateIncompleteListingToReadyToContinue } from '@/domain/listing-onboarding/resume/navigateIncompleteListingToReadyToContinue';
import { ListingPhoto } from '@/domain/results/photos/ListingPhoto';
import { ListingMenuSheet } from './ListingMenuSheet';
import { ListingStatusLine } from './ListingStatusLine';
import { canChangeStatus, canShare } from './listingActions';
import { useLeaveSheet } from './useLeaveSheet';

type Props = {
  sheetRef: Ref<SheetHandle>;
  listings: readonly HostListing[];
  selectedId?: string;
  /** Another listing has been chosen and is loading. Choosing the selected one again then cancels that. */
  isBusy: boolean;
  /**
   * Affects the selected row alone, which then says that it is being edited.
   */
  showsEditing: boolean;
  showsStatus: boolean;
  /** Whether the listings can be managed here, too. */
  hasActions: boolean;
  onSelectListingId(id: string): void;
  onAddListing(): void;
  /**
   * Without it, the menu has no Delete entry.
   */
  onDeleteListing?(id: string): void;
  /** The sheet was closed without choosing anything. */
  onDismiss?(): void;
};

/**
 * Stands outside the component so that each render passes the same array.
 */
const SNAP_POINTS = ['80%'];

/**
 * For `leaveFor` when the sheet should close as the result of a choice, but has nothing further to
 * do itself.
 */
const stay = () => {};

export function ChangeListingSheet({
  sheetRef,
  listings,
  selectedId,
  isBusy,
  showsEditing,
  showsStatus,
  hasActions,
  onSelectListingId,
  onAddListing,
  onDeleteListing,
  onDismiss,
}: Props) {
  // A `Ref` may be a callback, which has no `current` to call, so the sheet is driven by the
  // handle from this hook.
  const sheet = useSheetHandle(sheetRef);
  const menu = useRef<SheetHandle>(null);
  // Stays set after the menu has closed, until another listing's menu is opened.
  const [menuListing, setMenuListing] = useState<HostListing>();
  const { leaveFor, events } = useLeaveSheet(sheet, onDismiss);
  const title = hasActions && selectedId ? main.previewDropdown.changeListing : 'Select a listing';

  function pick(listing: HostListing) {
    const { id } = listing;
    // The selected listing is exempt even if it is unfinished: pressing it closes the sheet
    // instead of leading to onboarding.
    if (id !== selectedId && isListingIncompleteForHostFlows(listing)) {
      leaveFor(() => goOnWith(listing));
      return;
    }
    leaveFor(stay);
    // With '11' selected, pressing '12' reports '12', while pressing '11' merely closes the sheet.
    // If '12' is still loading, pressing '11' is reported as well.
    if (id !== selectedId || isBusy) onSelectListingId(id);
  }

  function goOnWith({ id, listingType }: HostListing) {
    const isGreeted = navigateIncompleteListingToReadyToContinue({
      listingId: id,
      listingType: findListingType(listingType),
    });
    // If onboarding did not take the listing over, it is selected like a finished one, so the
    // press is not lost.
    if (!isGreeted) onSelectListingId(id);
  }

  function openMenu(listing: HostListing) {
    setMenuListing(listing);
    // The ref is filled whenever this runs, since rows get a menu button only under `hasActions`,
    // which also renders the menu sheet.
    menu.current?.present();
  }

  // Mirrors the conditions of the menu's entries, so that no row opens an empty menu. Once
  // `onDeleteListing` is given, each row has one, because deleting does not depend on the listing.
  const hasMenu = (listing: HostListing) =>
    hasActions && (canShare(listing) || canChangeStatus(listing) || !!onDeleteListing);

  return (
    <>
      <BottomSheet
        {...events}
        isModal
        forwardRef={sheet}
        snapPoints={SNAP_POINTS}
        dismissPreset="rightX"
        accessibilityLabel={title}
        renderHeaderContent={
          <Text role="heading" preset="title-2" weight="bold" style={styles.title}>
            {title}
          </Text>
        }
      >
        <BottomSheetFlatList
          data={listings}
          keyExtractor={({ id }: HostListing) => id}
          renderItem={({ item }: { item: HostListing }) => (
            <ListingOption
              listing={item}
              isSelected={item.id === selectedId}
              showsEditing={showsEditing}
              showsStatus={showsStatus}
              onPress={() => pick(item)}
              onMorePress={hasMenu(item) ? () => openMenu(item) : undefined}
            />
          )}
          ListFooterComponent={
            hasActions ? (
              <Button
                fullWidth
                size="lg"
                variant="outline"
                leftIcon="plus"
                onPress={() => leaveFor(onAddListing)}
              >
                {main.previewDropdown.addListing}
              </Button>
            ) : null
          }
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
        />
      </BottomSheet>
      {hasActions && (
        <ListingMenuSheet
          sheetRef={menu}
          listing={menuListing}
          beforeNavigate={() => leaveFor(stay)}
          onDelete={onDeleteListing}
        />
      )}
    </>
  );
}

type ListingOptionProps = {
  listing: HostListing;
  isSelected: boolean;
  showsEditing: boolean;
  showsStatus: boolean;
  onPress(): void;
  /**
   * Left out for a listing without actions; the row then has no menu button.
   */
  onMorePress?(): void;
};

/**
 * The row holds two touchables side by side, not one inside the other, so opening the menu does
 * not also choose the listing.
 */
function ListingOption({
  listing,
  isSelected,
  showsEditing,
  showsStatus,
  onPress,
  onMorePress,
}: ListingOptionProps) {
  // `||` rather than `??`, because a draft's title can be an empty string.
  const title = listing.title || 'Untitled listing';

  return (
    <View style={[styles.option, isSelected && styles.selected]}>
      <Touchable aria-current={isSelected} pressedOpacity={0.7} onPress={onPress} style={styles.choice}>
        <View style={styles.photo}>
          <ListingPhoto
            url={findCover(listing.images)?.url}
            width={PHOTO_WIDTH}
            listingType={listing.listingType?.name}
          />
        </View>
        <View style={styles.words}>
          <Text preset="headline" weight="bold" numberOfLines={3}>
            {title}
          </Text>
          {!listing.title && (
            <Text preset="caption" color="secondary" numberOfLines={1}>
              {describePlace({ ...listing, state: '' })}
            </Text>
          )}
          {showsStatus && <ListingStatusLine status={listing.status} />}
          {isSelected && showsEditing && (
            <Text preset="caption" weight="bold" color="text-accent">
              Currently editing
            </Text>
          )}
        </View>
      </Touchable>
      {onMorePress && (
        <Touchable
          aria-label={`More for ${title}`}
          aria-haspopup="dialog"
          onPress={onMorePress}
          style={styles.more}
        >
          <StrokeGlyphIcon name="more-vertical" size={22} color={colors['icon-secondary']} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * Shared by the photo and its frame, so the two keep the same width. It is read only when a row
 * renders, by which time the module has been evaluated.
 */
const PHOTO_WIDTH = 96;

/**
 * The border is 1 wide whether or not a row is selected. Only its colour changes, so selecting a
 * row doesn't shift the layout.
 */
const styles = StyleSheet.create({
  title: { paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[3] },
  list: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[5] },
  option: {
    flexDirection: 'row',
    borderWidth: 1,
    borderRadius: radius.lg,
    borderColor: colors['border-secondary'],
  },
  selected: { borderColor: colors['text-primary'] },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: presets[3], padding: presets[2] },
  photo: { width: PHOTO_WIDTH, height: moderateScale(76), overflow: 'hidden', borderRadius: radius.md },
  words: { flex: 1, gap: presets[1] },
  more: { width: MIN_TARGET, alignItems: 'center', justifyContent: 'center' },
});

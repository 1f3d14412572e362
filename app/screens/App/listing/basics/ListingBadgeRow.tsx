/*
 * Shows the badges a listing has earned as a row of pills, together with the bottom sheet that
 * explains them. Two flags become a list of kinds, and each kind looks up its title, icon and text
 * in one table that row and sheet share. Pressing any pill reports the press and presents the
 * sheet through a ref, so whether it is open is not kept as state here. With no badge earned,
 * neither row nor sheet is rendered.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { type Ref, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  BottomSheet,
  horizontalSpacing,
  type IconName,
  LagunexSvg,
  type SheetHandle,
  template,
} from '@/components';
import type { GlobalListingType } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';

type Props = {
  showQualityBadge?: boolean;
  showFanFavoriteBadge?: boolean;
  hostName?: string | null;
  listingId: string;
  listingType: GlobalListingType;
};

/** What the listing has earned. A press explains it. */
export function ListingBadgeRow({
  showQualityBadge = false,
  showFanFavoriteBadge = false,
  hostName,
  listingId,
  listingType,
}: Props) {
  const sheet = useRef<SheetHandle>(null);
  // Quality comes before FanFavorite in the row. The sheet gets a reversed copy, so with both
  // earned it explains FanFavorite first. The copy is needed because reverse() changes the array
  // it is called on, and the row maps the same one.
  const kinds = [
    ...(showQualityBadge ? [ListingBadgeKind.Quality] : []),
    ...(showFanFavoriteBadge ? [ListingBadgeKind.FanFavorite] : []),
  ];
  // Stands after useRef, since hooks must run in the same order on every render, even when the
  // flags change.
  if (kinds.length === 0) return null;

  function explain() {
    // The two flags tell which badges the listing has, not which one was pressed, as both pills
    // share this handler.
    SegmentService.client?.userPressedBadgeInfoCard({
      isFanFavorite: showFanFavoriteBadge,
      isTopLagunex: showQualityBadge,
      listingId,
      globalListingType: listingType,
    });
    // The ref is filled once the sheet has mounted, and until then the press is only reported.
    sheet.current?.present();
  }

  return (
    <View style={styles.row}>
      {kinds.map((kind) => (
        <Touchable key={kind} drawnHeight={30} onPress={explain} style={styles.badge}>
          <LagunexSvg icon={listingBadges[kind].icon} width={12} height={12} color={colors.white} />
          <Text preset="subheadline" weight="bold" color="white">
            {listingBadges[kind].title}
          </Text>
        </Touchable>
      ))}
      <ListingBadgesSheet kinds={[...kinds].reverse()} hostName={hostName} forwardRef={sheet} />
    </View>
  );
}

/**
 * Stands in for an enum: the object gives the values and the type of the same name gives their
 * union, 0 | 1.
 */
const ListingBadgeKind = { Quality: 0, FanFavorite: 1 } as const;

type ListingBadgeKind = (typeof ListingBadgeKind)[keyof typeof ListingBadgeKind];

/**
 * Being a Record over the kinds, it fails to compile if a new kind has no entry. The sheet fills
 * {{name}} in; a text without it reads the same for any host.
 */
const listingBadges: Record<ListingBadgeKind, { title: string; icon: IconName; text: string }> = {
  [ListingBadgeKind.Quality]: {
    title: 'Top Lagunex',
    icon: 'Rating',
    text: '{{name}} is a communicative, experienced, and highly rated host.',
  },
  [ListingBadgeKind.FanFavorite]: {
    title: 'Highly Rebooked',
    icon: 'HeartFilled',
    text: 'This listing is frequented by repeat bookers - guests keep coming back!',
  },
};

/**
 * Both the visible heading and the label that screen readers get for the sheet.
 */
const TITLE = 'Guests love this listing';

const SNAP_POINTS = ['40%', '80%'];

type ListingBadgesSheetProps = {
  kinds: readonly ListingBadgeKind[];
  hostName?: string | null;
  forwardRef: Ref<SheetHandle>;
};

/** What a listing's badges mean. */
function ListingBadgesSheet({ kinds, hostName, forwardRef }: ListingBadgesSheetProps) {
  // Added as padding below the last explanation, so that scrolled content can clear the home
  // indicator.
  const { bottom } = useSafeAreaInsets();

  return (
    <BottomSheet
      isModal
      dismissPreset="leftX"
      snapPoints={SNAP_POINTS}
      accessibilityLabel={TITLE}
      forwardRef={forwardRef}
    >
      <BottomSheetScrollView
        bounces={false}
        contentContainerStyle={[styles.sheet, { paddingBottom: bottom }]}
      >
        <Text role="heading" preset="title-3" weight="bold">
          {TITLE}
        </Text>
        {kinds.map((kind) => {
          // A missing or empty host name falls back, giving "This user is a communicative,
          // experienced, and highly rated host."
          const { title, icon, text } = listingBadges[kind];
          return (
            <View key={kind} style={styles.explanation}>
              <LagunexSvg icon={icon} width={24} height={24} color={colors['accent-500']} />
              <View style={styles.words}>
                <Text preset="subheadline" weight="bold">
                  {title}
                </Text>
                <Text preset="subheadline-small" weight="medium" color="secondary">
                  {template(text, { name: hostName || 'This user' })}
                </Text>
              </View>
            </View>
          );
        })}
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: presets[2], marginTop: presets[3] },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[1] + 2,
    paddingHorizontal: presets[2] + presets[1],
    paddingVertical: presets[1],
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
  sheet: { gap: presets[4], paddingHorizontal: horizontalSpacing.midLarge },
  explanation: { flexDirection: 'row', gap: presets[3] },
  words: { flex: 1, gap: presets[1] },
});

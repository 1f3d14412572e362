import { colors, MIN_TARGET, presets, radius, shadows, Text, Touchable } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Button,
  LagunexSvg,
  moderateScale,
  poolDefaultImage,
  ResponsiveImage,
  type SheetHandle,
  useAppNavigation,
} from '@/components';
import { sentenceCase } from '@/components/utils/text/sentenceCase';
import { formatInZone } from '@/components/utils/time/formatInZone';
import { readIso } from '@/components/utils/time/readTime';
import type { ListingTypeName } from '@/core/enums/listing';
import { AutoRenewState } from '@/core/enums/membership';
import { formatListingType } from '@/domain/listings/formatListingType';
import { MembershipStatusCard } from '@/domain/passes/MembershipStatusCard';
import { membershipStatusMap } from '@/domain/passes/membershipStatusMap';
import type { GuestPass } from '@/domain/passes/passFragments';
import { MembershipPaymentSuccess } from './MembershipPaymentSuccess';
import { MembershipReactivateCard } from './MembershipReactivateCard';
import { formatPassAmount, getMonthlyHours } from './passFigures';

type Props = {
  width: number;
  item: GuestPass;
  /** Without it, there are no three dots. */
  onMorePress?(): void;
  /** To look at only. */
  isFromCancel?: boolean;
};

/** A pass, how it stands, and the next thing to do with it: to book, or to mend what is wrong. */
export const MembershipSingleCard = ({ width, item, onMorePress, isFromCancel = false }: Props) => (
  <View style={[styles.card, { width }]}>
    <Listing width={width} item={item} onMorePress={onMorePress} />
    <Terms item={item} />
    {!isFromCancel && <Action item={item} />}
  </View>
);

function Listing({ width, item, onMorePress }: Pick<Props, 'width' | 'item' | 'onMorePress'>) {
  const { state, renewAvailable, pass } = item;
  const { coverImageUrl, title, rating, listingType } = pass.listing ?? {};

  return (
    <View style={styles.listing}>
      <ResponsiveImage
        source={coverImageUrl}
        defaultSource={poolDefaultImage}
        containerStyle={[styles.picture, { width: Math.min(PICTURE_WIDTH, width - WORDS_WIDTH) }]}
      />
      <View style={styles.words}>
        <Text
          preset="subheadline"
          color="secondary"
          numberOfLines={1}
          style={!!onMorePress && styles.besideMore}
        >
          {listingType && sentenceCase(formatListingType(listingType.name as ListingTypeName))}
        </Text>
        <Text weight="bold" numberOfLines={1}>
          {title}
        </Text>
        <View style={styles.standing}>
          {!!rating && (
            <View style={styles.rating}>
              <LagunexSvg icon="PassesOwnedStar" width={STAR} height={STAR} color={colors.blue} />
              <Text preset="subheadline">{rating.toPrecision(2)}</Text>
            </View>
          )}
          <MembershipStatusCard
            status={state}
            membershipDiscontinued={renewAvailable === false}
            style={styles.badge}
          />
        </View>
      </View>
      {onMorePress && (
        <Touchable aria-label={`Manage your Pass for ${title}`} onPress={onMorePress} style={styles.more}>
          <LagunexSvg icon="ThreeDots" width={DOTS} height={DOTS} />
        </Touchable>
      )}
    </View>
  );
}

function Terms({ item }: Pick<Props, 'item'>) {
  const { state, hoursLeft, price, autoRenewState, end } = item;
  const endsAt = readIso(end);
  const renews = autoRenewState !== AutoRenewState.DISABLED;
  const ending = endsAt < Date.now() ? 'Expired' : renews ? 'Renews' : 'Expires';

  return (
    <View>
      {hoursLeft && hoursLeft > 0 ? (
        <Text weight="bold" style={membershipStatusMap[state]?.hourStyle}>
          {`${hoursLeft}/${getMonthlyHours(item)} hours left`}
        </Text>
      ) : (
        <Text weight="bold">No hours left</Text>
      )}
      <Text preset="subheadline" color="secondary">
        {`${formatPassAmount(item, price)}/mo | ${ending} ${formatInZone(endsAt, undefined, 'MMMM d, yyyy')}`}
      </Text>
    </View>
  );
}

function Action({ item }: Pick<Props, 'item'>) {
  const navigation = useAppNavigation();
  const reactivateSheet = useRef<SheetHandle>(null);
  const successSheet = useRef<SheetHandle>(null);
  const { state, renewAvailable, pass } = item;
  // A state that this app does not know yet can still lead to the listing.
  const { action, actionCta, color } = membershipStatusMap[state] ?? membershipStatusMap.PAID;

  const openListing = () =>
    navigation.navigate('PoolDetailsLong', { poolId: String(pass.listingId), isSearched: false });

  function handleAction() {
    if (action === 'book') openListing();
    else reactivateSheet.current?.present();
  }

  return (
    <>
      {renewAvailable === false ? (
        <View style={styles.discontinued}>
          <Text preset="caption" color="secondary">
            This Pass is no longer available, for other options check the listing avaiable Passes.
          </Text>
          <Button preset="fullWidthBlue" text="See options" onPress={openListing} />
        </View>
      ) : (
        <Button
          preset="fullWidthBlue"
          text={actionCta}
          onPress={handleAction}
          style={{ backgroundColor: color }}
        />
      )}
      <MembershipReactivateCard
        sheetRef={reactivateSheet}
        item={item}
        onSuccess={() => successSheet.current?.present()}
      />
      <MembershipPaymentSuccess sheetRef={successSheet} isPayment={action === 'activate'} />
    </>
  );
}

const PICTURE_WIDTH = moderateScale(100);
/** With all that stands around them: on a small phone, the longest badge needs as much. */
const WORDS_WIDTH = 172;
const STAR = 16;
const DOTS = 24;

const styles = StyleSheet.create({
  card: {
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  listing: { flexDirection: 'row', gap: presets[3] },
  picture: { height: moderateScale(75), borderRadius: radius.md, overflow: 'hidden' },
  words: { flex: 1, gap: 2 },
  besideMore: { paddingRight: MIN_TARGET - presets[3] },
  standing: {
    flexGrow: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    columnGap: presets[2],
  },
  // A long word, or large type, takes a line of its own.
  badge: { position: 'relative', right: 0, bottom: 0, marginLeft: 'auto' },
  rating: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
  more: {
    position: 'absolute',
    top: -presets[3],
    right: -presets[3],
    width: MIN_TARGET,
    height: MIN_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
  discontinued: { gap: presets[2] },
});

/*
 * Congratulates the guest on a new pass in a sheet and offers to redeem it. The button calls
 * nobody directly: it leaves a mark and dismisses the sheet, and once that has closed, `end` reads
 * the mark and tells the owner.
 */
import { Image } from 'expo-image';
import { Button, colors, Icon, presets } from 'korvane';
import { type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSheet, moderateScale, type SheetHandle } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import type { ListingTypeName } from '@/core/enums/listing';
import type { PassType } from '@/core/enums/passes';
import { getPoolPassPurchaseSuccessHeroSrc } from '@/domain/passes/kinds/passKindRules';

const TITLE = 'Monthly pass unlocked!';

type Props = {
  sheetRef: RefObject<SheetHandle | null>;
  /**
   * Picks the picture at the top.
   */
  passType: PassType;
  /**
   * Fits the words of the button to the kind of space.
   */
  space?: ListingTypeName;
  /** The button was pressed, and the sheet has gone. */
  onRedeemFirstSwim(): void;
  /** The sheet has gone, for whichever reason. */
  onClose(): void;
};

export function ListingPoolPassPurchaseSuccessSheet({
  sheetRef,
  passType,
  space,
  onRedeemFirstSwim,
  onClose,
}: Props) {
  // Nothing drawn depends on it, so a ref will do, and `end` reads the value that the press has
  // just set.
  const isRedeeming = useRef(false);

  function redeem() {
    isRedeeming.current = true;
    sheetRef.current?.dismiss();
  }

  // Called once the sheet has closed: its owner unmounts it, which would cut the animation short.
  function end() {
    // After a press both callbacks run, this one first; any other way of closing runs `onClose`
    // alone. An owner that dismisses in both, as `ListingPoolPassPurchaseSuccessOverlay` does,
    // must bear being called twice.
    if (isRedeeming.current) onRedeemFirstSwim();
    onClose();
  }

  return (
    <CustomSheet
      isModal
      canClose
      enableDynamicResize
      addHorizontalSpacing
      handleComponent={null}
      sheetRef={sheetRef}
      accessibilityLabel={TITLE}
      onDismiss={end}
    >
      <View style={styles.body}>
        <View style={styles.hero}>
          <Image
            aria-hidden
            source={getPoolPassPurchaseSuccessHeroSrc(passType)}
            contentFit="contain"
            style={styles.picture}
          />
          <View accessible role="img" aria-label="Pass unlocked" style={styles.badge}>
            <Icon name="lock-open" width={moderateScale(24)} color="green-800" />
          </View>
        </View>
        <CentredText role="heading" preset="title-2" weight="extrabold">
          {TITLE}
        </CentredText>
        <CentredText color="secondary">
          Congrats on becoming a passholder! Apply your pass now and start scheduling your bookings for the
          month.
        </CentredText>
        <Button
          fullWidth
          variant="accent"
          buttonStyle="capsule"
          size="lg"
          onPress={redeem}
          style={styles.way}
        >
          {wordForSpace('Redeem first swim!', space)}
        </Button>
      </View>
    </CustomSheet>
  );
}

/**
 * Scaled once, so that width, height and the radius of half of it agree and the badge stays a
 * circle.
 */
const BADGE = moderateScale(57);

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: presets[2], paddingBottom: presets[4] },
  hero: { marginBottom: presets[4] },
  picture: { width: moderateScale(220), height: moderateScale(140), transform: [{ rotate: '-5deg' }] },
  badge: {
    position: 'absolute',
    right: -moderateScale(8),
    bottom: -moderateScale(10),
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE / 2,
    backgroundColor: colors['background-success-subtle'],
  },
  way: { marginTop: presets[3] },
});

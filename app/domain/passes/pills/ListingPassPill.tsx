import { presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { PassSetupStep } from '@/domain/passes/host/PassSetupStep';
import type { PassPillLine } from './usePassPills';

const BOX = 20;
const NAMED_IN_PASSING = 2;

type Props = {
  pill: PassPillLine;
  includedAmenityCount?: number;
  /** Links to all amenities even where few enough fit on the line. */
  alwaysShowViewAll?: boolean;
  onPresentAmenitiesSheet?(): void;
  iconColor?: string;
  /** Draws the icon on a disc of `iconColor`. */
  hasIconContainer?: boolean;
};

/** One line of a pass with its icon. The amenities' leads to all of them. */
export function ListingPassPill({
  pill,
  includedAmenityCount = 0,
  alwaysShowViewAll = false,
  onPresentAmenitiesSheet,
  iconColor,
  hasIconContainer = false,
}: Props) {
  const { step, text, icon, textAndIconColor } = pill;
  const isOnDisc = hasIconContainer && !!iconColor;
  const size = isOnDisc ? 14 : BOX;
  const leadsOn =
    step === PassSetupStep.Amenities && (alwaysShowViewAll || includedAmenityCount > NAMED_IN_PASSING);

  return (
    <View style={styles.row}>
      <View style={[styles.box, isOnDisc && { backgroundColor: `${iconColor}20` }]}>
        <LagunexSvg icon={icon} width={size} height={size} color={iconColor ?? textAndIconColor} />
      </View>
      {/* The brighter of these colours are for drawings: nobody could read a text in them. */}
      <Text
        preset="subheadline"
        weight={textAndIconColor ? 'semibold' : undefined}
        color={textAndIconColor ? 'primary' : 'secondary'}
        style={styles.text}
      >
        {text}
      </Text>
      {leadsOn && onPresentAmenitiesSheet && (
        <Touchable aria-label="View all amenities" drawnHeight={BOX} onPress={onPresentAmenitiesSheet}>
          <Text preset="subheadline" weight="bold">
            View all
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  box: { width: BOX, height: BOX, alignItems: 'center', justifyContent: 'center', borderRadius: radius.full },
  text: { flex: 1 },
});

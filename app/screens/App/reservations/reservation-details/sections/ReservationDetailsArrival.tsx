/*
 * Draws the arrival part of a reservation: how to get in, parking, space policies and house rules.
 * What comes with the pool can be drawn at once, while parking waits for the separately loaded
 * details. The policy helpers turn raw listing fields into an icon and words, which a small row
 * component lays out. Access photos keep their own viewer state, so opening one redraws the
 * thumbnails and the lightbox but not the sections around them.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Divider, type IconName, ImageLightbox, LagunexSvg } from '@/components';
import { ResponsiveImageV2 } from '@/components/image/ResponsiveImageV2';
import { unescapeContent } from '@/components/utils/text/unescapeContent';
import { isParkingKnown, ListingParkingInfo } from '@/domain/listings/ListingParkingInfo';
import { listingUtils } from '@/domain/listings/listingUtils';
import { ListingRulesInfo } from '@/domain/listings/rules/ListingRulesInfo';
import type { ArrivalDetails, Reservation } from '@/domain/reservations/reservationDetails';

type Props = {
  pool: Reservation['poolPrivate'];
  /** Absent until it has loaded. */
  additionalDetails?: ArrivalDetails;
  /** The space is a partner's, whose guests are older. */
  isPartnership: boolean;
};

/** How to get in, where to park, and how to behave. */
export function ReservationDetailsArrival({ pool, additionalDetails, isPartnership }: Props) {
  // `photos` has to be an array, even an empty one, since its length is read without a check.
  const { special_access_instruction, access_photos: photos } = pool;
  // Unescaped before it is tested, so the heading and the text both depend on the string that
  // would really be drawn.
  const instructions = unescapeContent(special_access_instruction);
  const children = listingUtils.childrenPolicy({
    children: pool.guests_children_allowed,
    infants: pool.guests_infants_allowed,
    isPartnership,
  });
  // A pool without a pets rule skips the helper and gets no pets row, whereas the children row is
  // drawn in every case.
  const pets = pool.pets_rule && listingUtils.petsPolicy(pool.pets_rule, pool.listingType.name);
  // Takes the details even while they are undefined. The result is spread whole into the row, so
  // its keys must match `PolicyRowProps`, and it is the one policy here that can bring a subtitle.
  const restroom = listingUtils.restroomPolicy(additionalDetails);

  // The access heading needs instructions or at least one photo, and the rules need an entry in
  // either of their two lists, so no heading or divider stands over nothing. Parking checks
  // `additionalDetails` first, because `isParkingKnown` is to be asked about loaded details.
  return (
    <View style={styles.parts}>
      {(!!instructions || photos.length > 0) && (
        <View style={styles.part}>
          <Text role="heading" weight="bold">
            Access instructions
          </Text>
          {!!instructions && (
            <Text selectable preset="subheadline" color="secondary">
              {instructions}
            </Text>
          )}
          {photos.length > 0 && <AccessPhotos photos={photos} />}
        </View>
      )}
      {additionalDetails && isParkingKnown(additionalDetails) && (
        <View>
          <ListingParkingInfo listing={additionalDetails} />
          <Divider />
        </View>
      )}
      <View style={styles.part}>
        <Text role="heading" weight="bold">
          Space information
        </Text>
        <PolicyRow icon={children.icon} title={children.description} />
        {pets && <PolicyRow icon={pets.icon} title={pets.description} />}
        {restroom && <PolicyRow {...restroom} />}
      </View>
      {(pool.rule_settings.length > 0 || pool.rules.length > 0) && (
        <>
          <Divider />
          <ListingRulesInfo listing={pool} />
        </>
      )}
    </View>
  );
}

/**
 * Drives the slice, the width of a thumbnail and the count on the last one, so a change here
 * carries through to all three.
 */
const SHOWN = 3;

type AccessPhotosProps = { photos: Reservation['poolPrivate']['access_photos'] };

/** The first three; the viewer has them all. */
function AccessPhotos({ photos }: AccessPhotosProps) {
  // A third of the window less 20 for spacing: a window 390 wide gives 390 / 3 - 20 = 110. It
  // follows rotation and resizing, and `flexShrink` lets the photos give way where the row is
  // narrower.
  const width = useWindowDimensions().width / SHOWN - 20;
  // One object for both values, so a press opens the viewer and picks its photo in a single
  // update. Closing spreads the old state and thereby keeps the index.
  const [viewer, setViewer] = useState({ isOpen: false, index: 0 });
  // Zero or negative for three photos or fewer, which leaves out the veil. With five it is 2, and
  // the third thumbnail reads +3, since the veil covers that photo as well.
  const hidden = photos.length - SHOWN;

  return (
    <>
      <View style={styles.row}>
        {photos.slice(0, SHOWN).map(({ id, image_url }, index) => (
          <Touchable
            key={id}
            aria-label={`Photo ${index + 1} of ${photos.length}`}
            onPress={() => setViewer({ isOpen: true, index })}
            style={[styles.photo, { width }]}
          >
            {/* `ResponsiveImage`, also in the viewer, would log the address of a photo that does not load. */}
            <ResponsiveImageV2 source={image_url} containerStyle={StyleSheet.absoluteFill} />
            {hidden > 0 && index === SHOWN - 1 && (
              <View style={styles.veil}>
                <Text preset="title-4" color="white">
                  {/* With the photo beneath. */}+{hidden + 1}
                </Text>
              </View>
            )}
          </Touchable>
        ))}
      </View>
      <ImageLightbox
        visible={viewer.isOpen}
        setVisible={(isOpen) => setViewer({ ...viewer, isOpen })}
        images={photos.map(({ image_url: url }) => ({ url }))}
        initialIndex={viewer.index}
        isResponsiveImage={false}
        formatCounter={(position, count) => `${position} of ${count}`}
      />
    </>
  );
}

type PolicyRowProps = { icon: IconName; title: string; subtitle?: string };

/**
 * An absent or empty subtitle draws no second line. The words take the remaining width, so long
 * text wraps beside the icon instead of pushing past the edge.
 */
function PolicyRow({ icon, title, subtitle }: PolicyRowProps) {
  return (
    <View style={styles.policy}>
      <LagunexSvg icon={icon} width={24} height={24} color={colors['text-primary']} />
      <View style={styles.policyWords}>
        <Text preset="subheadline" color="secondary">
          {title}
        </Text>
        {!!subtitle && (
          <Text preset="subheadline-small" color="tertiary">
            {subtitle}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * `overflow` clips the absolutely filled image and the veil to the rounded corners. The veil
 * appends 99 as the alpha digits of a hex colour, 153 / 255 or 60%, so the colour token must be a
 * plain six-digit hex value.
 */
const styles = StyleSheet.create({
  parts: { gap: presets[4] },
  part: { gap: presets[2] },
  row: { flexDirection: 'row', gap: 10, marginTop: presets[1] },
  photo: {
    flexShrink: 1,
    height: 68,
    borderRadius: radius.md,
    overflow: 'hidden',
    backgroundColor: colors['accent-100'],
  },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${colors['blackAlpha-full']}99`,
  },
  policy: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  policyWords: { flex: 1 },
});

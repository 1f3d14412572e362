/*
 * Shows the facts of a listing as icons with short texts, two to a row. The context gives the
 * listing and its details, `__typename` picks the component for that kind of space, and the
 * country code decides between feet and metres. Each fact ends in `Characteristic`, which draws
 * nothing without a text, so optional fields can be passed on unchecked. Measures are the
 * exception: they are checked before they are built into a sentence.
 */
import { colors, presets, Text } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { Localization } from '@/core/localization/Localization';
import type { AdditionalDetails } from '@/domain/listing-detail/basicListingInfo';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';

/** How big, how deep, of what: the facts of the space, side by side. `hasListingCharacteristics` knows each, too. */
export function ListingCharacteristics() {
  const { listing, additionalDetails } = ListingDetailContext.useListingDetailContext();
  // The chain may end in an empty id, null or undefined. The ternary below turns each of these
  // into null, since React Native refuses a bare string outside a `Text`.
  const characteristics =
    listing?.id && additionalDetails && pickCharacteristics(additionalDetails, listing.country_code);
  // For the five kinds in the switch this is an element, hence truthy, even if that element draws
  // nothing. The row itself is then still there, only empty.
  return characteristics ? <View style={styles.row}>{characteristics}</View> : null;
}

/**
 * Switching on `__typename` narrows the union, so each component gets the details of its own kind
 * without a cast. Only pools and homes have measures to convert and need the country.
 */
function pickCharacteristics(details: AdditionalDetails, countryCode: string) {
  switch (details.__typename) {
    case 'PoolListing':
      return <PoolCharacteristics details={details} countryCode={countryCode} />;
    case 'HomeListing':
      return <HomeCharacteristics details={details} countryCode={countryCode} />;
    case 'PickleballCourtListing':
      return <PickleballCharacteristics details={details} />;
    case 'TennisCourtListing':
      return <TennisCourtCharacteristics details={details} />;
    case 'BasketballCourtListing':
      return <BasketballCourtCharacteristics details={details} />;
    // A plain `Listing` ends here, even if it has a use type or is ADA friendly.
    default:
      return null;
  }
}

/** What the page tells of one kind of space. */
type DetailsOf<Kind extends AdditionalDetails['__typename']> = Extract<
  AdditionalDetails,
  { __typename: Kind }
>;

type PoolCharacteristicsProps = { details: DetailsOf<'PoolListing'>; countryCode: string };

function PoolCharacteristics({ details, countryCode }: PoolCharacteristicsProps) {
  const { waterSystem, poolLength, poolWidth, poolShallowEndSize, poolDeepEndSize } = details;
  // The country sets the unit: a length of 30 reads "30 ft" for US and "9.14 m" for AU.
  const { formatSize } = Localization(countryCode);

  // Length and width, like the two depths, appear only as a pair: with a width of 0 the length is
  // dropped too. `!!` matters because a bare 0 would be rendered as text outside a `Text`. The
  // first depth is formatted without 'short', so the unit comes once: "3 to 8 ft deep".
  return (
    <>
      <Characteristic icon="WaterSystem" text={waterSystem} />
      {!!poolLength && !!poolWidth && (
        <Characteristic
          icon="PoolSize"
          text={`${formatSize(poolLength, 'short')} by ${formatSize(poolWidth, 'short')}`}
        />
      )}
      {!!poolShallowEndSize && !!poolDeepEndSize && (
        <Characteristic
          icon="PoolDepth"
          text={`${formatSize(poolShallowEndSize)} to ${formatSize(poolDeepEndSize, 'short')} deep`}
        />
      )}
      <SpaceUseType spaceUseType={details.spaceUseType} mixedWording="Indoor/Outdoor" />
      <ADA isAdaFriendly={details.isAdaFriendly} />
    </>
  );
}

type HomeCharacteristicsProps = { details: DetailsOf<'HomeListing'>; countryCode: string };

function HomeCharacteristics({ details, countryCode }: HomeCharacteristicsProps) {
  const { spaceArea, spaceUseType, isAdaFriendly } = details;

  // An area of 0 or null leaves the line out; otherwise "About null" or "About 0" could appear.
  return (
    <>
      {!!spaceArea && (
        <Characteristic icon="SquareFoot" text={`About ${formatArea(spaceArea, countryCode)}`} />
      )}
      <SpaceUseType spaceUseType={spaceUseType} mixedWording="Indoor/Outdoor" />
      <ADA isAdaFriendly={isAdaFriendly} />
    </>
  );
}

/** Of square feet: "500 ft²", in Australia "46 m²". */
function formatArea(squareFeet: number, countryCode: string) {
  const { convertFeetToMeters, formatSize, getValuesFromRegion } = Localization(countryCode);
  // An area needs the factor for lengths twice: 500 ft² becomes 152.4 and then 46.45, rounded to
  // 46.
  const isMetric = getValuesFromRegion().measure === 'meter';
  // Converted along both sides.
  const area = isMetric ? Math.round(convertFeetToMeters(convertFeetToMeters(squareFeet))) : squareFeet;
  // The area is in the right unit by now. With `false` the number stays as it is, so 46 gives "46
  // m" and not a second conversion; the ² is added behind the unit.
  return `${formatSize(area, 'short', false)}²`;
}

function PickleballCharacteristics({ details }: { details: DetailsOf<'PickleballCourtListing'> }) {
  return (
    <>
      <CourtCount courtCount={details.courtCount} />
      <Characteristic text={details.courtSize} />
      <Characteristic text={details.netType} />
      <SpaceUseType spaceUseType={details.spaceUseType} />
      <ADA isAdaFriendly={details.isAdaFriendly} />
    </>
  );
}

function TennisCourtCharacteristics({ details }: { details: DetailsOf<'TennisCourtListing'> }) {
  return (
    <>
      <CourtCount courtCount={details.courtCount} />
      <Characteristic text={details.courtSurface} />
      <SpaceUseType spaceUseType={details.spaceUseType} />
      <ADA isAdaFriendly={details.isAdaFriendly} />
    </>
  );
}

function BasketballCourtCharacteristics({ details }: { details: DetailsOf<'BasketballCourtListing'> }) {
  // Size and surface name no icon, so their own text serves as the icon's name.
  return (
    <>
      <CourtCount courtCount={details.courtCount} />
      <Characteristic text={details.courtSize} />
      <Characteristic text={details.courtSurface} />
      <SpaceUseType spaceUseType={details.spaceUseType} />
      <ADA isAdaFriendly={details.isAdaFriendly} />
    </>
  );
}

type SpaceUseTypeProps = {
  spaceUseType?: string | null;
  /** How a space says that it is both indoors and outdoors. */
  mixedWording?: string;
};

function SpaceUseType({ spaceUseType, mixedWording = 'Mixed' }: SpaceUseTypeProps) {
  if (!spaceUseType) return null;
  // The icon keeps the raw value while only the text is reworded: "Mixed" reads "Indoor/Outdoor"
  // for pools and homes and stays "Mixed" for courts. Other values pass unchanged.
  return <Characteristic icon={spaceUseType} text={spaceUseType.replace('Mixed', mixedWording)} />;
}

function ADA({ isAdaFriendly }: { isAdaFriendly: boolean }) {
  return <Characteristic icon="AdaCompliant" text={isAdaFriendly ? 'ADA friendly' : null} />;
}

/** The last icon stands for this many and more. */
const MOST_DRAWN = 5;

function CourtCount({ courtCount }: { courtCount?: number | string | null }) {
  // Some listings hold it as text.
  const count = Math.trunc(Number(courtCount));
  // Null and 0 give 0, undefined and words give NaN; neither has a count to show. Text such as "7"
  // passes as 7.
  if (!count) return null;
  // The icon stops at five but the text does not: 7 courts get `SpaceCount-5` beside "7 courts".
  return (
    <Characteristic
      icon={`SpaceCount-${Math.min(MOST_DRAWN, count)}`}
      text={pluralize('court', count, true)}
    />
  );
}

type CharacteristicProps = {
  /** Nothing is drawn without it. */
  text?: string | null;
  /** By default the icon that is named like the text. */
  icon?: string;
};

/**
 * The default can read `text` because `text` is destructured before it; it applies only where
 * `icon` is undefined.
 */
function Characteristic({ text, icon = text ?? '' }: CharacteristicProps) {
  if (!text) return null;
  return (
    <View style={styles.line}>
      <LagunexSvg icon={icon} width={20} height={20} color={colors['accent-600']} />
      <Text preset="subheadline" weight="medium" style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

/**
 * Two halves fill a row exactly, so the space between them is padding inside each half. A column
 * gap would make them too wide for one row, and each would wrap onto its own. `flexShrink` lets a
 * long text wrap beside its icon.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: presets[3] },
  line: { flexDirection: 'row', gap: presets[2], width: '50%', paddingRight: presets[2] },
  text: { flexShrink: 1 },
});

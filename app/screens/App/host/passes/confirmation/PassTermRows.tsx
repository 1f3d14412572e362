/*
 * Lists the terms of a pass, one row each, with a button that leads to the step for changing it.
 * `describe` first turns the pass and its staged changes into plain rows of words, and the
 * component then lays them all out alike, so wording and fallbacks sit in one place and the layout
 * in another. A row counts as changed when one of the pass fields it stands for is a key of
 * `changes`.
 */
import { colors, presets, radius, Text } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg } from '@/components';
import { PassState } from '@/core/enums/passes';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { formatPassMoney } from '@/domain/passes/prices/passFigures';
import {
  amenityTextForOwnedPass,
  shortTextForHours,
  textForPassDays,
  textForVisit,
} from '@/domain/passes/terms/passTexts';
import type { PassSetupParams } from '@/screens/App/host/passes/PassSetupStepParams';
import type { PassChanges, PassTerm } from '@/screens/App/host/passes/store/getPassChanges';
import { TextWithButton } from '@/screens/App/host/passes/TextWithButton';

type Props = { params: PassSetupParams; pass: HostPassV2; changes: PassChanges };

/** Everything that the host has set for a pass, each with the way to change it. */
export function PassTermRows({ params: { listingID, passType, config }, pass, changes }: Props) {
  // The label is also the React key and the tracking type, so no two rows may share one. `in`
  // looks for the key and not the value, so a term that was changed to null or 0 is marked as
  // well. The dividing line belongs to the top of a row, and the first row goes without it.
  return describe(pass, changes).map(({ label, icon, text, screenToNavigate, terms }, index) => (
    <View key={label} style={[styles.row, index > 0 && styles.divided]}>
      <View style={styles.disc}>
        <LagunexSvg icon={icon} width={20} height={20} color={colors['accent-500']} />
      </View>
      <View style={styles.words}>
        <TextWithButton
          {...{ listingID, passType, config, text, screenToNavigate, pass }}
          heading={
            <View style={styles.heading}>
              <Text preset="caption" weight="semibold" color="secondary">
                {label}
              </Text>
              {terms.some((term) => term in changes) && (
                <Text preset="caption" weight="bold" color="blue">
                  Changed
                </Text>
              )}
            </View>
          }
          isSummaryAndActive={pass.state === PassState.ACTIVE}
          trackingDetailType={label}
        />
      </View>
    </View>
  ));
}

/**
 * One line of the list, with no styling and nothing about how it is drawn.
 */
type Row = {
  label: string;
  icon: IconName;
  text: string;
  /**
   * Taken from the props of `TextWithButton`, so a screen that it cannot open does not compile
   * here either.
   */
  screenToNavigate: NonNullable<Parameters<typeof TextWithButton>[0]['screenToNavigate']>;
  /**
   * The pass fields that the row's text stands for. With several, a change to one of them is
   * enough: new times alone mark "Days and times".
   */
  terms: PassTerm[];
};

/**
 * For terms that a draft may still lack.
 */
const NOTHING = 'Not set yet';

/**
 * The order of the array is the order on screen. `pass` has the staged changes applied, so the
 * texts show the new values, while `changes` is needed only to see whether the hours still hold.
 */
function describe(pass: HostPassV2, changes: PassChanges): Row[] {
  const { availableTimes, maxDurationMinutes, maxGuests, passAmenities, price } = pass;
  // They follow from how long a visit lasts, and the server counts them anew once that is saved.
  const hours = 'maxDurationMinutes' in changes ? null : pass.totalHours;
  // Only the first time range is shown. A missing part is filtered out before the join, so days
  // without times give one line and no blank one beneath it.
  const times = [textForPassDays(pass), shortTextForHours(availableTimes?.[0])];
  // A count such as "3 amenities", used when the pass has amenities but no text comes from their
  // names. With an empty list this is 0 and with none undefined; both fall through to "No
  // amenities included".
  const amenities = passAmenities?.length && pluralize('amenity', passAmenities.length, true);

  // Falsy values get words of their own: 5 guests read "Max 5 guests" and 1 reads "Max 1 guest",
  // but 0 or null reads as not set. The price drops its hours in the same way, so "$179.20 a
  // month, for 8 hours" becomes "$179.20 a month" once a new visit length is staged.
  return [
    {
      label: 'Days and times',
      icon: 'CalendarWithDots',
      text: times.filter(Boolean).join('\n'),
      screenToNavigate: 'PassSetupDayTimeSelection',
      terms: ['eligibleDays', 'availableTimes'],
    },
    {
      label: 'Each visit',
      icon: 'Timer',
      text: textForVisit(maxDurationMinutes) ?? NOTHING,
      screenToNavigate: 'PassSetupMaxHoursSelection',
      terms: ['maxDurationMinutes'],
    },
    {
      label: 'Guests',
      icon: 'ProfileUser',
      text: maxGuests ? `Max ${pluralize('guest', maxGuests, true)}` : NOTHING,
      screenToNavigate: 'PassSetupMaxGuestsSelection',
      terms: ['maxGuests'],
    },
    {
      label: 'Included amenities',
      icon: 'Gift',
      text: amenityTextForOwnedPass(pass.passAmenityNames ?? []) || amenities || 'No amenities included',
      screenToNavigate: 'PassSetupAmenitySelection',
      terms: ['passAmenities'],
    },
    {
      label: 'Your price',
      icon: 'PriceTag',
      text: `${formatPassMoney(price)} a month${hours ? `, for ${pluralize('hour', hours, true)}` : ''}`,
      screenToNavigate: 'PassSetupPriceSelection',
      terms: ['price'],
    },
    {
      label: 'Note to guests',
      icon: 'SmallNote',
      text: pass.description || 'No note',
      screenToNavigate: 'PassSetupMessageInput',
      terms: ['description'],
    },
  ];
}

/**
 * Serves as both width and height, which together with the full radius makes a circle. The icon of
 * 20 leaves 10 free on each side.
 */
const DISC = 40;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], paddingVertical: presets[3] },
  divided: { borderTopWidth: 1, borderTopColor: colors['border-secondary'] },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC,
    height: DISC,
    borderRadius: radius.full,
    backgroundColor: colors['accent-50'],
  },
  // Takes back the gap below a `TextWithButton`.
  words: { flex: 1, marginBottom: -presets[2] },
  heading: { flexDirection: 'row', flexWrap: 'wrap', columnGap: presets[2] },
});

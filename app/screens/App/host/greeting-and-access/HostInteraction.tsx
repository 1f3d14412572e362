/*
 * Draws the part of the access form about greeting guests, with the written instructions and the
 * photos that belong to it. It holds no state: the current values come in as props, and a new
 * choice, typed text or an added or removed photo goes out through `dispatch` as an action. What
 * is shown therefore changes once the owner of the state passes new props. The word "Required"
 * depends on the choice above it: it appears for any interaction other than `WillGreet`.
 */
import { colors, presets, Text } from 'korvane';
import type { Dispatch } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { TextArea } from '@/components/form/text/TextArea';
import { SuggestionNote } from '@/components/text/SuggestionNote';
import { moderateScale } from '@/components/theme/scaling';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { HostInteractionSettings, type ListingTypeName } from '@/core/enums/listing';
import { AccessPhotoGrid } from '@/domain/listing-access/AccessPhotoGrid';
import { ChoiceList } from './ChoiceList';
import type { AccessAction, AccessState } from './rulesReducer';

/**
 * The chosen `value` becomes the payload of `ON_INTERACTION_CHANGE`, so a label can be reworded
 * without changing what is stored.
 */
const GREETINGS = [
  { label: 'Yes, I will greet guest', value: HostInteractionSettings.WillGreet },
  { label: 'I may greet guests', value: HostInteractionSettings.MayGreet },
  { label: "I won't greet guests", value: HostInteractionSettings.WillNotGreet },
];

const HEADING = 'Add access instructions and photos';
/**
 * Written for a pool. It goes through `wordForSpace` with the listing's type before it is shown,
 * as `EXAMPLE` does, while `HEADING` names no kind of space and is shown as it is.
 */
const EXPLANATION =
  'Help guests better understand how to enter your pool area. This information is hidden until you confirm a booking request.';
/**
 * Serves as the placeholder, so it is seen while `instructions` is an empty string and gives way
 * to the first character typed.
 */
const EXAMPLE =
  'For example “Enter through the pool gate on the right side of the house.  The gate code is 4567”';

/**
 * Picked from the reducer's state, so the types of these props follow it. `securityCameras` is
 * left out because `SecurityCameras` asks for it.
 */
type Props = Pick<AccessState, 'interaction' | 'instructions' | 'images'> & {
  /** The host has never said whether they greet guests. */
  isGreetingSuggested: boolean;
  /**
   * Affects the wording alone, not which choices or fields are shown.
   */
  listingType: ListingTypeName;
  /**
   * Photos are added and removed by their string, not by their position, so the grid must hand
   * back the same string that it got in `images`.
   */
  dispatch: Dispatch<AccessAction>;
};

/** Whether somebody greets the guests, and the instructions and photos that help them to find their way in. */
export const HostInteraction = ({
  interaction,
  isGreetingSuggested,
  instructions,
  images,
  listingType,
  dispatch,
}: Props) => (
  <>
    <ChoiceList
      label="Greeting"
      options={GREETINGS}
      chosen={interaction}
      onChoose={(payload) => dispatch({ type: 'ON_INTERACTION_CHANGE', payload })}
    />
    {isGreetingSuggested && <SuggestionNote />}
    <View style={styles.panel}>
      <View style={styles.words}>
        <Text role="heading" weight="bold">
          {HEADING}
        </Text>
        {interaction !== HostInteractionSettings.WillGreet && (
          <Text preset="subheadline" weight="semibold" style={styles.required}>
            Required
          </Text>
        )}
        <Text preset="subheadline" color="secondary">
          {wordForSpace(EXPLANATION, listingType)}
        </Text>
      </View>
      <TextArea
        accessibilityLabel="Access instructions"
        placeholder={wordForSpace(EXAMPLE, listingType)}
        value={instructions}
        onChangeText={(payload) => dispatch({ type: 'ON_INSTRUCTIONS_CHANGE', payload })}
        style={styles.field}
        inputStyle={styles.input}
      />
      <AccessPhotoGrid
        photos={images}
        onAdd={(payload) => dispatch({ type: 'ON_IMAGES_ADD', payload })}
        onRemove={(payload) => dispatch({ type: 'ON_IMAGES_REMOVE', payload })}
        drawAddButton={(openCamera) => (
          <Button
            preset="linkInline"
            text="+ Add photos"
            textStyle={styles.link}
            onPress={openCamera}
            style={styles.add}
          />
        )}
      />
    </View>
  </>
);

/**
 * `marginTop: 0` on the field leaves its distance from the words above to the panel's `gap`.
 */
const styles = StyleSheet.create({
  panel: {
    gap: presets[3],
    marginTop: presets[2],
    padding: presets[3],
    borderRadius: moderateScale(20),
    backgroundColor: colors['background-secondary'],
  },
  words: { gap: presets[1] },
  required: { color: colors['text-danger'] },
  field: { marginTop: 0, backgroundColor: colors.white },
  input: { height: 110 },
  link: { textDecorationLine: 'underline' },
  add: { alignSelf: 'flex-start', marginVertical: presets[1] },
});

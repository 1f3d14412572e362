/*
 * Draws choices as icon boxes with a name below, in a horizontally scrolling row. Whether one or
 * several can be chosen follows from the type of the chosen value, which sets the roles and the
 * test for the highlight alike. The row holds no state and passes each press to its parent.
 */
import { colors, HorizontalScroll, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { mouseDragProps } from '@/components/list/mouseDragProps';
import { moderateScale } from '@/components/theme/scaling';
import type { Choice } from './getChoices';

/**
 * Scaled once when the module loads and used for both width and height.
 */
const ICON = moderateScale(24);

type Props = {
  choices: Choice[];
  /** A list makes it a multiple choice. */
  chosen: string | string[];
  /**
   * Receives the pressed value, also when it is already chosen. Adding, removing or refusing it is
   * up to the parent.
   */
  onChoose(value: string): void;
  /**
   * Picks between a disc of 64 with a radius of 32 and a square of 58 with corners of 10, before
   * scaling.
   */
  isRound: boolean;
  /** The question that the choices answer. */
  label?: string;
};

/** Choices told apart by their icons, in a row that scrolls when it is full. */
export function IconChoiceRow({ choices, chosen, onChoose, isRound, label }: Props) {
  // An empty list still counts as multiple choice, so the roles do not change when nothing is
  // chosen.
  const isMulti = Array.isArray(chosen);

  return (
    <HorizontalScroll {...mouseDragProps} bounces={false}>
      <View role={isMulti ? 'group' : 'radiogroup'} aria-label={label} style={styles.row}>
        {choices.map((choice) => {
          // The two modes need different tests: includes on a string would match parts of it, so
          // that 'Indoor pool' would also highlight 'Indoor'.
          const isChosen = isMulti ? chosen.includes(choice.value) : chosen === choice.value;
          return (
            <Touchable
              key={choice.value}
              role={isMulti ? 'checkbox' : 'radio'}
              aria-checked={isChosen}
              onPress={() => onChoose(choice.value)}
              style={styles.choice}
            >
              <View style={[styles.box, isRound ? styles.round : styles.square, isChosen && styles.chosen]}>
                <LagunexSvg
                  icon={choice.icon}
                  width={ICON}
                  height={ICON}
                  color={isChosen ? colors.white : undefined}
                />
              </View>
              <Text preset="subheadline" color="secondary" style={styles.label}>
                {choice.label || choice.value}
              </Text>
            </Touchable>
          );
        })}
      </View>
    </HorizontalScroll>
  );
}

/**
 * The maximum width of a choice makes a long name wrap instead of pushing its neighbours away.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[3] },
  choice: { alignItems: 'center', gap: presets[1], maxWidth: moderateScale(96) },
  box: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#F6F6F6' },
  round: { width: moderateScale(64), height: moderateScale(64), borderRadius: moderateScale(32) },
  square: { width: moderateScale(58), height: moderateScale(58), borderRadius: moderateScale(10) },
  chosen: { backgroundColor: colors.blue },
  label: { textAlign: 'center' },
});

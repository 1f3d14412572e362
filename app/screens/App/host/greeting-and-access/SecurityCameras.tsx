/*
 * Asks whether the host has security cameras and dispatches the answer as a boolean. The marked
 * answer comes from the `securityCameras` prop, so a press shows once the owner of the state has
 * passed the new value back.
 */
import { colors, presets, Text } from 'korvane';
import type { Dispatch } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceList } from './ChoiceList';
import type { AccessAction } from './rulesReducer';

/**
 * Used as the visible heading and as the label of the list, so the two can't differ.
 */
const QUESTION = 'Do you have security cameras?';
/**
 * `readAccess` turns a missing answer into `false`, so the second choice is marked for a listing
 * without one.
 */
const ANSWERS = [
  { label: 'I have security cameras', value: true },
  { label: "I don't have security cameras", value: false },
];

type Props = { securityCameras: boolean; dispatch: Dispatch<AccessAction> };

export const SecurityCameras = ({ securityCameras, dispatch }: Props) => (
  <View style={styles.section}>
    <Text role="heading" preset="title-4" weight="bold">
      {QUESTION}
    </Text>
    <ChoiceList
      label={QUESTION}
      options={ANSWERS}
      chosen={securityCameras}
      onChoose={(payload) => dispatch({ type: 'ON_CAMERAS_CHANGE', payload })}
    />
  </View>
);

const styles = StyleSheet.create({
  section: {
    gap: presets[1],
    marginTop: presets[4],
    paddingTop: presets[4],
    borderTopWidth: 1,
    borderTopColor: colors['border-secondary'],
  },
});

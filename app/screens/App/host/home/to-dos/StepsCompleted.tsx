/*
 * Closes a listing's list of first steps with a centred panel made from the step it is given:
 * icon, title, description if there is one, and a closing note. The step's name is looked up among
 * the listing's route entries, and the button appears only if one is found. A press opens that
 * entry and then calls onLeave, through which the parent completes the step.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, LagunexSvg, moderateScale, useAppNavigation } from '@/components';
import { openRouteEntry } from '@/core/navigation/RouteEntry';
import { postOnboardingNavigatorResolver } from '@/domain/hosting/to-dos/postOnboardingNavigatorResolver';
import type { PostOnboardingStep } from '@/domain/hosting/to-dos/toDoDocuments';

type Props = {
  /** The hidden step that closes the list. */
  step: PostOnboardingStep;
  onLeave(): void;
};

/** The end of a listing's first steps. */
export function StepsCompleted({ step: { listingId, postOnboardingStep }, onLeave }: Props) {
  const navigation = useAppNavigation();
  const { name, icon, title, description } = postOnboardingStep;
  // Looked up anew at each call, once while rendering to decide on the button and once more on the
  // press.
  const findEntry = () => postOnboardingNavigatorResolver(listingId)[name];
  // A newer server may name a step that opens nothing here.
  const leadsOn = !!findEntry();

  return (
    <View style={styles.panel}>
      <View style={styles.disc}>
        <LagunexSvg icon={icon} width={ICON} height={ICON} color={colors['text-accent']} />
      </View>
      <Text role="heading" preset="title-2" weight="bold" color="white" style={styles.words}>
        {title}
      </Text>
      {!!description && (
        <Text color="white" style={styles.words}>
          {description}
        </Text>
      )}
      {leadsOn && (
        <Button
          preset="flexWidthBare"
          text="Manage Calendar"
          onPress={() => {
            // Navigation is asked for before onLeave starts to complete the step, and onLeave runs
            // even if this second lookup finds nothing.
            const entry = findEntry();
            if (entry) openRouteEntry(navigation, entry);
            onLeave();
          }}
          style={styles.button}
        />
      )}
      <Text preset="subheadline-small" color="white" style={styles.words}>
        This section will be hidden once you leave it.
      </Text>
    </View>
  );
}

/**
 * Half of the disc: 36 in 72 leaves 18 on each side before scaling.
 */
const ICON = moderateScale(36);
const DISC = moderateScale(72);

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: presets[5],
    paddingVertical: presets[3],
  },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: presets[2],
    borderRadius: radius.full,
    backgroundColor: colors.white,
  },
  words: { textAlign: 'center' },
  button: { marginVertical: presets[2], paddingHorizontal: presets[4] },
});

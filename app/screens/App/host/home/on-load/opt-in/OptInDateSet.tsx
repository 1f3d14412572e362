/*
 * Confirms that the opening date is set and offers one button, which asks the to-do store for this
 * listing's checklist and then closes the sheet.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { moderateScale } from '@/components/theme/scaling';
import { useToDoStore } from '@/domain/hosting/to-dos/toDoStore';
import { OptInStep } from './OptInStep';
import { useOptInFlow } from './useOptInFlow';

/** Leads on to what is left to do until the listing opens, which stands on the home behind the sheet. */
export function OptInDateSet() {
  const { listing, close } = useOptInFlow();

  function reviewChecklist() {
    // Asked for before close(), so that the wish is already in the store when the home comes into
    // view. getState() suffices, as nothing here has to render again when the store changes.
    useToDoStore.getState().askForChecklist(listing.id);
    close();
  }

  return (
    <OptInStep
      picture={
        <View style={styles.party}>
          <LagunexSvg icon="Confetti" width={PARTY_SIZE} height={PARTY_SIZE} />
        </View>
      }
      title="Your opening date is set!"
      text="Take some time to go over your check list for the summer to maximize earnings"
      buttons={<Button preset="fullWidthPrimary" text="Review summer checklist" onPress={reviewChecklist} />}
    />
  );
}

/**
 * Stands below the component that uses it, which works because it is read only at render, after
 * the module has loaded.
 */
const PARTY_SIZE = moderateScale(80);

const styles = StyleSheet.create({
  party: { alignItems: 'center', paddingTop: presets[4], paddingBottom: presets[2] },
});

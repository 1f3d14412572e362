/*
 * Shows an editor page with a heading, tips and an icon but no control, so its save action does
 * nothing except navigate back.
 */
import { colors, Icon, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { EditorFrame } from '@/domain/listing-editors/EditorFrame';

/**
 * Adds the route to the app's route map by declaration merging. With undefined as its parameters,
 * it is opened by name alone.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageAdditionalSpacesAccess: undefined;
  }
}

/** Only explains the setting, as there is nothing to choose yet. */
export function ManageAdditionalSpacesAccess() {
  return (
    <EditorFrame
      title="Additional spaces access"
      subtitle="Configure which additional spaces guests can access during their booking."
      tips={{
        expandLabel: 'Show tips for additional spaces',
        description: "Offer additional spaces to enhance your guests' experience",
      }}
      onSave={RootNavigation.goBack}
    >
      <View style={styles.body}>
        <View style={styles.disc}>
          <Icon name="door-open-two-tone" width={72} height={72} color={colors['accent-500']} />
        </View>
      </View>
    </EditorFrame>
  );
}

/**
 * The body fills the frame so that the icon sits in the middle of it, and the padding with a full
 * radius draws the disc around the icon.
 */
const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: presets[3] },
  disc: { padding: presets[5], borderRadius: radius.full, backgroundColor: colors['accent-100'] },
});

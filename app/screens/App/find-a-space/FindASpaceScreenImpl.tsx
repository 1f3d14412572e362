import { useNavigation } from '@react-navigation/native';
import { presets } from 'korvane';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, palette, ScreenLayout } from '@/components';
import { SEARCH_FOOTER_HEIGHT } from '@/domain/search/count/SearchFooter';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { DayPanel } from './day/DayPanel';
import { FindASpaceFooter } from './FindASpaceFooter';
import type { FindASpaceParams } from './FindASpaceParams';
import { useFindASpace } from './FindASpaceProvider';
import { GuestsPanel } from './guests/GuestsPanel';
import { handOverSearch } from './handOverSearch';
import { LocationPanel } from './location/LocationPanel';
import { FindASpaceBottomSheets } from './sheets/FindASpaceBottomSheets';
import { SpacePanel } from './space/SpacePanel';
import { TimePanel } from './time/TimePanel';

const FIELD_CLEARANCE = { extraScrollHeight: SEARCH_FOOTER_HEIGHT };

type Props = Pick<FindASpaceParams, 'onChange' | 'selectedOption'> & { generation: SearchGeneration };

export function FindASpaceScreenImpl({ onChange, selectedOption, generation }: Props) {
  const { interpreter, pendingEdits, scrollViewRef } = useFindASpace();
  const navigation = useNavigation();

  useEffect(() => {
    if (selectedOption) interpreter.send({ type: selectedOption });
  }, [interpreter, selectedOption]);

  function show() {
    // The screen still takes presses while it leaves.
    if (!navigation.isFocused()) return;
    pendingEdits.flush();
    handOverSearch(interpreter.getSnapshot(), onChange);
    navigation.goBack();
  }

  return (
    <>
      <ScreenLayout
        title="Find a space"
        leftType="close"
        onLeftPress={navigation.goBack}
        backgroundColor={palette.grayBackground}
        scrollViewRef={scrollViewRef}
        keyboardAwareScrollViewProps={FIELD_CLEARANCE}
        ignorePaddingBottom
        androidBottomSpacerStyle={styles.footerEdge}
        footer={<FindASpaceFooter generation={generation} onShow={show} />}
      >
        <View style={styles.panels}>
          <SpacePanel generation={generation} />
          <LocationPanel />
          <DayPanel generation={generation} />
          <TimePanel generation={generation} />
          {generation === 'v1' && <GuestsPanel />}
        </View>
      </ScreenLayout>
      <FindASpaceBottomSheets generation={generation} />
    </>
  );
}

const styles = StyleSheet.create({
  panels: {
    gap: presets[2],
    paddingTop: presets[2],
    paddingHorizontal: horizontalSpacing.medium,
    paddingBottom: SEARCH_FOOTER_HEIGHT,
  },
  footerEdge: { backgroundColor: palette.white },
});

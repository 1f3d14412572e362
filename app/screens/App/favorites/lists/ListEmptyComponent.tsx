/*
 * Fills the page when there is nothing to list: it explains how a listing becomes a favorite and
 * offers a button to the explore tab. It takes no props, so it can be handed to a list as it is.
 */
import { Button, colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, useAppNavigation } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { EmptyListNotice } from './EmptyListNotice';

const HEART = 18;

/** For a guest without lists, and for a list without listings. */
export function ListEmptyComponent() {
  const navigation = useAppNavigation();
  // The tab lies inside another navigator, so the outer screen is named first and the tab with its
  // parameters is nested in it.
  const explore = () =>
    navigation.navigate('GuestView', {
      screen: 'ExploreTab',
      params: { initialTab: 'all', initialUseCase: 'all' },
    });

  return (
    <EmptyListNotice>
      <View style={styles.words}>
        <CentredText preset="title-4" weight="bold">
          This is where you see the listings you love.
        </CentredText>
        <View accessible aria-label="Tap the heart on a listing to add to favorites" style={styles.hint}>
          <Text color="secondary">Tap </Text>
          <LagunexSvg icon="Heart" width={HEART} height={HEART} color={colors['accent-500']} />
          <CentredText color="secondary"> on a listing to add to favorites</CentredText>
        </View>
      </View>
      <Button
        buttonStyle="capsule"
        typographyProps={{ weight: 'bold' }}
        onPress={explore}
        style={styles.button}
      >
        Explore listings
      </Button>
    </EmptyListNotice>
  );
}

/**
 * The hint is a row made of text, a heart and more text. It may wrap, so a narrow screen or a
 * large font does not cut it off.
 */
const styles = StyleSheet.create({
  words: { alignItems: 'center', gap: presets[2], maxWidth: 320 },
  hint: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  button: { minWidth: 200 },
});

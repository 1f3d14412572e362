import { Button, colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale, useAppNavigation } from '@/components';
import { CentredText } from '@/components/text/CentredText';

const HEART = 18;

/** For a guest without lists, and for a list without listings. */
export function ListEmptyComponent() {
  const navigation = useAppNavigation();
  const explore = () =>
    navigation.navigate('GuestView', {
      screen: 'ExploreTab',
      params: { initialTab: 'all', initialUseCase: 'all' },
    });

  return (
    <View style={styles.notice}>
      <LagunexSvg icon="EmptyList" width={PICTURE.width} height={PICTURE.height} />
      <View style={styles.words}>
        <CentredText color="secondary">This is where you see the listings you love.</CentredText>
        <View accessible aria-label="Tap the heart on a listing to add to favorites" style={styles.hint}>
          <Text color="secondary">Tap </Text>
          <LagunexSvg icon="Heart" width={HEART} height={HEART} color={colors.blue} />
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
    </View>
  );
}

const PICTURE = { width: moderateScale(180), height: moderateScale(148) };

const styles = StyleSheet.create({
  notice: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[4],
    padding: presets[4],
  },
  words: { alignItems: 'center', gap: presets[1] },
  hint: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  button: { minWidth: 200 },
});

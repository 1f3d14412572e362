/*
 * Introduces promo codes with a short text and a picture, and leads on to the form for the first
 * one. `PromoCodesStack` registers this screen only while the listing has no codes, and registers
 * it first, so it is then the one that opens by default. The listing's id is all that it passes
 * on.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image } from 'expo-image';
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, ScreenLayout } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import type { PromoCodesRoutes } from './PromoCodesRoutes';

/** What promo codes are good for, while the listing has none. */
export const PromoCodesIntroScreen = ({
  navigation,
  route: {
    params: { selectedListingId },
  },
}: NativeStackScreenProps<PromoCodesRoutes, 'PromoCodesIntro'>) => (
  <ScreenLayout
    headerPreset="largeBold"
    title="Share the love with promo codes!"
    leftType="close"
    addHorizontalSpacing
    footer={
      <LinedFooter>
        <Button
          preset="fullWidthPrimary"
          text="Get started"
          onPress={() => navigation.navigate('CreatePromoCode', { selectedListingId })}
        />
      </LinedFooter>
    }
  >
    <View style={styles.page}>
      <Text color="secondary">
        Offer discounts to friends, followers on social media, and fans. These discounts will deduct from your
        payout
      </Text>
      <Image aria-hidden source={require('./assets/intro.png')} contentFit="contain" style={styles.picture} />
    </View>
  </ScreenLayout>
);

/**
 * The ratio gives the picture its height before it has loaded: at 300 wide it is 200 high.
 */
const styles = StyleSheet.create({
  page: { gap: presets[4] },
  picture: { width: '100%', aspectRatio: 1.5 },
});

/*
 * The props that the smart pricing banners share: a parsed offer, an outer style and a test id.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { ParsedSmartPricingDisplay } from './parseSmartPricingDisplay';

export type SmartPricingBannerProps = {
  pricing: ParsedSmartPricingDisplay;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

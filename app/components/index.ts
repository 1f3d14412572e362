// Re-export by name only. Files on the way to the first screen import by path instead.
export { Button, type ButtonProps } from './button/Button';
export { ConnectionBanner } from './ConnectionBanner';
export { DuckNotice } from './DuckNotice';
export { ErrorBoundary } from './error-boundary/ErrorBoundary';
export { listingUtils } from './listing/listingUtils';
export { color } from './theme/color';
export { Fonts } from './theme/Fonts';
export { LegacyColors } from './theme/LegacyColors';
export { palette } from './theme/palette';
export { moderateScale, scale, verticalScale, windowHeight, windowWidth } from './theme/scaling';
export { horizontalSpacing, verticalSpacing } from './theme/spacing';
export { timing } from './theme/timing';
export { fontSizes, fontWeights, headerSizes } from './theme/typography';
export { CustomToast } from './toast/CustomToast';

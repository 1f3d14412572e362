// Re-export by name only: a member's module then runs when it is first used, not at start.
export { LinearGradient } from 'expo-linear-gradient';
export { View } from 'react-native';
export { Notification } from './activity/Notification';
export {
  NotificationListingCard,
  type NotificationListingCardProps,
} from './activity/NotificationListingCard';
export { AwardMedallion } from './awards/AwardMedallion';
export { AWARD_TAG_SIZE, AwardTag } from './awards/AwardTag';
export { AwardTagDetailed } from './awards/AwardTagDetailed';
export {
  AwardTagType,
  AwardTagType as AwardMedallionType,
  AwardTagType as AwardTagDetailedType,
} from './awards/AwardTagType';
export { type AwardInfo, getAwardInfoFromBadges, mapBadgeToAwardType } from './awards/getAwardInfoFromBadges';
export { BookabilityScore } from './bookability/BookabilityScore';
export {
  BOOKABILITY_SCORE_STATUS_LABELS,
  BookabilityScoreStatus,
} from './bookability/BookabilityScoreStatus';
export type { BookabilityScoreGradient, BookabilityScoreRange } from './bookability/scoreRanges';
export { Button, type ButtonProps } from './controls/button/Button';
export { sizeConfig, variantConfig } from './controls/button/buttonConfig';
export {
  getButtonContainerStyle,
  getButtonTypographyProps,
  getIconSizeAndGap,
  mapTextColorToIconColor,
} from './controls/button/buttonStyles';
export { Label } from './controls/button/Label';
export { CheckboxWithIcon } from './controls/choices/CheckboxWithIcon';
export { RadioSelector, type RadioSelectorProps } from './controls/choices/RadioSelector';
export {
  getRadioButtonContainerStyle,
  getRadioButtonInnerStyle,
  getRadioSelectorContainerStyle,
  getRadioSelectorContentStyle,
  getRadioSelectorLabelContainerStyle,
  getRecommendedBadgeContainerStyle,
} from './controls/choices/radioSelectorStyles';
export { SliderToggle } from './controls/choices/SliderToggle';
export { ThumbToggle } from './controls/choices/ThumbToggle';
export { clampProgress, describeProgress } from './controls/describeProgress';
export { NumberInputRow } from './controls/fields/NumberInputRow';
export { NumberSelectorInput } from './controls/fields/NumberSelectorInput';
export { TextInput } from './controls/fields/TextInput';
export { FOCUS_RING } from './controls/fields/textInputLooks';
export { IconButton, type IconButtonProps } from './controls/IconButton';
export { MIN_TARGET } from './controls/PressTarget';
export { Dropdown } from './controls/selectors/Dropdown';
export { HorizontalButtonSelector } from './controls/selectors/HorizontalButtonSelector';
export { MenuSelector, type MenuSelectorVariant } from './controls/selectors/MenuSelector';
export { Pill, type PillProps } from './controls/selectors/Pill';
export { Toggle } from './controls/selectors/Toggle';
export { HistogramSlider } from './controls/slider/HistogramSlider';
export type { HistogramItem } from './controls/slider/histogramBars';
export { Slider, type SliderProps } from './controls/slider/Slider';
export type { Range as SliderRange } from './controls/slider/sliderValues';
export { Tag } from './controls/Tag';
export { Touchable, type TouchableProps } from './controls/Touchable';
export { getFlexibleTimeWindowTitle } from './copy/filters/getFlexibleTimeWindowTitle';
export { guestsFilter } from './copy/filters/guestsFilter';
export { mustHavesFilter } from './copy/filters/mustHavesFilter';
export { timeFilter } from './copy/filters/timeFilter';
export { vibesFilter } from './copy/filters/vibesFilter';
export { HostingGuidePageVariant } from './copy/hosting-guide/HostingGuidePageVariant';
export { hostingGuideBookings } from './copy/hosting-guide/hostingGuideBookings';
export { hostingGuideDetails } from './copy/hosting-guide/hostingGuideDetails';
export { hostingGuideHosting } from './copy/hosting-guide/hostingGuideHosting';
export { hostingGuideIntro } from './copy/hosting-guide/hostingGuideIntro';
export { hostingGuideListing } from './copy/hosting-guide/hostingGuideListing';
export { hostingGuidePricing } from './copy/hosting-guide/hostingGuidePricing';
export { hostingGuideProHost } from './copy/hosting-guide/hostingGuideProHost';
export { HostingGuideLabel, hostingGuideSidebar } from './copy/hosting-guide/hostingGuideSidebar';
export { hostingGuideWelcome } from './copy/hosting-guide/hostingGuideWelcome';
export { interpolate } from './copy/interpolate';
export { automatedMessages } from './copy/manage-listing/automatedMessages';
export { guestSettings } from './copy/manage-listing/guestSettings';
export { hostServices } from './copy/manage-listing/hostServices';
export { main } from './copy/manage-listing/main';
export { managePricing } from './copy/manage-listing/managePricing';
export { promotions } from './copy/manage-listing/promotions';
export { titleAndDescription } from './copy/manage-listing/titleAndDescription';
export { videoTour } from './copy/manage-listing/videoTour';
export { acceptInstantBookings } from './copy/onboarding/acceptInstantBookings';
export { addAdditionalSpaces } from './copy/onboarding/addAdditionalSpaces';
export { basePricing } from './copy/onboarding/basePricing';
export { basics } from './copy/onboarding/basics';
export { footer } from './copy/onboarding/footer';
export { guestAccess } from './copy/onboarding/guestAccess';
export { guestCheckIn } from './copy/onboarding/guestCheckIn';
export { guestCount } from './copy/onboarding/guestCount';
export { guestRules } from './copy/onboarding/guestRules';
export { header } from './copy/onboarding/header';
export { listingComplete } from './copy/onboarding/listingComplete';
export { listingLive } from './copy/onboarding/listingLive';
export { listYourPool } from './copy/onboarding/listYourPool';
export { photoGuide } from './copy/onboarding/photoGuide';
export { poolSpecial } from './copy/onboarding/poolSpecial';
export { privacy } from './copy/onboarding/privacy';
export { restroomAccess } from './copy/onboarding/restroomAccess';
export { typeOfPool } from './copy/onboarding/typeOfPool';
export { uploadPhotos } from './copy/onboarding/uploadPhotos';
export { vextaAi } from './copy/onboarding/vextaAi';
export { welcomeKit } from './copy/onboarding/welcomeKit';
export { whatAreYouListing } from './copy/onboarding/whatAreYouListing';
export { whatsAllowed } from './copy/onboarding/whatsAllowed';
export { whereIsYourLagunexLocated } from './copy/onboarding/whereIsYourLagunexLocated';
export { findHoursTier } from './copy/pool-passes/findHoursTier';
export { poolPassesDetails } from './copy/pool-passes/poolPassesDetails';
export { poolPassesIntro } from './copy/pool-passes/poolPassesIntro';
export { poolPassesLive } from './copy/pool-passes/poolPassesLive';
export { poolPassesPauseModal } from './copy/pool-passes/poolPassesPauseModal';
export { poolPassesProjectedRevenue } from './copy/pool-passes/poolPassesProjectedRevenue';
export { poolPassesSelection } from './copy/pool-passes/poolPassesSelection';
export { proTabFans } from './copy/pro-tab/proTabFans';
export { proTabHeader } from './copy/pro-tab/proTabHeader';
export { proTabManageGuests } from './copy/pro-tab/proTabManageGuests';
export { proTabMarketing } from './copy/pro-tab/proTabMarketing';
export { GuestsFilter } from './filters/guests/GuestsFilter';
export { DEFAULT_GUESTS_FILTER_VALUE, type GuestsFilterValue } from './filters/guests/guestsFilterValue';
export { MustHaveItem } from './filters/MustHaveItem';
export { formatMinutesToTimeLabel } from './filters/time/formatMinutesToTimeLabel';
export { TimeFilter } from './filters/time/TimeFilter';
export { TimeWindowItem } from './filters/time/TimeWindowItem';
export {
  DEFAULT_TIME_FILTER_VALUE,
  type TimeFilterValue,
  type TimeTolerance,
  type TimeWindow,
} from './filters/time/timeFilterValue';
export { VibesItem, type VibesItemProps } from './filters/VibesItem';
export type { FontWeight } from './fonts/faces';
export { HostingGuideIntro } from './hosting-guide/HostingGuideIntro';
export { HostingGuideNavFooter } from './hosting-guide/HostingGuideNavFooter';
export { HostingGuidePage, type HostingGuidePageProps } from './hosting-guide/HostingGuidePage';
export { BookingsPage } from './hosting-guide/pages/BookingsPage';
export { DetailsPage } from './hosting-guide/pages/DetailsPage';
export { HostingPage } from './hosting-guide/pages/HostingPage';
export { ListingPage } from './hosting-guide/pages/ListingPage';
export { PricingPage } from './hosting-guide/pages/PricingPage';
export { ProHostPage } from './hosting-guide/pages/ProHostPage';
export { WelcomePage } from './hosting-guide/pages/WelcomePage';
export { Icon, type IconProps } from './icons/Icon';
export { ICON_MAP } from './icons/iconMap';
export { ICON_NAMES, type IconName, isIconName } from './icons/iconNames';
export { init } from './init';
export { Card } from './layout/Card';
export { HorizontalScroll } from './layout/HorizontalScroll';
export { Row } from './layout/Row';
export { Spacer } from './layout/Spacer';
export { GrandOpeningDiscount } from './listing-cards/GrandOpeningDiscount';
export { ListingHealthCard } from './listing-cards/ListingHealthCard';
export { ListingHealthStatus } from './listing-cards/ListingHealthStatus';
export { ListingTaskCard } from './listing-cards/ListingTaskCard';
export { StatusBadge } from './listing-cards/StatusBadge';
export { HAS_NATIVE_DRIVER } from './motion/nativeDriver';
export { startPlayback } from './motion/startPlayback';
export { useReducedMotion } from './motion/useReducedMotion';
export { Checkpoint, CheckpointVariant } from './onboarding/Checkpoint';
export { ListingTypeCard } from './onboarding/ListingTypeCard';
export { ListingTypeCardVariant } from './onboarding/listingTypes';
export { NumberSelector } from './onboarding/NumberSelector';
export { PriceCarousel } from './onboarding/PriceCarousel';
export { ProgressBar, type ProgressBarProps, ProgressBarVariant } from './onboarding/ProgressBar';
export { ProgressStepState } from './onboarding/progressSteps';
export { AnnounceToFans } from './pool-passes/AnnounceToFans';
export { PassDetailsSection } from './pool-passes/PassDetailsSection';
export { PassSelectionCard, type PassSelectionCardProps } from './pool-passes/PassSelectionCard';
export { PassSelectionCardType } from './pool-passes/PassSelectionCardType';
export { PausePoolPassConfirm, type PausePoolPassConfirmProps } from './pool-passes/PausePoolPassConfirm';
export { ProjectedRevenue } from './pool-passes/ProjectedRevenue';
export { presets, type SpacingStep } from './presets';
export { Article } from './pro-tab/Article';
export { FansImageCollage } from './pro-tab/FansImageCollage';
export { FanTypeBox } from './pro-tab/FanTypeBox';
export { GuestPhoto } from './pro-tab/GuestPhoto';
export { GuestProfile } from './pro-tab/GuestProfile';
export { InfoPopup } from './pro-tab/InfoPopup';
export { ManageGuest } from './pro-tab/ManageGuest';
export { ManageGuestReview, type ManageGuestReviewProps } from './pro-tab/ManageGuestReview';
export { MarketingExpertVideo } from './pro-tab/MarketingExpertVideo';
export { ShareLink } from './pro-tab/ShareLink';
export type { ShareItem } from './pro-tab/ShareLinkShareItem';
export { Tools } from './pro-tab/Tools';
export { Unlock } from './pro-tab/Unlock';
export { useManageGuestPlaceholderEmoji } from './pro-tab/useManageGuestPlaceholderEmoji';
export { STATIC_BASE_URL } from './staticHost';
export { SummerPass, type SummerPassProps } from './summer-pass/SummerPass';
export { SummerPassContent } from './summer-pass/SummerPassContent';
export {
  findOnlyVersion,
  getShownCopy,
  type SummerPassCopies,
  type SummerPassCopy,
  type SummerPassVersion,
} from './summer-pass/SummerPassCopy';
export { SummerPassDisclaimerContent } from './summer-pass/SummerPassDisclaimerContent';
export { SummerPassFooter } from './summer-pass/SummerPassFooter';
export { useGetSummerPassFooterCopy } from './summer-pass/useGetSummerPassFooterCopy';
export { evenLines } from './text/evenLines';
export { GradientText } from './text/GradientText';
export { Text, type TextProps } from './text/Text';
export { TextGroup } from './text/TextGroup';
export { Typography, type TypographyProps } from './text/Typography';
export { type ColorToken, colors } from './tokens/colors';
export {
  backgroundColor,
  buttonColor,
  iconColor,
  semanticLight,
  type TextColor,
  textColor,
} from './tokens/namedColors';
export { radius } from './tokens/radius';
export { shadows } from './tokens/shadows';
export { type TextPreset, textPresets } from './tokens/textPresets';

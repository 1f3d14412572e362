// Re-export by name only: a script of the browser's then takes just the members that it names.

export { PriceTypeEnum as PriceType } from '@/core/enums/listing';
export { useAppNavigation } from '@/core/navigation/useAppNavigation';
export { ToastTypes } from '@/core/toast/ToastTypes';
export { getAppUpdateURL } from '@/core/updates/getAppUpdateURL';
export type { AvatarSize } from './avatar/avatarSizes';
export { ProfileInformationPopup, type ProfileInformationPopupProps } from './avatar/ProfileInformationPopup';
export { UserAvatar } from './avatar/UserAvatar';
export type { AvatarConfig, AvatarUser, UserAvatarProps } from './avatar/UserAvatarProps';
export { Button, type ButtonProps } from './button/Button';
export type { ButtonPreset } from './button/buttonPresets';
export { ConnectionBanner } from './ConnectionBanner';
export { CalendarSheet, type CalendarSheetProps } from './calendar/CalendarSheet';
export type { CalendarDay, DayMarking, MarkedDates } from './calendar/calendarDays';
export type { CalendarOption } from './calendar/widenDay';
export { CameraSheet } from './camera/CameraSheet';
export type { CameraSheetProps } from './camera/CameraSheetProps';
export type { PhotoMetadata } from './camera/handleImage';
export type { VideoMetadata } from './camera/handleVideo';
export { toDataAddress } from './camera/mediaFormat';
export { BarChart, type BarChartProps } from './chart/BarChart';
export { Collapse, type CollapseProps } from './collapsible/Collapse';
export { Collapsible, type CollapsibleProps } from './collapsible/Collapsible';
export { CollapsibleHeader, type CollapsibleHeaderProps } from './collapsible/CollapsibleHeader';
export {
  CollapsiblePanel,
  type CollapsiblePanelHandle,
  type CollapsiblePanelProps,
} from './collapsible/CollapsiblePanel';
export { useCollapsible } from './collapsible/useCollapsible';
export { AnimatedSwitch, type AnimatedSwitchProps } from './controls/AnimatedSwitch';
export { Checkbox, type CheckboxProps } from './controls/Checkbox';
export { CustomToggle, type CustomToggleProps } from './controls/CustomToggle';
export { DoubleTapGuard } from './controls/DoubleTapGuard';
export type { PressFactory } from './controls/PressFactory';
export { Switch, type SwitchProps } from './controls/Switch';
export { TextSwitch, type TextSwitchProps } from './controls/TextSwitch';
export { Toggle, type ToggleProps } from './controls/Toggle';
export { ToggleButtons, type ToggleButtonsProps } from './controls/ToggleButtons';
export { DuckNotice } from './DuckNotice';
export { GenericWave, type GenericWaveProps } from './decor/GenericWave';
export {
  ChildlessGradient,
  type ChildlessGradientProps,
  Gradient,
  type GradientProps,
} from './decor/Gradient';
export { ErrorBoundary } from './error-boundary/ErrorBoundary';
export { ErrorFallback } from './error-boundary/ErrorFallback';
export {
  BottomSheetMaskedTextInput,
  BottomSheetMaskedTextInput as BottomSheetTextInputMask,
} from './form/BottomSheetMaskedTextInput';
export { EditTab, type EditTabProps } from './form/EditTab';
export { FormCalendar, type FormCalendarProps } from './form/FormCalendar';
export { FormSelector, type FormSelectorProps } from './form/FormSelector';
export { FormText, type FormTextProps } from './form/FormText';
export { getMaxDigits } from './form/getMaxDigits';
export { MaskedTextInput, type MaskedTextInputProps } from './form/MaskedTextInput';
export { MultiSlider, type MultiSliderProps } from './form/MultiSlider';
export { SliderWithInput, type SliderWithInputProps } from './form/SliderWithInput';
export { StaticNumericInput, type StaticNumericInputProps } from './form/StaticNumericInput';
export { StaticTextAreaInput, type StaticTextAreaInputProps } from './form/StaticTextAreaInput';
export { TextArea } from './form/TextArea';
export { TextField, type TextFieldProps } from './form/TextField';
export { TextInput, type TextInputProps } from './form/TextInput';
export { useSubmit } from './form/useSubmit';
export { BACK_LABEL, SAVE_AND_EXIT_LABEL } from './frames/header-scaffold/leftLabels';
export { ScreenLayout } from './frames/header-scaffold/ScreenLayout';
export type { ScreenLayoutProps } from './frames/header-scaffold/ScreenLayoutProps';
export { useBackButtonProps } from './frames/header-scaffold/useBackButtonProps';
export { BackArrow, type BackArrowProps } from './frames/legacy/BackArrow';
export { CheckBoxView, type CheckBoxViewProps } from './frames/legacy/CheckBoxView';
export {
  CommonHeader,
  type CommonHeaderProps,
  TermsandConditionsHeader,
} from './frames/legacy/CommonHeader';
export { Header, type HeaderProps } from './frames/legacy/Header';
export { HeaderWithAvatar, type HeaderWithAvatarProps } from './frames/legacy/HeaderWithAvatar';
export { ImageButton, type ImageButtonProps } from './frames/legacy/ImageButton';
export { Screen, type ScreenProps } from './frames/legacy/Screen';
export { isNonScrolling } from './frames/legacy/screenPresets';
export { ScreenStatusBar } from './frames/ScreenStatusBar';
export type { KeyboardAwareScrollViewProps, ScreenScrollHandle } from './frames/ScrollBody';
export { useStatusBarHeight } from './frames/useStatusBarHeight';
export type { Drawing } from './icon/drawing';
export type { IconName } from './icon/findDrawing';
export type { GlyphProps } from './icon/Glyph';
export { Icon, type IconProps } from './icon/Icon';
export { type IconKey, icons } from './icon/icons';
export { LagunexSvg, type LagunexSvgProps } from './icon/LagunexSvg';
export { OutlineGlyphIcon, type OutlineGlyphName } from './icon/OutlineGlyphIcon';
export { fetchSvgXml } from './icon/remote/fetchSvgXml';
export { extractAspectRatio, getSvgAspectRatio } from './icon/remote/svgAspectRatio';
export { StrokeGlyphIcon, type StrokeGlyphName } from './icon/StrokeGlyphIcon';
export { SystemGlyphIcon, type SystemGlyphName } from './icon/SystemGlyphIcon';
export { LagunexIcons } from './icon/tables/LagunexIcons';
export { SearchFilterIcons } from './icon/tables/SearchFilterIcons';
export { createPngWrapper } from './image/createPngWrapper';
export { getPrimaryImage, type PrimaryImage } from './image/getPrimaryImage';
export { handleImagePickerError } from './image/handleImagePickerError';
export { isValidImageUri } from './image/isValidImageUri';
export { placeholderImage } from './image/placeholderImage';
export { poolDefaultImage } from './image/poolDefaultImage';
export { ResponsiveImage } from './image/ResponsiveImage';
export type { ResponsiveImageProps } from './image/ResponsiveImageProps';
export { ResponsiveImageV2 } from './image/ResponsiveImageV2';
export { VideoThumbnail } from './image/VideoThumbnail';
export { Badge, type BadgeProps } from './indicators/Badge';
export { BubbleTail } from './indicators/BubbleTail';
export { Bullet } from './indicators/Bullet';
export { ProgressBar, type ProgressBarProps, type ProgressMarker } from './indicators/marked/ProgressBar';
export { ProgressIndicator } from './indicators/ProgressIndicator';
export { StaticTags } from './indicators/StaticTags';
export { TypingIndicator } from './indicators/TypingIndicator';
export { InviteesBubble, type InviteesBubbleProps } from './invitees-bubble/InviteesBubble';
export { ListNotice, type ListNoticeProps } from './list/ListNotice';
export { LongList } from './list/LongList';
export { mouseDragProps } from './list/mouseDragProps';
export { NavigationRow, type NavigationRowProps } from './list/NavigationRow';
export { onListDrag } from './list/onListDrag';
export { DotsLoader, type DotsLoaderProps } from './loader/DotsLoader';
export { FullScreenLoader } from './loader/FullScreenLoader';
export { LoaderType } from './loader/LoaderType';
export { LoadFailure } from './loader/LoadFailure';
export { LoadingText, type LoadingTextProps } from './loader/LoadingText';
export { Loader, type LoaderProps } from './loader/modal/Loader';
export { SkeletonLoader, type SkeletonLoaderProps } from './loader/SkeletonLoader';
export { useSkeletonPulse } from './loader/useSkeletonPulse';
export { MapDot } from './map/MapDot';
export { MapCircle, MapMarker, MapPlaceholder, MapView } from './map/MapView';
export { ImageLightbox, type ImageLightboxProps } from './media/ImageLightbox';
export { Tour360Button, type Tour360ButtonProps } from './media/Tour360Button';
export {
  type VideoError,
  VideoPlayer,
  type VideoPlayerHandle,
  type VideoPlayerProps,
} from './media/VideoPlayer';
export type { LightboxItem } from './media/zoom/ZoomPage';
export { ZoomViewer, type ZoomViewerProps } from './media/zoom/ZoomViewer';
export { CustomModal, type CustomModalButton, type CustomModalProps } from './modal/CustomModal';
export { ModalView, type ModalViewProps } from './modal/ModalView';
export { TopSheet, type TopSheetProps } from './modal/TopSheet';
export { Indicator, type IndicatorProps } from './pager/Indicator';
export { type InlineTab, InlineTabs, type InlineTabsProps } from './pager/InlineTabs';
export { Swipeable, type SwipeableProps } from './pager/Swipeable';
export { ActionSheetSelector, type ActionSheetSelectorProps } from './picker/ActionSheetSelector';
export { DatePickerModal, type DatePickerModalProps } from './picker/DatePickerModal';
export { DropdownSelector, type DropdownSelectorProps } from './picker/DropdownSelector';
export { PickerSheet, type PickerSheetProps } from './picker/PickerSheet';
export { Selector, type SelectorEntry, type SelectorProps } from './picker/Selector';
export { Wheel, type WheelHandle, type WheelProps } from './picker/Wheel';
export { Popover, type PopoverHandle, type PopoverProps } from './popover/Popover';
export { Column, type ColumnProps } from './primitives/Column';
export { Divider } from './primitives/Divider';
export { ErrorComponent } from './primitives/ErrorComponent';
export { LargeTabTitle } from './primitives/LargeTabTitle';
export { LockTooltip } from './primitives/LockTooltip';
export { Row, type RowProps } from './primitives/Row';
export { SpacedContainer, SpacedContainerOnboardingV2 } from './primitives/SpacedContainer';
export { Spacer } from './primitives/Spacer';
export { usePrevious } from './primitives/usePrevious';
export { VextaAiTypography, type VextaAiTypographyProps } from './primitives/VextaAiTypography';
export type { Reason } from './reasons/Reason';
export { ReasonSelect, type ReasonSelectProps } from './reasons/ReasonSelect';
export { BottomSheet } from './sheet/BottomSheet';
export type { BottomSheetProps } from './sheet/BottomSheetProps';
export { BottomWave } from './sheet/BottomWave';
export { EditSheet, type EditSheetProps } from './sheet/EditSheet';
export { maxSheetHeight, useMaxSheetHeight } from './sheet/fitted/CustomSheet';
export { LagunexBottomSheet } from './sheet/LagunexBottomSheet';
export type { SheetHandle } from './sheet/SheetHandle';
export { waveHorizontalMargin } from './sheet/sheetLook';
export { CustomSheet } from './sheet/snapping/CustomSheet';
export type { CustomSheetProps } from './sheet/snapping/CustomSheetProps';
export { useScreenHeight } from './sheet/useScreenHeight';
export { useSnapPoints } from './sheet/useSnapPoints';
export { Wave } from './sheet/Wave';
export { WaveHandle } from './sheet/WaveHandle';
export { InlineLink } from './text/InlineLink';
export { Text, type TextProps } from './text/Text';
export type { TextPreset, TextWeight } from './text/textPresets';
export { color } from './theme/color';
export { Fonts } from './theme/Fonts';
export { LegacyColors } from './theme/LegacyColors';
export { palette } from './theme/palette';
export { moderateScale, scale, verticalScale, windowHeight, windowWidth } from './theme/scaling';
export { horizontalSpacing, verticalSpacing } from './theme/spacing';
export { timing } from './theme/timing';
export { fontSizes, fontWeights, headerSizes } from './theme/typography';
export { ApiError, ApiSuccess } from './toast/ApiToast';
export { CheckoutError, CheckoutSuccess } from './toast/CheckoutToast';
export { CustomToast } from './toast/CustomToast';
export { FansSuccess } from './toast/FansSuccess';
export { FavoritesSuccess } from './toast/FavoritesSuccess';
export { IconSuccessToast } from './toast/IconSuccessToast';
export { InvitesSent } from './toast/InvitesSent';
export { SubscriptionSuccess } from './toast/SubscriptionSuccess';
export { showIconSuccessToast } from './toast/showIconSuccessToast';
export { ToastCard } from './toast/ToastCard';
export type { ToastDrawingProps } from './toast/ToastDrawingProps';
export { ToastLoading } from './toast/ToastLoading';
export { metaFormatters } from './utils/address/metaFormatters';
export {
  isIPhoneXrSize,
  isIPhoneXSize,
  isIphoneSE,
  isIphoneX,
  isSmallScreen,
  isStubbyScreen,
} from './utils/device/screenSizes';
export { getVerifiedPluses } from './utils/getVerifiedPluses';
export { Helpers } from './utils/Helpers';
export { safeAddImgixParams } from './utils/safeAddImgixParams';
export { isString } from './utils/text/isString';
export { type ParsedFansMessage, parseFansMessage } from './utils/text/parseFansMessage';
export { replacePoolWords } from './utils/text/replacePoolWords';
export { shortenContent } from './utils/text/shortenContent';
export { splitFansMessageParts } from './utils/text/splitFansMessageParts';
export { type Template, template } from './utils/text/template';
export { textUtils } from './utils/text/textUtils';
export { unescapeContent } from './utils/text/unescapeContent';
export { type BookingTimeConfig, getBookingStartTimeForQuery } from './utils/time/bookingConfigTimes';
export { DateTimeFormats } from './utils/time/DateTimeFormats';
export { dateTimeUtils } from './utils/time/dateTimeUtils';
export { isHost } from './utils/user/isHost';
export { PhoneCountryCodes } from './utils/user/PhoneCountryCodes';
export { validateEmail } from './utils/user/validateEmail';

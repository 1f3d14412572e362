import type { Face } from './faces';

// By path: the packages' indexes would bundle every weight they have.
export const FONT_FILES: Record<Face, number | string> = {
  'proxima-thin': require('@expo-google-fonts/nunito/200ExtraLight/Nunito_200ExtraLight.ttf'),
  'proxima-light': require('@expo-google-fonts/nunito/300Light/Nunito_300Light.ttf'),
  'proxima-regular': require('@expo-google-fonts/nunito/400Regular/Nunito_400Regular.ttf'),
  'proxima-regular-it': require('@expo-google-fonts/nunito/400Regular_Italic/Nunito_400Regular_Italic.ttf'),
  'proxima-medium': require('@expo-google-fonts/nunito/500Medium/Nunito_500Medium.ttf'),
  'proxima-semibold': require('@expo-google-fonts/nunito/600SemiBold/Nunito_600SemiBold.ttf'),
  'proxima-bold': require('@expo-google-fonts/nunito/700Bold/Nunito_700Bold.ttf'),
  'proxima-extrabold': require('@expo-google-fonts/nunito/800ExtraBold/Nunito_800ExtraBold.ttf'),
  'inter-light': require('@expo-google-fonts/inter/300Light/Inter_300Light.ttf'),
  'inter-regular': require('@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf'),
  'inter-medium': require('@expo-google-fonts/inter/500Medium/Inter_500Medium.ttf'),
  'inter-semibold': require('@expo-google-fonts/inter/600SemiBold/Inter_600SemiBold.ttf'),
  'inter-bold': require('@expo-google-fonts/inter/700Bold/Inter_700Bold.ttf'),
  'inter-extrabold': require('@expo-google-fonts/inter/800ExtraBold/Inter_800ExtraBold.ttf'),
};

/** The families that korvane registers. A weight is a family: never set a `fontWeight` beside one. */
export const Fonts = {
  Proxima_ExtraBold: 'proxima-extrabold',
  Proxima_Bold: 'proxima-bold',
  Proxima_SemiBold: 'proxima-semibold',
  Proxima_Medium: 'proxima-medium',
  Proxima_Regular: 'proxima-regular',
  Inter_ExtraBold: 'inter-extrabold',
  Inter_Bold: 'inter-bold',
  Inter_SemiBold: 'inter-semibold',
  Inter_Medium: 'inter-medium',
  Inter_Regular: 'inter-regular',
} as const;

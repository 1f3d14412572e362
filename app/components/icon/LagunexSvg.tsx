import { Text } from 'korvane';
import { View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { paintOf } from './drawing';
import { findDrawing, type IconName } from './findDrawing';
import { RemoteSvg } from './remote/RemoteSvg';
import { AmenitiesIcons } from './tables/AmenitiesIcons';
import { LagunexIcons } from './tables/LagunexIcons';

const DEFAULT_INK = '#606A76';

export type LagunexSvgProps = SvgProps & {
  /** One of the app's names, or any key that the server sends: an unknown one draws a stand-in. */
  icon?: IconName | (string & {}) | null;
  /** The address of an SVG document, drawn in its own colours in place of `icon`. */
  url?: string | null;
  /** Draws nothing without a `url`. */
  onlyUrl?: boolean;
  /** With `url`: the height follows from `width` and the document's proportions. */
  calculateAspectRatio?: boolean;
  /** The stand-in is that of a custom amenity. */
  showDefaultForAmenity?: boolean;
  /** Prints the name too, for debugging. */
  showName?: boolean;
};

/** An icon by name or by address. Either `color` or `fill` tints a named one. Decoration, unless labelled. */
export function LagunexSvg({
  icon,
  url,
  onlyUrl,
  calculateAspectRatio,
  showDefaultForAmenity,
  showName,
  color,
  accessibilityLabel,
  'aria-label': label = accessibilityLabel,
  ...rest
}: LagunexSvgProps) {
  if (!url && onlyUrl) return null;

  const Drawing =
    findDrawing(icon ?? '') ??
    (showDefaultForAmenity ? AmenitiesIcons.additionalBackyard : LagunexIcons.Default);
  const picture = url ? (
    <RemoteSvg url={url} keepsRatio={calculateAspectRatio} width={rest.width} height={rest.height} />
  ) : (
    <>
      <Drawing aria-hidden {...rest} color={String(color ?? paintOf(rest.fill) ?? DEFAULT_INK)} />
      {showName && <Text color="blue">{icon}</Text>}
    </>
  );

  if (!label) return picture;
  return (
    <View accessible role="img" aria-label={label}>
      {picture}
    </View>
  );
}

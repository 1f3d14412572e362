import { View, type ViewStyle } from 'react-native';
import { SvgAst, type SvgProps } from 'react-native-svg';
import { likeAView } from '@/components/icon/drawing';
import { fetchSvgXml } from './fetchSvgXml';
import { inlineClassStyles } from './inlineClassStyles';
import { QuietBoundary } from './QuietBoundary';
import { readSvg } from './readSvg';
import { getSvgAspectRatio } from './svgAspectRatio';
import { useLoaded } from './useLoaded';

type Size = Pick<SvgProps, 'width' | 'height'>;
type Props = Size & { url: string; keepsRatio?: boolean };

async function loadDocument(url: string) {
  return { url, tree: readSvg(inlineClassStyles(await fetchSvgXml(url))) };
}

function getLook({ width, height }: Size, ratio?: number): SvgProps {
  if (!ratio) return width && height ? { width, height } : {};
  if (!width) return { color: 'black' };
  // A width in percent has no height to work out.
  return { color: 'black', width, height: Number(width) * ratio || undefined };
}

export function RemoteSvg({ url, keepsRatio, ...size }: Props) {
  const document = useLoaded(url, loadDocument);
  const ratio = useLoaded(keepsRatio ? url : undefined, getSvgAspectRatio);
  // Keeps its place, so that nothing beside it moves when it comes.
  if (!document) return size.width && size.height ? <View style={size as ViewStyle} /> : null;

  const style = likeAView(document.tree.props.style as SvgProps['style']);
  return (
    <QuietBoundary key={document.url}>
      <SvgAst ast={document.tree} override={{ ...getLook(size, ratio), style, 'aria-hidden': true }} />
    </QuietBoundary>
  );
}

/*
 * Reads height over width from an SVG's text by pattern, without parsing the document, either from
 * given text or from a fetched address.
 */
import { fetchSvgXml } from './fetchSvgXml';

const firstValue = (svg: string, attribute: string) =>
  new RegExp(`${attribute}=["']([^"']*)["']`).exec(svg)?.[1] ?? '';

/**
 * Zero, NaN and undefined are all falsy, so each gives undefined and lets `??` move on.
 */
const ratioOf = (width?: number, height?: number) => (width && height ? height / width : undefined);

/** Height over width, by the document's view box or else by its size. */
export function extractAspectRatio(svg: string) {
  const [, , width, height] = firstValue(svg, 'viewBox').trim().split(/\s+/).map(Number);
  return (
    ratioOf(width, height) ??
    ratioOf(Number.parseFloat(firstValue(svg, 'width')), Number.parseFloat(firstValue(svg, 'height')))
  );
}

/**
 * A failed fetch resolves to undefined instead of rejecting.
 */
export function getSvgAspectRatio(url: string) {
  return fetchSvgXml(url).then(extractAspectRatio, () => undefined);
}

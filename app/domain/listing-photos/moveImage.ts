/** The others keep their order. */
export function moveImage<Image extends { id: string }>(images: Image[], id: string, to: number): Image[] {
  const image = images.find((each) => each.id === id);
  if (!image) return images;
  const others = images.filter((each) => each !== image);
  // A negative target becomes 0, since slice would count it from the end; one past the end
  // appends.
  const place = Math.max(0, to);
  return [...others.slice(0, place), image, ...others.slice(place)];
}

/*
 * Checks the map calculations on plain numbers: comparing regions, converting between centre,
 * radius and box, choosing a zoom, and spreading markers that share a spot.
 */
import {
  boundingBoxFromCenter,
  getCenter,
  getZoom,
  nudgeMarkers,
  radiusFromBoundingBox,
  regionsNearlyEqual,
} from './mapGeometry';

const REGION = { latitude: 34, longitude: -118, latitudeDelta: 0.5, longitudeDelta: 0.1 };

// Both spans are held to 8% of the larger longitudeDelta. At 0.11 that allows 0.0088, less than
// the change of 0.01. The centre may drift by less than 0.00015 degrees.
test.each([
  [{ longitudeDelta: 0.105 }, true],
  [{ longitudeDelta: 0.11 }, false],
  [{ latitudeDelta: 0.51 }, false],
  [{ latitude: 34.0001 }, true],
  [{ longitude: -118.0002 }, false],
])('a region with %j is nearly the same: %s', (change, isSame) => {
  expect(regionsNearlyEqual(REGION, { ...REGION, ...change })).toBe(isSame);
});

test('a box gives back the centre and the radius that it was made from', () => {
  const box = boundingBoxFromCenter(REGION, 12);

  expect(box.top_left_latitude).toBeGreaterThan(box.bottom_right_latitude);
  expect(getCenter(box)).toEqual({ latitude: expect.closeTo(34), longitude: expect.closeTo(-118) });
  expect([radiusFromBoundingBox(box), radiusFromBoundingBox()]).toEqual([12, 25]);
});

test('a box across the date line is measured across it', () => {
  const box = (top_left_longitude: number, bottom_right_longitude: number) => ({
    ...boundingBoxFromCenter(REGION),
    top_left_longitude,
    bottom_right_longitude,
  });

  // From 179 to -179 is -358, plus 360 makes 2 degrees. Half the span of 4 is exactly one zoom
  // level more, whatever the window's width.
  expect(getZoom(box(179, -179))).toBe(getZoom(box(0, 4)) + 1);
});

test('only the later markers of a spot are nudged', () => {
  const marker = { latitude_rounded: 34, longitude_rounded: -118 };
  const [first, second = marker] = nudgeMarkers([marker, marker]);

  expect(first).toBe(marker);
  // The direction is random, so only the size of the shift can be checked.
  expect(Math.abs(second.latitude_rounded - 34)).toBeCloseTo(0.001, 6);
  expect(Math.abs(second.longitude_rounded + 118)).toBeCloseTo(0.001, 6);
});

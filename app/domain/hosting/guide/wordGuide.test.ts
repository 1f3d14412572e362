/*
 * Runs the guide's texts through wordGuide and looks for words that only suit a pool. Hosts of a
 * pool must get each text unchanged.
 */
import {
  hostingGuideBookings,
  hostingGuideDetails,
  hostingGuideHosting,
  hostingGuideIntro,
  hostingGuideListing,
  hostingGuidePricing,
  hostingGuideProHost,
  hostingGuideWelcome,
} from 'korvane';
import { wordGuide } from './wordGuide';

/**
 * Of two texts under the same key only the later would be tested.
 */
const PAGES = {
  ...hostingGuideBookings,
  ...hostingGuideDetails,
  ...hostingGuideHosting,
  ...hostingGuideIntro,
  ...hostingGuideListing,
  ...hostingGuidePricing,
  ...hostingGuideProHost,
  ...hostingGuideWelcome,
};

test('the guide speaks of no pool to the host of a court', () => {
  const ofPools = Object.values(PAGES).filter((text) => typeof text === 'string' && /pool|swim/i.test(text));
  expect(ofPools.map((text) => wordGuide(text, 'pool'))).toEqual(ofPools);
  const ofCourts = ofPools.map((text) => wordGuide(text, 'pickleball'));
  // Comparing with an empty list makes a failure print the offending texts.
  expect(ofCourts.filter((text) => /pool|swim|visit/i.test(text))).toEqual([]);
});

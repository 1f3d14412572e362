/*
 * Shows the controls of a review form. The inputs are controlled, so each demo keeps the value in
 * its own state and passes the setter back in; without that, a tap on a star would change nothing.
 */
import { useState } from 'react';
import { CloseButton } from '@/domain/reviews/form/CloseButton';
import { ReviewFields } from '@/domain/reviews/form/ReviewFields';
import { StarRating } from '@/domain/reviews/form/StarRating';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

export const reviews: Exhibit[] = [
  {
    name: 'StarRating',
    from: '@/domain/reviews/form/StarRating',
    use: 'Stars to give. The caller holds the rating.',
    Demo: Stars,
  },
  {
    name: 'ReviewFields',
    from: '@/domain/reviews/form/ReviewFields',
    use: 'The stars and the words of a review, by a guest or a host.',
    Demo: Fields,
  },
  {
    name: 'CloseButton',
    from: '@/domain/reviews/form/CloseButton',
    use: 'Leaves a review. It may float over a picture.',
    Demo: () => <CloseButton onClose={() => {}} />,
  },
];

/**
 * The upper row starts at 3 and follows the taps. The disabled one stays at 2 whatever the state
 * is, as its rating is a constant.
 */
function Stars() {
  const [rating, setRating] = useState(3);
  return (
    <>
      <StarRating rating={rating} selectedStar={setRating} />
      <Specimen caption="disabled, maxStars 3, starSize 24">
        <StarRating rating={2} selectedStar={setRating} disabled maxStars={3} starSize={24} />
      </Specimen>
    </>
  );
}

/**
 * Stars and words live in one draft. `setDraft` replaces the whole object and doesn't merge, so
 * `onChange` has to deliver both fields each time.
 */
function Fields() {
  const [draft, setDraft] = useState({ rating: 0, comment: '' });
  return (
    <ReviewFields
      draft={draft}
      onChange={setDraft}
      starsLabel="Rate your experience"
      wordsLabel="Tell us about it"
      placeholder="In your own words"
    />
  );
}

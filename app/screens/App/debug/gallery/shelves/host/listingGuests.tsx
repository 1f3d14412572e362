/*
 * Shows the controls with which a host says who may come and how they book: a guest count with the
 * groups it attracts, a question to tick and a pair of option cards. Each demo holds its own small
 * state and passes it back into the controls, so they react as they would in a form. Nothing is
 * saved.
 */
import { useState } from 'react';
import events from '@/assets/host-guest-types/events.webp';
import family from '@/assets/host-guest-types/family.webp';
import { OptionCard } from '@/domain/hosting/OptionCard';
import { AttractionGrid } from '@/domain/listing-guests/AttractionGrid';
import { GuestCapacitySelector } from '@/domain/listing-guests/GuestCapacitySelector';
import { PetToggle } from '@/domain/listing-guests/PetToggle';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

/**
 * Leaves out id and locked, because both belong to a card's place in the grid and are added in
 * Capacity. That is also what lets EVENTS below be used for two cards.
 */
const FAMILIES = {
  title: 'Family swims',
  badge: '$$',
  badgeLabel: 'Most common',
  images: { enabled: family },
};

const EVENTS = {
  title: 'Events',
  badge: '$$$',
  badgeLabel: 'Highest earning',
  images: { enabled: events },
};

export const listingGuests: Exhibit[] = [
  {
    name: 'GuestCapacitySelector and AttractionGrid',
    from: '@/domain/listing-guests/',
    use: 'How many guests a space takes, and whom that brings.',
    Demo: Capacity,
  },
  {
    name: 'PetToggle',
    from: '@/domain/listing-guests/PetToggle',
    use: 'A question to be ticked, under the setting that it belongs to.',
    Demo: Pets,
  },
  {
    name: 'OptionCard',
    from: '@/domain/hosting/OptionCard',
    use: 'One of a few ways to do something, whose numbers can be links.',
    Demo: Options,
  },
];

/**
 * PetToggle gets its value from outside, so without the wrapper's state a tick would have nowhere
 * to be kept.
 */
function Pets() {
  return (
    <WithValue initial={false}>
      {(value, setValue) => (
        <PetToggle label="Are pets allowed to swim?" value={value} onValueChange={setValue} />
      )}
    </WithValue>
  );
}

/**
 * One string holds the choice and each card compares itself with it, so selecting one deselects
 * the other. The demo starts on 'instant'. The description is a list of text runs, which is how a
 * single run, '12 guests', can have a press handler of its own apart from the card's.
 */
function Options() {
  return (
    <WithValue initial="instant">
      {(mode, setMode) => (
        <>
          <OptionCard
            recommended
            icon="timer"
            title="Instant bookings"
            description={[
              { text: 'For up to ' },
              { text: '12 guests', bold: true, underline: true, onPress() {} },
              { text: ' at a time.' },
            ]}
            selected={mode === 'instant'}
            onPress={() => setMode('instant')}
          />
          <OptionCard
            isBorder={false}
            icon="chat-circles"
            title="Request only"
            description={[{ text: 'isBorder={false}' }]}
            selected={mode === 'request'}
            onPress={() => setMode('request')}
          />
        </>
      )}
    </WithValue>
  );
}

/**
 * The events card is locked while guests is below 10: it starts locked at 8, is still locked at 9
 * and opens at 10. The caption states the same limit in words, so the two must change together.
 * The third card reuses EVENTS with its title replaced after the spread, and it stays open at any
 * count.
 */
function Capacity() {
  const [guests, setGuests] = useState(8);

  return (
    <Specimen caption="the second card opens from 10 guests on">
      <GuestCapacitySelector label="Guests" value={guests} max={30} onChange={setGuests} />
      <AttractionGrid
        heading="Guests you’ll attract"
        cards={[
          { ...FAMILIES, id: 'few', locked: false },
          { ...EVENTS, id: 'many', locked: guests < 10 },
          { ...EVENTS, id: 'icon', title: 'With an icon', icon: 'confetti', locked: false },
        ]}
      />
    </Specimen>
  );
}

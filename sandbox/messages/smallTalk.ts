/*
 * Holds what people who answer by themselves can say, in one table for a host and one for a guest.
 * `chooseReply` tests a table's patterns against what was just written, turns function lines into
 * text with a `Matter`, and drops lines that give nothing or were part of the last answer. A line
 * must therefore return nothing where a fact is missing, instead of a sentence with a gap. The
 * tables keep no state of their own; variety comes from the number of messages so far.
 */
import { type Booking, partySize } from '../data/Booking';
import { isOffered, type Listing } from '../data/Listing';
import { briefTime } from '../data/time';

/** What an answer can be about. */
export interface Matter {
  /** Whom it is for. */
  name: string;
  /**
   * Guests speak about it as well, so its host is either the one who answers or the one who is
   * answered.
   */
  listing: Listing;
  /** One that is still to come. */
  booking?: Booking;
}

/** Nothing where it has nothing to say. */
export type Line = string | ((matter: Matter) => string | undefined);

/** Two at least, so that nobody has to repeat themselves. */
type Lines = readonly [Line, Line, ...Line[]];

/**
 * The order of the topics matters: all that match are asked for a line, but only the first two
 * lines make it into the answer. A topic further up therefore wins over one below it.
 */
interface SmallTalk {
  /**
   * The patterns are shared by all conversations and used with `test`, so they must not get the
   * `g` flag: it would make a pattern remember where it last matched and miss words in the next
   * text. The `\b` at both ends keeps short words such as "car" from matching inside "card".
   */
  topics: readonly { asks: RegExp; answers: Lines }[];
  /** To a question about anything else. */
  toQuestions: Lines;
  /**
   * Said when no topic has a line to give and nothing heard contains a question mark. In both
   * tables the two fallbacks are plain strings, so they work without a booking or any detail of
   * the listing.
   */
  toAnything: Lines;
}

/** What the space has can cost extra. */
const byOffer =
  (icon: string, { had, extra = had, missing }: { had: string; extra?: string; missing: string }): Line =>
  ({ listing, booking }) => {
    // An amenity that the listing has but doesn't offer at present counts as missing.
    const offer = listing.amenities.find((each) => each.amenity.icon === icon && isOffered(each));
    if (!offer) return missing;
    // Free or already booked reads as `had`. An offer at a price that isn't in the booking, or
    // with no booking at all, reads as `extra`: paid heating then gets "Just add that to your
    // booking". Where `extra` is left out, as for shade and Wi-Fi, the price makes no difference.
    // The booking lists the listing's own offers, so it is `offer.id` that is looked up, not the
    // amenity's.
    return offer.price === 0 || booking?.amenityIds.includes(offer.id) ? had : extra;
  };

/**
 * The hour on the clock of the listing, such as "2 PM". Undefined without a booking or while its
 * day or time is left open, because the start is then not one that anybody chose. Lines put it
 * before `&&`, so that they fall away with it.
 */
const startOf = ({ booking, listing }: Matter) =>
  booking && !booking.leftOpen ? briefTime(listing.timeZone, booking.start) : undefined;

/**
 * Keyed by the type of the rule, so a value added there doesn't compile until it has an answer
 * here.
 */
const petRules: Record<Listing['rules']['pets'], string> = {
  InSpace: 'Pets are very welcome here.',
  NotInSpace: 'Pets can come along, but please keep them out of the space itself.',
  NotAllowed: 'I am sorry, no pets this time. My neighbor is very allergic.',
};

/**
 * What a host says. Several topics can match one text: "Can we bring pizza for the kids?" gets a
 * line about food and then one about children, in the order below. A topic can also end up with
 * nothing: where the listing says nothing about a restroom, both lines of that topic are empty and
 * the question goes to `toQuestions`. The greeting is anchored at both ends and allows 20 more
 * characters without a question mark, so "Hi Daniel!" is greeted, but "Hi, is there parking?" gets
 * only the answer about parking.
 */
export const hostTalk: SmallTalk = {
  topics: [
    {
      asks: /\b(shad(e|y)|umbrellas?|parasols?)\b/i,
      answers: [
        byOffer('SHADED_AREA', {
          had: 'Yes, there is a shaded area with room for everybody.',
          missing: 'There is a little shade along the wall. I would bring a hat.',
        }),
        'By late afternoon, most of it is in the shade.',
      ],
    },
    {
      asks: /\b(park|parking|cars?|driveway)\b/i,
      answers: [
        ({ listing }) => listing.arrival.parkingNote,
        ({ listing: { arrival } }) =>
          arrival.parkingSpaces || arrival.parkingOptions.length > 0
            ? 'Parking is easy, I promise. It is all in your booking.'
            : undefined,
      ],
    },
    {
      asks: /\b(dogs?|pup(py|pies)|pets?|cats?)\b/i,
      answers: [
        ({ listing }) => petRules[listing.rules.pets],
        'The house rules on my page say all about pets.',
      ],
    },
    {
      asks: /\b(heat(ed|ing|er)?|warm|cold|temperature|degrees)\b/i,
      answers: [
        byOffer('HEATED', {
          had: 'It is heated, to a lovely 86 degrees.',
          extra: 'I can heat it for you. Just add that to your booking.',
          missing: 'The sun does most of the heating here, so afternoons are the warmest.',
        }),
        'My family stays out there for hours, if that helps.',
      ],
    },
    {
      asks: /\b(early|earlier|late|later|sooner|minutes|arriv(e|ing))\b/i,
      answers: [
        (matter) =>
          startOf(matter) &&
          `No stress. It is all yours from ${startOf(matter)}, and a few minutes make no difference.`,
        'If you need more than a few minutes, just change the booking and I will see it.',
      ],
    },
    {
      asks: /\b(music|speakers?|songs?|playlist|dj|loud)\b/i,
      answers: [
        ({ listing }) =>
          listing.rules.allows.loud_music
            ? 'Bring your speaker! Just turn it down after 9.'
            : 'Quiet music is fine. The neighbors like their naps.',
        'As long as I can’t sing along from the kitchen, it is not too loud.',
      ],
    },
    {
      asks: /\b(wine|beers?|champagne|alcohol|drinks?|cocktails?)\b/i,
      answers: [
        ({ listing }) =>
          listing.rules.allows.alcohol
            ? 'Sure, bring your own. No glass, please.'
            : 'Soft drinks only, please.',
        'It is all in the house rules, and I stick to them myself.',
      ],
    },
    {
      asks: /\b(food|pizza|snacks?|cake|grill|bbq|barbecue|picnic|lunch|dinner|cooler)\b/i,
      answers: [
        byOffer('GRILL', {
          had: 'Of course! There is a grill, too. Please clean it when you are done.',
          extra: 'Of course! And if you want the grill, add it to your booking.',
          missing: 'Of course, bring whatever you like. There is a table for it.',
        }),
        'Yes! Just take the leftovers home, or the squirrels will move in.',
      ],
    },
    {
      asks: /\b(kids?|child(ren)?|bab(y|ies)|toddlers?|son|daughter)\b/i,
      answers: [
        ({ listing }) =>
          listing.rules.children
            ? 'Kids are welcome. Please keep an eye on them all the time.'
            : 'I am sorry, the place is for adults only. It is not safe enough for little ones.',
        'I am glad you asked. The house rules on my page say who can come.',
      ],
    },
    {
      asks: /\btowels?\b/i,
      answers: [
        byOffer('TOWELS', {
          had: 'Fresh towels are waiting for you.',
          extra: 'You can add towels to your booking, or bring your own.',
          missing: 'Please bring your own towels.',
        }),
        'The large ones are best, it can get breezy.',
      ],
    },
    {
      asks: /\b(bathroom|restroom|toilet|showers?)\b/i,
      answers: [
        ({ listing: { arrival } }) =>
          arrival.restroom === 'NoRestroom'
            ? 'There is none on site, but the café on the corner is friendly.'
            : arrival.restroom && 'Yes, there is a restroom, and you can change there.',
        ({ listing: { arrival } }) =>
          arrival.restroom && 'It says so on the page of the space, under its details.',
      ],
    },
    {
      asks: /\b(wi-?fi|internet|password)\b/i,
      answers: [
        byOffer('WIFI', {
          had: 'There is Wi-Fi. The password is on a card by the door.',
          missing: 'No Wi-Fi, only birdsong.',
        }),
        'Phones work well here, in any case.',
      ],
    },
    {
      asks: /\b(gate|code|address|directions|entrance|get in|find (it|you))\b/i,
      answers: [
        'The way in is in your booking, with photos. Write to me if you get stuck.',
        'It is all under "Arrival" in your booking. I am around if you need help.',
      ],
    },
    {
      asks: /\b(price|discount|cheaper|special offer)\b/i,
      answers: [
        'Let me see what I can do. Which day and how many people?',
        'Weekday mornings are the best deal, and so are longer visits.',
      ],
    },
    {
      asks: /\b(cancel|refund|reschedule|rain|raining|weather)\b/i,
      answers: [
        'If anything changes, you can move or cancel in the booking, and I will be quick to answer.',
        'Let’s keep an eye on it. We will find a solution.',
      ],
    },
    {
      asks: /\b(thanks?|thank you|thx|appreciate|great time|lovely time)\b/i,
      answers: [
        ({ name }) => `You are very welcome, ${name}!`,
        'My pleasure! Come back any time.',
        'Thank you for being such a lovely guest.',
      ],
    },
    {
      asks: /^\W*(hi|hello|hey|good (morning|afternoon|evening))\b[^?]{0,20}$/i,
      answers: [({ name }) => `Hi ${name}! What can I do for you?`, 'Hello! How can I help?'],
    },
  ],
  toQuestions: [
    'Good question! Let me have a look and get back to you.',
    'I think so, but let me make sure.',
    'That should be no problem.',
  ],
  toAnything: ['Sounds good!', 'Got it, thanks for letting me know.', 'Perfect 👍'],
};

export const guestTalk: SmallTalk = {
  topics: [
    {
      asks: /\b(what time|when (will|do|are)|arriv(e|ing)|on your way)\b/i,
      answers: [
        (matter) => startOf(matter) && `We will be there at ${startOf(matter)} sharp.`,
        ({ booking }) => booking && 'We should be right on time. I will write when we leave.',
      ],
    },
    {
      asks: /\b(how many|people|guests|party|group)\b/i,
      answers: [
        ({ booking }) => booking && `${partySize(booking.party)} in all, just as in the booking.`,
        ({ booking }) => booking && 'Nobody more than in the booking. I will tell you if that changes.',
      ],
    },
    {
      asks: /\b(park|parking|cars?)\b/i,
      answers: [
        'We only ever need one space, so that is perfect.',
        'Parking has never been a problem at your place.',
      ],
    },
    {
      asks: /\b(dogs?|pets?|allerg(y|ic|ies))\b/i,
      answers: ['No pets, only a big appetite.', 'The dog always stays at home with my sister.'],
    },
    {
      asks: /\b(music|speakers?|loud|neighbors?|quiet)\b/i,
      answers: ['Of course, we will keep it down.', 'Understood. We are a quiet bunch anyway.'],
    },
    {
      asks: /\b(gate|code|key|lock(box)?|entrance)\b/i,
      answers: ['Got it, I have written that down.', 'Thank you, we will find it.'],
    },
    {
      asks: /\b(sorry|unfortunately|afraid|apolog(y|ize|ies))\b/i,
      answers: ['No worries, thanks for telling me.', 'That is all right, these things happen.'],
    },
    {
      asks: /\b(offer|discount|price|% off)\b/i,
      answers: ['Oh, that is kind! Let me talk to the others.', 'That sounds tempting. I will have a look.'],
    },
    {
      asks: /\b(thanks?|thank you|welcome|enjoy|have fun|see you)\b/i,
      answers: [({ name }) => `Thank you, ${name}!`, 'Thanks so much!', 'You are so kind.'],
    },
    {
      asks: /^\W*(hi|hello|hey|good (morning|afternoon|evening))\b[^?]{0,20}$/i,
      answers: [({ name }) => `Hi ${name}! How are you?`, 'Hello! Nice to hear from you.'],
    },
  ],
  toQuestions: ['Good question, let me ask the others.', 'Yes, I think so!', 'I have to check, one moment.'],
  toAnything: ['Sounds great, thank you!', 'Good to know, thanks!', 'Perfect 👍'],
};

/*
 * Supplies the words, price ranges and amenities for three kinds of sports court. Each kind has
 * defaults for all its listings and a list of themes that narrow them with details, promised
 * amenities, a price level or a guest limit. Names and pitches are separate lists within a theme,
 * so each name has to read well with each pitch. Invitations, rules and reviews belong to the
 * whole kind and therefore must not mention what only one theme offers.
 */
import type { SpaceKind } from './SpaceKind';

/**
 * Shared by all three courts, so the wording names no sport. Pickleball and tennis refer to this
 * very array, and basketball copies its lines into a longer one. An edit to a line here shows up
 * in all three, but a line added to the array at run time would reach the first two and not
 * basketball.
 */
const rules = [
  'Non-marking shoes only, please.',
  'Water is fine on the court; keep other drinks and food at the bench.',
  'Coaches are welcome and count as a guest.',
];

/**
 * PER_GUEST stands twice among three schemes, so about two listings in three use it and one in
 * three is TIERED. The price level works against the hourly range: the twin courts at 1.6 come to
 * about 32 to 67 dollars, the beginners' court at 0.7 to about 14 to 29. The twin courts also set
 * their own limit of 15 guests, above the 6 to 10 of the kind. Paddles are an extra elsewhere, but
 * the beginners' pitches say that they are on the house, so that theme lists them under has.
 */
export const pickleballCourts: SpaceKind = {
  hourly: [20, 42],
  schemes: ['PER_GUEST', 'PER_GUEST', 'TIERED'],
  maxGuests: [6, 8, 10],
  extras: ['paddles', 'ballMachine', 'water', 'shade', 'speakers', 'wifi', 'lights'],
  themes: [
    {
      names: ['Backyard Pickleball Court', 'The Dink Den', 'Garden Pickleball', 'Third Shot Hideaway'],
      pitches: [
        'We gave up the lawn for a regulation court and have not missed the mowing once.',
        'A cushioned court behind tall hedges that keep out both the wind and the audience.',
      ],
      details: { courtCount: 1, courtSize: 'Regulation', netType: 'Fixed net' },
    },
    {
      names: ['Pickleball After Dark', 'Floodlit Pickleball Court', 'Night Owl Pickleball'],
      pitches: [
        'Glare-free lights mean the best games here start after work.',
        'Skip the heat and the line at the park. Our court is as bright at nine as it is at noon.',
      ],
      details: { courtCount: 1, courtSize: 'Regulation', netType: 'Fixed net' },
      has: ['lights'],
    },
    {
      names: ['Twin Pickleball Courts', 'Round Robin Club', 'Private Paddle Club'],
      pitches: [
        'Two courts side by side with a shaded bench between them, made for a round robin.',
        'Bring the whole group chat: with two courts, nobody sits out for long.',
      ],
      details: { courtCount: 2, courtSize: 'Regulation', netType: 'Fixed net' },
      has: ['shade'],
      needs: 'estates',
      priceLevel: 1.6,
      maxGuests: 15,
    },
    {
      names: ['First-Timer’s Pickleball', 'Easygoing Paddle Court', 'Pocket Pickleball Court'],
      pitches: [
        'A little short behind the baseline and a lot of fun. Paddles are on us and the rules are on the wall.',
        'Never played? This is the place. Borrow our paddles and you will be rallying in ten minutes.',
      ],
      details: { courtCount: 1, courtSize: 'Non-regulation', netType: 'Temporary net' },
      has: ['paddles'],
      priceLevel: 0.7,
      maxGuests: 6,
    },
  ],
  invitations: ['We sweep the court before every booking.', 'No paddle stacking, no waiting, just play.'],
  rules,
  reviews: [
    ['casualPlay', 'Two straight hours of play without waiting for a court. I can’t go back to the park.'],
    ['casualPlay', 'First time playing for half of us, and now everyone is shopping for paddles.'],
    ['competitivePlay', 'True bounce, tight net and no wind. Ideal before our tournament.'],
    ['competitivePlay', 'Lost 11–9 in the third and still had a great time.'],
    ['lessons', 'I bring my students here because they can actually hear me.'],
    ['training', 'Drilled dinks for an hour, and the surface is easy on the knees.'],
    ['family', 'Grandma beat all of us. She would like that on the record.'],
    ['friends', 'This is now the home of our weekly doubles game.'],
  ],
};

/**
 * With a single scheme, each tennis court is priced per guest. The themes differ mainly in
 * courtSurface, and their pitches speak of it outright, so a clay pitch must not move to a hard
 * court. Clay at 1.3 turns the range of 28 to 55 dollars into about 36 to 72, and grass at 1.7
 * into about 48 to 94. Grass also needs the estates trait, which limits where it fits. Lights are
 * an extra for the kind, yet the theme played under the lights promises them, so there they belong
 * in has and are free.
 */
export const tennisCourts: SpaceKind = {
  hourly: [28, 55],
  schemes: ['PER_GUEST'],
  maxGuests: [4, 6, 8],
  extras: ['racquets', 'ballMachine', 'water', 'shade', 'towels', 'shower', 'lights'],
  themes: [
    {
      names: ['Private Tennis Court', 'Baseline Hideaway', 'Tennis Among the Trees', 'Love All Court'],
      pitches: [
        'Resurfaced last spring and laid north to south, so nobody serves into the sun.',
        'A full-size hard court ringed by old trees. All you will hear is the ball.',
      ],
      details: { courtCount: 1, courtSurface: 'Hardcourt' },
    },
    {
      names: ['Red Clay Court', 'A Little Bit of Paris', 'Clay Court Garden'],
      pitches: [
        'Real red clay, watered and brushed every morning. Your knees will thank you, your socks will not.',
        'I learned on clay and missed it so much that I built my own. Come and slide.',
      ],
      details: { courtCount: 1, courtSurface: 'Clay' },
      priceLevel: 1.3,
    },
    {
      names: ['Lawn Tennis Club', 'Estate Grass Court', 'Strawberries and Tennis'],
      pitches: [
        'A true grass court, cut to eight millimeters and freshly lined each week. Whites are optional.',
        'Most players never get to try grass. It is low, fast and quiet, with tea-time shade at the side.',
      ],
      details: { courtCount: 1, courtSurface: 'Grass' },
      has: ['shade'],
      needs: 'estates',
      priceLevel: 1.7,
    },
    {
      names: ['Tennis Under the Lights', 'Night Session Court', 'After-Work Tennis'],
      pitches: [
        'Eight new lights and not a dark corner on the court, so the third set never gets called off.',
        'Cool evening air, bright lights and no coin meter to feed.',
      ],
      details: { courtCount: 1, courtSurface: 'Hardcourt' },
      has: ['lights'],
    },
  ],
  invitations: [
    'The net is measured and the court is swept before you arrive.',
    'Bring a partner or a coach.',
  ],
  rules,
  reviews: [
    ['casualPlay', 'First hit in ten years, and I was glad to have no audience.'],
    ['casualPlay', 'Feels like a country club without the dues.'],
    ['competitivePlay', 'Played our league match here. The surface is in beautiful shape.'],
    ['competitivePlay', 'Lots of room behind the baseline and no stray balls from the next court.'],
    ['lessons', 'My coach and I have tried a dozen courts, and this is the one we keep booking.'],
    ['training', 'Hit two hundred serves in perfect peace.'],
    ['family', 'Taught my daughter her first forehand here.'],
    ['friends', 'Doubles with old roommates. Terrible tennis, wonderful court.'],
  ],
};

/**
 * The two schemes are equally likely. The full court at 1.7 costs about 34 to 68 dollars an hour
 * and takes 20 guests, twice the highest limit of the kind, while the adjustable hoop at 0.8 costs
 * 16 to 32 and keeps the usual limits. The rim rule comes first and the shared court rules follow;
 * the spread builds a new array, so the rim rule does not leak into pickleball and tennis. Reviews
 * are pairs and not a record by reason, which lets one reason, such as training, have several
 * openings.
 */
export const basketballCourts: SpaceKind = {
  hourly: [20, 40],
  schemes: ['PER_GUEST', 'TIERED'],
  maxGuests: [8, 10],
  extras: ['basketballs', 'water', 'speakers', 'shade', 'wifi', 'towels', 'lights'],
  themes: [
    {
      names: ['Backyard Half Court', 'Shooter’s Corner', 'Nothing but Net', 'Home Court Advantage'],
      pitches: [
        'A glass backboard, a full three-point line and netting that saves you chasing rebounds.',
        'We built it for our son, who now plays in college. The rim is soft and the lines are true.',
      ],
      details: { courtCount: 1, courtSize: 'Half court', courtSurface: 'Cement' },
    },
    {
      names: ['Private Full Court', 'Five-on-Five Court', 'The Sunday Run'],
      pitches: [
        'Two hoops, a scoreboard and nobody calling next.',
        'A full court with breakaway rims and a bench for each team.',
      ],
      details: { courtCount: 1, courtSize: 'Full court', courtSurface: 'Hardcourt' },
      has: ['basketballs'],
      priceLevel: 1.7,
      maxGuests: 20,
    },
    {
      names: ['Hoops Under the Lights', 'Late Game Court', 'Blacktop Nights'],
      pitches: [
        'Fresh blacktop, chain nets and lights bright enough for one more game.',
        'The playground court you grew up on, only smooth, well lit and always free when you are.',
      ],
      details: { courtCount: 1, courtSize: 'Half court', courtSurface: 'Asphalt' },
      has: ['lights'],
    },
    {
      names: ['Little Ballers Court', 'Adjustable Hoop Court', 'Rookie Court'],
      pitches: [
        'The hoop cranks from seven feet to ten, so everybody gets to dunk at least once.',
        'A fenced court with a hoop that lowers and balls in every size. Good for a first layup.',
      ],
      details: { courtCount: 1, courtSize: 'Half court', courtSurface: 'Hardcourt' },
      has: ['basketballs'],
      priceLevel: 0.8,
    },
  ],
  invitations: ['Lace up and walk on.', 'Trainers and youth teams are always welcome.'],
  rules: ['Please do not hang on the rim.', ...rules],
  reviews: [
    ['casualPlay', 'Got more shots up in an hour than in a week at the gym.'],
    ['casualPlay', 'Good grip, friendly rim. I will credit the court for my shooting.'],
    ['competitivePlay', 'Ran threes until we couldn’t stand. No waiting, no arguments over next.'],
    ['training', 'I train high school guards, and this has everything I need.'],
    ['training', 'A quiet place to rebuild my jump shot.'],
    ['lessons', 'My nephew made his first free throw here and has not stopped talking about it.'],
    ['family', 'Parents against kids. We lost, and we are booking a rematch.'],
    ['friends', 'Got the old team back together. Sore for three days, totally worth it.'],
  ],
};

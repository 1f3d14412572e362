/**
 * Holds ready-made conversations between a guest and a host, split by the stage of the booking at
 * which each part begins. The prefix of a line names its speaker and is checked by the compiler;
 * the text can contain further colons, so a reader has to split at the first one. Placeholders
 * remain in the text until a caller fills them, and {People} is the form that opens a sentence, so
 * both spellings need a value. The conversations marked as unread end with two lines in a row from
 * the same side, which leaves the other one to answer.
 */
type Line = `${'guest' | 'host'}: ${string}`;

/** What two people write around a booking, by the moment at which they begin. */
export interface Talk {
  /**
   * What is said while a booking is still a question. It does not promise that one follows: in
   * djSet the host declines, and in cardTrouble the payment fails. In each of the talks below the
   * guest opens this part, sometimes with two lines before any reply, so speakers do not strictly
   * alternate. It can also be the whole conversation, as in anniversary.
   */
  asked?: readonly Line[];
  /**
   * Begins once the booking stands, and either side may open it: the guest in pizzaByThePool, the
   * host in sisterJoins. It does not depend on an earlier part, since sisterJoins has no questions
   * before it. Where both exist, these lines carry on from the questions, so the order of the two
   * parts has to be kept.
   */
  booked?: readonly Line[];
  /**
   * For the day of the visit itself, so its lines speak of today and would read wrongly on any
   * other date: "The water is perfect today." In the talks that have it, it follows an asked part,
   * and kidsSwimToday even refers back to it with "Hi again!".
   */
  sameDay?: readonly Line[];
  /**
   * Either side may have cancelled, and the text has to fit who did: in flu the guest apologizes,
   * in brokenPump the host does. A talk chosen for a cancelled booking must therefore match the
   * side and the reason. No talk here combines it with after, as a visit that was called off
   * leaves nothing to look back on. Questions from before may remain, as in burstPipe.
   */
  calledOff?: readonly Line[];
  /**
   * Begins when the booked time is over, whether or not anybody came. Most talks use it for thanks
   * or a forgotten thing, but in missedRequest and emptyCourt the host apologizes for having
   * answered too late. Those two do not suit a visit that took place, just as the thanks do not
   * suit one that did not. It can stand alone, as with the past guests at the end.
   */
  after?: readonly Line[];
  /** Their last words still wait for the other to open the app. */
  isUnread?: boolean;
}

/**
 * {guest} and {host} stand for first names, {day}, {time} and {people} for the booking's own, and {page} for the
 * listing's page.
 */
export const talks = {
  // The demo guest at the demo host's.
  pizzaByThePool: {
    asked: [
      'guest: Hi {host}! {People} of us would love to come on {day}. Is there any shade by the pool around {time}?',
      'host: Hi {guest}, how lovely to have you back! Two big umbrellas, and the olive trees cover the loungers until about 3.',
      'guest: Perfect. Would it be okay to bring pizza?',
      'host: Of course. There is a long table by the shallow end, and these folks deliver to the gate: https://olivefire.example/menu',
    ],
    booked: [
      'guest: Booked! And here is our playlist, so you know what you are in for: https://songs.example/maya-pool-day',
      'host: Ha, approved. My kids will be singing along over the hedge.',
      'host: We have new loungers since you were last here. They are on the page already: {page}',
      'guest: Oh, those look comfortable. See you on {day}!',
    ],
  },
  firstPickleball: {
    asked: [
      'guest: We would also love to try your court. {People} total beginners, so please don’t watch 😄',
    ],
  },
  eveningInTheTub: {
    asked: [
      'guest: Is the tub already warm at {time}, or should we come a little later?',
      'host: It stays at 102°F all day, so just hop in. I light the lanterns at sunset.',
    ],
    after: [
      'guest: Thank you, {host}! The lanterns in the fig tree were magical.',
      'host: So happy you liked it! Come back when the figs are ripe. Guests may pick as many as they can reach.',
      'guest: Deal!',
    ],
  },
  firstSwim: {
    asked: [
      'guest: Hello! We are two families with small kids. Is there a part of the pool where they can stand?',
      'host: Hi {guest}! Yes, it is 3 feet deep by the steps, and there is a box of pool noodles and floats they can use.',
      'guest: They will never want to leave.',
    ],
    after: [
      'guest: We had the best time. I think one little blue goggle stayed behind. Could you keep it for us?',
      'host: Found it under a lounger! It is in the basket by the gate until you are back.',
      'guest: You are the best, thank you.',
    ],
  },

  // Others at the demo host's.
  kidsSwimToday: {
    asked: [
      'guest: Hi {host}, do you have life vests for little ones? Ours are five and seven.',
      'host: Hi {guest}! Two small ones hang in the pool shed. Please try them on before anybody jumps in.',
    ],
    sameDay: [
      'guest: Hi again! Which side of the house is the gate on?',
      'host: On the left, at the end of the gravel path. The code is in your booking. Have fun!',
    ],
  },
  anniversary: {
    asked: [
      'guest: It is our anniversary. Would a few candles by the tub be all right?',
      'host: Congratulations! Candles are lovely, in a jar please. And no glass in the water.',
      'guest: Jars it is. Thank you!',
    ],
  },
  leaguePractice: {
    asked: [
      'guest: Four of us are practicing for a league game. Is the net at tournament height?',
      'host: It is: 36 inches at the posts and 34 in the middle. I measured again on Sunday.',
      'guest: A host after my own heart.',
    ],
    booked: ['host: There is cold water in the fridge next to the bench. Good luck in your game!'],
  },
  learningToSwim: {
    asked: [
      'guest: I would like to teach my nephew to swim. He is nine and a bit shy in the water. Is it quiet around {time}?',
      'host: Very quiet. You will have the whole garden to yourselves, and the shallow end is only 3 feet deep.',
      'guest: Just what we were hoping for.',
    ],
  },
  sixtiethBirthday: {
    asked: [
      'guest: Hi {host}! It is my mother’s 60th birthday, and we would be {people}. Could we set up a small cake table under the olive trees?',
      'guest: No DJ, I promise. Only my uncle and his ukulele.',
    ],
    isUnread: true,
  },
  afterWorkGame: {
    asked: [
      'guest: Do you have paddles we could borrow? Two of us have never played.',
      'host: Add the paddles to your booking, and I will put them on the bench. There is always a bucket of balls by the fence.',
    ],
  },
  swimwearShoot: {
    asked: [
      'guest: Hello {host}, I take photos for a small swimwear label. Could we use the pool and the olive trees on {day}?',
      'guest: It is just the {people} of us and a reflector. We would leave no trace.',
    ],
    isUnread: true,
  },
  starsFromTheTub: {
    asked: [
      'guest: Can you see any stars from the tub, or is the city too bright?',
      'host: On a clear night you can see a few. And the observatory, which is almost as good.',
      'guest: Sold. I am just checking with the others.',
    ],
  },
  sunnyThanks: {
    asked: [
      'guest: Is street parking easy on a weekend?',
      'host: It is free, and three cars fit in the driveway.',
    ],
    after: [
      'guest: Thank you for having us! We put the cushions back in the shed, because it looked like wind.',
      'host: That was so thoughtful. You are welcome here any time, {guest}.',
    ],
  },
  backhand: {
    asked: [
      'guest: My coach comes along. Does she count as a guest?',
      'host: She does, but up to four the price is the same.',
    ],
    after: [
      'guest: Great court! My backhand is still terrible, but that is not your fault.',
      'host: 😂 See you next week?',
    ],
  },
  chickenpox: {
    calledOff: [
      'guest: I am sorry, {host}. Our youngest has the chickenpox, so we had to cancel.',
      'host: Oh no, poor thing. Don’t worry about it at all, and come when everybody is well again.',
    ],
  },
  djSet: {
    asked: [
      'guest: Hi! {People} of us, from {time} until late, with a friend who DJs. He brings his own speakers.',
      'host: That sounds like a great party, but not for my neighbors. I am sorry, I have to say no to this one.',
      'guest: Fair enough. Thanks for the quick answer!',
    ],
  },
  missedRequest: {
    asked: ['guest: Hello! We are flexible, an hour earlier or later works too.'],
    after: [
      'host: I am so sorry, {guest}, I was traveling and missed your request. The court is yours on any other morning.',
      'guest: No worries, we will try again soon.',
    ],
  },
  cardTrouble: {
    asked: [
      'guest: My bank did not let the payment through. I will sort it out with them.',
      'host: Thanks for telling me. Just book again when it works.',
    ],
  },
  gardenWedding: {
    asked: [
      'guest: Hello! My sister is getting married, and we are looking for a lawn for the rehearsal lunch. Is there power for a coffee machine?',
      'host: Congratulations to her! Two outlets are behind the pepper tree. How long would you need the lawn?',
      'guest: About five hours. Let me talk to the happy couple.',
    ],
  },
  stormWarning: {
    calledOff: [
      'guest: What a storm! I hope that your trees are all right.',
      'host: One umbrella flew into the pool, everything else is fine. Stay safe, and see you in better weather!',
    ],
  },
  burstPipe: {
    asked: [
      'guest: We are a team of designers who never leave the office. Would a flip chart survive on the lawn?',
    ],
    calledOff: [
      'host: I feel terrible about this. A water pipe broke, and half of the lawn is a lake.',
      'guest: These things happen. Thank you for calling support right away.',
    ],
  },
  sprainedAnkle: {
    calledOff: [
      'guest: Support told me that everything is refunded. Thank you for being so kind about my ankle!',
      'host: Of course. Rest it well, the court is not going anywhere.',
    ],
  },
  sisterJoins: {
    booked: [
      'host: Welcome, {guest}! Anything that I can get ready for you?',
      'guest: A bit of sunshine, please. I might bring two more people, I will let you know.',
    ],
  },

  // The demo guest at other hosts'.
  coolerToday: {
    asked: [
      'guest: Hi {host}! Can we bring a cooler?',
      'host: Please do. There is a shady spot for it next to the steps.',
    ],
    sameDay: [
      'host: Everything is ready for you. The water is perfect today.',
      'guest: Can’t wait! See you at {time}.',
    ],
  },
  sunsetSail: {
    asked: [
      'guest: Ahoy! Do we stay at the dock, or does somebody take us out?',
      'host: Ahoy {guest}! She stays at the dock, where the sunset is just as good. Soft soles only, please, the teak is older than I am.',
      'guest: Barefoot, then.',
    ],
    booked: [
      'host: Parking at the harbor fills up by noon. This map shows the lots behind the fish market: https://harborlots.example/map',
    ],
  },
  tennisLesson: {
    asked: [
      'guest: Would it be all right if my tennis teacher joins me?',
      'host: Sure! Please brush the clay when you are done. The broom is next to the gate.',
    ],
  },
  birthdayPlans: {
    asked: [
      'guest: I am planning a birthday for {people}. Is there room for a long table?',
      'host: There is, in the shade and with a view of the water. I have benches for it, too.',
      'guest: Amazing. I will talk to the others and get back to you.',
    ],
  },
  houseOnTheHill: {
    asked: [
      'guest: Hello {host}, your house looks like a dream! Would it work for a long lunch for {people}?',
      'host: Hi {guest}, thank you! It would. The table seats ten, and there is room for another on the terrace.',
      'host: Will you cook, or bring somebody who does? The kitchen has two ovens.',
    ],
    isUnread: true,
  },
  nightGame: {
    asked: [
      'guest: Do you have a few spare balls? Ours have cracked.',
      'host: A whole bucket, on the shelf by the scoreboard.',
    ],
    after: [
      'guest: Thanks, {host}! We want a rematch.',
      'host: Any time! You {people} were fun to listen to.',
    ],
  },
  familySunday: {
    asked: [
      'guest: May we bring our own float? It is a very large duck.',
      'host: I would be disappointed if you didn’t.',
    ],
    after: ['guest: The kids slept all the way home. Thank you!', 'host: The highest praise there is.'],
  },
  tooManyFriends: {
    asked: [
      'guest: Hi! We would be {people}. Is that too many for the meadow?',
      'host: Hi {guest}, I am afraid so. After the last party my neighbors asked for smaller groups.',
      'guest: I understand. Thanks for letting me know.',
    ],
  },
  sleepyBank: {
    asked: [
      'guest: My payment failed, and the bank plays me a very long song. I will try again another day.',
      'host: No rush at all!',
    ],
  },
  changedPlans: {
    calledOff: [
      'guest: Sorry {host}, half of us have to work after all. Next time!',
      'host: That is what calendars are for. You are always welcome.',
    ],
  },
  emptyCourt: {
    after: [
      'host: Sorry that I saw this too late. I have notifications on now!',
      'guest: All good, we found another court.',
    ],
  },
  lagoonQuestion: {
    asked: [
      'guest: Is the waterfall on all the time, or can it be turned off?',
      'host: There is a switch behind the fern. Most people leave it on.',
    ],
  },
  highWaves: {
    calledOff: [
      'host: The harbor master has closed the dock. Better safe than seasick!',
      'guest: Thank you for looking out for us.',
    ],
  },
  poolRepairs: {
    calledOff: [
      'host: I am very sorry. A tile came loose, and I don’t want anybody to get hurt.',
      'guest: Thanks for being careful, {host}. Another time!',
    ],
  },
  flu: {
    calledOff: [
      'guest: My partner has the flu, and I can’t play both sides of the net. Sorry for the trouble!',
      'host: I would have watched that! Get well soon, both of you.',
    ],
  },
  afternoonOff: {
    asked: [
      'guest: Hi {host}! Do you have towels, or should we bring our own?',
      'host: There is a basket of clean ones by the door.',
    ],
    sameDay: [
      'host: All set for you! The gate is open from {time}, just come in.',
      'guest: Perfect, thank you!',
    ],
  },
  laterToday: {
    asked: [
      'guest: Can a five-year-old stand in the pool?',
      'host: At the shallow end, yes. Floats are in the bench.',
      'guest: Then we will see you on {day}!',
    ],
  },
  brokenPump: {
    calledOff: [
      'host: Hi {guest}, I am so sorry. The pump broke this morning, and the part takes a week.',
      'host: Choose whatever suits you better, money or credits. And the next swim comes with homemade lemonade.',
    ],
    isUnread: true,
  },

  // Past guests of the demo host.
  sunscreen: {
    after: [
      'host: Hi {guest}, somebody left a sunscreen behind. Shall I keep it?',
      'guest: Please use it up, we have plenty.',
    ],
  },
  lemonade: {
    after: [
      'guest: What did you put into that lemonade?',
      'host: Lemons from the tree by the gate, and a little rosemary.',
    ],
  },
  oliveTrees: {
    after: [
      'guest: How old are your olive trees?',
      'host: Older than the house! They moved here from a farm near Ojai.',
    ],
  },
  fiveStars: {
    after: ['host: Thank you for the kind review, {guest}. It made my day.', 'guest: It was easy to write.'],
  },
} satisfies Record<string, Talk>;

/**
 * A union of the exact names, which survives because talks is checked with satisfies instead of
 * being annotated as a Record. Whoever types a reference as TalkKey gets a compile error when a
 * talk is renamed or misspelled. The list of thanks below is a plain tuple of strings and is not
 * compared with this type where it stands, so a talk renamed above has to be renamed there too.
 * The four it names have nothing but an after part, which lets them suit a past visit without any
 * earlier exchange.
 */
export type TalkKey = keyof typeof talks;

/** For those of whom nothing else is told. */
export const thanksOfPastGuests = ['sunscreen', 'lemonade', 'oliveTrees', 'fiveStars'] as const;

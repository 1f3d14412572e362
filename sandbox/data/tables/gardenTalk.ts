/** What a guest who has become a friend writes with their host, again and again over the years. */
export const gardenTalk: readonly (readonly `${'guest' | 'host'}: ${string}`[])[] = [
  [
    'guest: Is {weekday} at {hour} still free for a swim?',
    'host: It is! I have kept it for you.',
    'guest: You are spoiling me.',
    'host: Only a little. Bring the {dish}.',
  ],
  [
    'host: The {plant} is in bloom. You have to see it.',
    'guest: Already? Mine is still sulking.',
    'host: You water it too much. Once a week is plenty.',
    'guest: My grandmother said the same thing.',
    'host: Wise woman.',
  ],
  [
    'guest: I took some {fruit} home on {weekday}, I hope that was okay.',
    'host: Please take more! We can’t eat them all.',
    'guest: Then there will be jam.',
    'host: I will pay you in pool hours.',
    'guest: Deal.',
  ],
  [
    'guest: Thank you for today. Forty laps!',
    'host: Forty? I get tired from skimming the leaves.',
    'guest: You should join me one morning.',
    'host: Ask me again when it is warmer.',
  ],
  [
    'host: Heads up: the gardeners are here on {weekday} until noon. It might get loud.',
    'guest: No problem, I swim under water.',
    'host: 😂',
  ],
  [
    'guest: My neighbor wants to know who designed your garden.',
    'host: The guy who also cleans the pool.',
    'guest: Can I give her your number?',
    'host: Tell her to write to me here, that is easiest.',
    'guest: Will do!',
  ],
  [
    'guest: Quick question, how do you prune a {plant}?',
    'host: With courage. Take off a third, right above a bud.',
    'guest: A third!',
    'host: It will thank you next spring.',
    'guest: If it dies, I am naming you in the eulogy.',
  ],
  [
    'guest: Running ten minutes late, sorry!',
    'host: Take your time, nobody comes after you.',
    'guest: Here now. The water looks incredible.',
  ],
  [
    'host: Did you leave a striped towel here?',
    'guest: I was looking for that everywhere!',
    'host: It hangs by the shed. The dog has slept on it, so you may want to wash it.',
    'guest: Then it belongs to the dog.',
  ],
  [
    'guest: Would it be all right if my brother came along on {weekday}?',
    'host: Of course. Does he like {dish}?',
    'guest: He likes everything.',
    'host: Then I like him already.',
  ],
  [
    'host: I have too many seedlings. {Plant}, anyone?',
    'guest: Yes please! How much sun does it need?',
    'host: Half a day. I will put a pot by the gate with your name on it.',
    'guest: Best host in Los Angeles.',
  ],
  [
    'guest: Is the pool open after last night’s wind?',
    'host: Give me until {hour}, it is full of leaves.',
    'guest: I can help skim!',
    'host: You are a paying guest.',
    'guest: I am a guest who is good with a net.',
    'host: See you at {hour}, then.',
  ],
  [
    'guest: The kids ask when they can come back.',
    'host: Tell them that the big flamingo has been repaired.',
    'guest: You have no idea what you have just done. {Weekday}?',
    'host: {Weekday} is good. Book it before somebody else does.',
    'guest: Done!',
  ],
  [
    'host: How did the {dish} turn out?',
    'guest: Let’s say that we ordered in.',
    'host: It was the oven, I am sure.',
    'guest: It was definitely the oven.',
  ],
  [
    'guest: I saw a hummingbird in the {plant} today.',
    'host: That one lives here. We call her Ms. Green.',
    'guest: She looked at me as if I had not paid.',
    'host: She does that to everybody.',
  ],
  [
    'guest: Do you know a good place for {fruit}? The market was out.',
    'host: The tree behind the tub. Take the ladder, and please don’t text from it.',
    'guest: Too late.',
  ],
  [
    'host: The water is at 82 degrees, in case that helps you decide.',
    'guest: I was just about to start cleaning my apartment.',
    'host: The apartment will still be there at {hour}.',
    'guest: On my way.',
  ],
];

/** Whatever blooms or is ripe in Los Angeles all year round. */
export const gardenWords: Record<string, readonly string[]> = {
  weekday: ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'],
  plant: ['rosemary', 'bougainvillea', 'lavender', 'lantana', 'hibiscus', 'passion vine'],
  fruit: ['lemons', 'limes', 'oranges', 'kumquats'],
  dish: ['peach cake', 'focaccia', 'lemon tart', 'jollof rice', 'potato salad'],
};

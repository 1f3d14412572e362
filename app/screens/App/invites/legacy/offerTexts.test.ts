/*
 * Checks the headline, the details and the terms for offers with some of their amounts missing.
 */
import { writeDetails, writeHeadline, writeTerms } from './offerTexts';

const CREDIT = 'Gift a $20 credit to any friend you invite.';
/**
 * The details give the reward as $50 even where the headline calls the same amount a free Lagunex.
 */
const REWARD = 'Earn a $50 credit after their first booking over $150.';

// 20 is below the limit of 50 and is named as money, while 50 reaches it.
test.each([
  [{ friendCredit: 20, friendReward: 50 }, 'Gift $20,\nGet a free Lagunex!', `${CREDIT}\n${REWARD}`],
  [{ friendCredit: 20, friendReward: undefined }, 'Gift $20!', CREDIT],
  [{ friendCredit: undefined, friendReward: 50 }, 'Get a free Lagunex!', REWARD],
  [{ friendCredit: undefined, friendReward: undefined }, 'Invite your friends to the pool party!', ''],
])('the offer %j names only what is known', (offer, headline, details) => {
  expect([writeHeadline(offer), writeDetails(offer)]).toEqual([headline, details]);
});

/**
 * Neither friend amount reaches 50, and 1000 shows that thousands get a comma.
 */
const offer = { friendCredit: 20, friendReward: 15, hostReward: 250, hostThreshold: 1000 };

// In the last two rows one missing amount removes its whole sentence and leaves the other.
test.each([
  [true, offer, [/give them a \$20 credit/, /get \$250 when they earn their first \$1,000/]],
  [
    false,
    offer,
    [
      /They get a \$20 credit .* you get a \$15 credit .* first booking over \$150\.$/,
      /get a \$250 credit .* \$1,000/,
    ],
  ],
  [false, { ...offer, friendReward: undefined }, [/^Invite a pool owner/]],
  [true, { ...offer, hostThreshold: undefined }, [/^Invite a friend/]],
])('to a host (%s) who is offered %j, the terms keep to what is known', (isHost, known, sentences) => {
  // Comparing whole arrays also checks the number of sentences and their order.
  expect(writeTerms(isHost, known)).toEqual(sentences.map((pattern) => expect.stringMatching(pattern)));
});

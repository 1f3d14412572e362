import { renderBookingStep } from '@testing/renderBookingStep';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createMarketplace } from '../../../../sandbox/marketplace';
import { sunsetSessions } from '../../../../sandbox/partners/sunsetSessions';
import { SurveyScreen } from './SurveyScreen';

const roof = createMarketplace().world.listings.find(({ type }) => type === 'roofDeck');
const visit = { selectedDate: '2031-07-05', startTime: 15, endTime: 17, adults: 2, lfl: 'low' };
const options = { listingId: roof?.id, params: visit, now: () => new Date('2031-07-04T18:00Z') };

const REFUSAL = 'All fields are required, please submit missing answers.';
const OCCASION = 'What are you celebrating?';
const SONG = 'Which song should play as the sun goes down?';
const answer = (question: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(question), text);

afterEach(() => jest.restoreAllMocks());

test('every question wants an answer before the checkout of a programme that costs something', async () => {
  const { next } = await renderBookingStep(SurveyScreen, options);
  const submit = await screen.findByRole('button', { name: 'Request a spot' });
  answer(OCCASION, 'Forty years ');
  answer(SONG, '  ');
  fireEvent.press(submit);
  expect(await screen.findByText(REFUSAL)).toBeOnTheScreen();
  expect(next()).toBeUndefined();

  answer(SONG, 'Sol');
  fireEvent(screen.getByLabelText(SONG), 'submitEditing');
  expect(next()).toMatchObject({
    name: 'BookingDetailsScreen',
    params: {
      ...visit,
      isPaidPartnership: true,
      surveyResponse: { occasion: 'Forty years ', song: 'Sol' },
      submitCaption: 'Request a spot',
    },
  });
});

test('a free programme takes the answers at once', async () => {
  const free = {
    ...sunsetSessions(''),
    isPriced: false,
    submitCaption: null,
    survey: [{ occasion: OCCASION, song: SONG }],
  };
  const { marketplace } = await renderBookingStep(SurveyScreen, {
    ...options,
    answers: { getActivePartnerships: [{ ...free, id: 7, listingTypeId: 1, survey: [] }, free] },
  });
  const submit = await screen.findByRole('button', { name: 'Join waitlist' });
  answer(OCCASION, 'Rain');
  answer(SONG, 'Sol');
  fireEvent.press(submit);

  const sent = () => marketplace.requests.find(({ operationName }) => operationName === 'bookPool');
  await waitFor(() => expect(sent()).toBeDefined());
  expect(sent()?.variables.data).toMatchObject({
    from: '15:00',
    survey_response: { occasion: 'Rain', song: 'Sol' },
    low_fee_link_hash: 'low',
  });
});

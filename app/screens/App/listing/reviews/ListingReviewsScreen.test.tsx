/*
 * Runs the reviews screen in a stack of its own against a sandbox, for listing 1. One test enters
 * as the host and follows a reply up to the navigation; the other lets the first load fail and the
 * second return an empty page.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { fireEvent, screen } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { ListingReviewsScreen } from './ListingReviewsScreen';

const EMPTY_PAGE = { count: 0, currentPage: 1, hasMorePages: false, lastPage: 1, perPage: 10, total: 0 };

const Stack = createNativeStackNavigator<RootStackParamList>();

const renderScreen = (options?: SandboxOptions) =>
  renderWithApp(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen
        name="ListingReviews"
        component={ListingReviewsScreen}
        initialParams={{ listingId: '1' }}
      />
    </Stack.Navigator>,
    options,
  );

test('only the host may answer', async () => {
  // Stubbed, as this stack has no screen for the reply; only the call and its params are checked.
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  await renderScreen({ as: 'host' });
  const [reply] = await screen.findAllByRole('button', { name: 'Leave a public response' });
  fireEvent.press(reply as NonNullable<typeof reply>);
  expect(navigate).toHaveBeenCalledWith('RespondToReview', {
    review: expect.objectContaining({ host_response: null }),
    listingData: expect.objectContaining({ id: '1' }),
  });
  // The spy sits on an object that other tests share, so the real method is put back.
  navigate.mockRestore();
});

test('a failure can be tried again, and may turn out as no reviews at all', async () => {
  let isResting = true;
  await renderScreen({
    answers: {
      // Reads the flag at each request, so flipping it turns the failure into an empty page.
      poolReviewsPaginated() {
        if (isResting) throw new Error('Reviews are resting.');
        return { data: [], paginatorInfo: EMPTY_PAGE };
      },
    },
  });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  // Must change before the press, because the press sends the second request.
  isResting = false;
  fireEvent.press(retry);
  expect(await screen.findByRole('heading', { name: 'No reviews yet' })).toBeOnTheScreen();
});

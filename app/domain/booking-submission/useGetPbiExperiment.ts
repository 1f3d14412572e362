type Party = { adultGuests?: number };

/** Which invitation a guest gets after booking: only a party of friends has somebody to invite. */
function getPbiExperiment({ adultGuests = 0 }: Party) {
  return adultGuests >= 2 && adultGuests <= 10 ? 'test_three' : 'test_two';
}

const experiment = { getPbiExperiment };

export const useGetPbiExperiment = () => experiment;

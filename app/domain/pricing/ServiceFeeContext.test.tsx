/*
 * Draws two parties and a consumer below one provider and checks which rates reach them from a
 * prepared server answer.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { clientRef } from '@/core/graphql/clientRef';
import { ServiceFeeConsumer, ServiceFeeProvider, useServiceFee } from './ServiceFeeContext';

/**
 * Turns { service_fee: 11 } into one entry with that name, a percentage of 11 and its index as the
 * id.
 */
const rates = (entries: Record<string, number>) => ({
  serviceCharge: Object.entries(entries).map(([name, percentage], id) => ({ id, name, percentage })),
});

/**
 * The pet counts as one of the party: 13 adults make 14, who pay the usual rate, and 14 make 15,
 * who pay the large party's.
 */
function Rate({ adultCount }: { adultCount: number }) {
  const fee = useServiceFee({ adultCount, childrenCount: 0, infantCount: 0, petCount: 1 });
  return <Text>{`${adultCount + 1} pay ${fee}%`}</Text>;
}

function Screen() {
  return (
    <ServiceFeeProvider client={clientRef.client}>
      <Rate adultCount={13} />
      <Rate adultCount={14} />
      {ServiceFeeConsumer(({ referralDiscount }) => (
        <Text>{`A friend brings ${referralDiscount}`}</Text>
      ))}
    </ServiceFeeProvider>
  );
}

test.each([
  [
    { service_fee: 11, large_party_service_fee: 17, referral_credit: 5 },
    ['14 pay 11%', '15 pay 17%', 'A friend brings 5'],
  ],
  // The referral credit is missing: what was there before it counts.
  [{ service_fee: 11 }, ['14 pay 11%', '15 pay 11%', 'A friend brings 0']],
])('the rates %j are told', async (entries, texts) => {
  await renderWithApp(<Screen />, { answers: rates(entries) });
  for (const text of texts) expect(await screen.findByText(text)).toBeTruthy();
});

/*
 * Fetches the marketplace's rates and shares them through a context with the screens below the
 * provider. The provider starts with zeros and merges in what arrives, so screens draw at once and
 * again when the rates are there. A failure is logged and not thrown.
 */
import { type ComponentType, createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import type { clientRef } from '@/core/graphql/clientRef';
import type { ServiceChargeQuery, ServiceChargeQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { ownErrors } from '@/core/graphql/ownErrors';
import { Logger } from '@/core/logging/Logger';
import { BookingService } from '@/domain/bookings/BookingService';

const serviceChargeQuery: TypedDocumentNode<ServiceChargeQuery, ServiceChargeQueryVariables> = gql`
  query serviceCharge {
    serviceCharge {
      id
      name
      percentage
    }
  }
`;

/**
 * Partial, because the provider may have no client; the loader checks for the query method before
 * it asks.
 */
type Client = Partial<NonNullable<(typeof clientRef)['client']>>;

/** The marketplace's rates, in percent. */
type ServiceFees = { serviceCharge: number; largePartyServiceCharge?: number; referralDiscount: number };

const ServiceFeeContext = createContext<ServiceFees>({ serviceCharge: 0, referralDiscount: 0 });
export default ServiceFeeContext;

/** Missing rates stay as they were: the screens go on without them. */
async function getServiceFeeInfo(client: Client, update: (fees: Partial<ServiceFees>) => void) {
  try {
    if (!client.query) throw new Error('There is no client to ask for the service fees.');
    const { data } = await client.query({
      query: serviceChargeQuery,
      fetchPolicy: 'network-only',
      context: ownErrors.context,
    });
    const find = (name: string) => data?.serviceCharge.find((entry) => entry.name === name)?.percentage;
    // A missing service fee counts as 0, and a missing rate for large parties falls back to the
    // usual one. Both are stored before the credit is looked for, so an answer with just a
    // service_fee of 11 still gives 11 and 11, keeps the known credit and logs an error.
    const serviceCharge = find('service_fee') ?? 0;
    update({ serviceCharge, largePartyServiceCharge: find('large_party_service_fee') ?? serviceCharge });
    const referralDiscount = find('referral_credit');
    if (referralDiscount === undefined) throw new Error('The service fees lack the referral credit.');
    update({ referralDiscount });
  } catch (error) {
    Logger.error(error);
  }
}

/**
 * One shared object: a new one at each drawing would change the effect's dependency and start the
 * loading again.
 */
const NO_CLIENT = {};

type ProviderProps = { children: ReactNode; client?: Client };

/** Loads the rates once for the screens below it. */
export function ServiceFeeProvider({ children, client = NO_CLIENT }: ProviderProps) {
  const [fees, setFees] = useState<ServiceFees>({
    serviceCharge: 0,
    largePartyServiceCharge: 0,
    referralDiscount: 0,
  });
  useEffect(() => {
    // Cleared on unmounting or when the client changes, so that a late answer from an old client
    // is dropped.
    let isCurrent = true;
    void getServiceFeeInfo(client, (loaded) => isCurrent && setFees((known) => ({ ...known, ...loaded })));
    return () => {
      isCurrent = false;
    };
  }, [client]);
  return <ServiceFeeContext value={fees}>{children}</ServiceFeeContext>;
}

/** Draws a component with the rates as its properties. */
export function ServiceFeeConsumer(Component: ComponentType<ServiceFees>) {
  // Called as a function and not used as an element. A component written inline is a new type at
  // each drawing of the caller, so it would lose its own state.
  return <ServiceFeeContext.Consumer>{(fees) => <Component {...fees} />}</ServiceFeeContext.Consumer>;
}

type Party = { adultCount: number; childrenCount: number; infantCount: number; petCount: number };

/** The rate that a party pays: large ones have their own. */
export function useServiceFee({ adultCount, childrenCount, infantCount, petCount }: Party) {
  const { serviceCharge, largePartyServiceCharge } = useContext(ServiceFeeContext);
  return BookingService.getServiceCharge(
    adultCount,
    childrenCount,
    infantCount,
    petCount,
    serviceCharge,
    largePartyServiceCharge as number,
  );
}

/*
 * Types the opt-in routes and shares the listing, its wording and the way to close between the
 * steps through one context.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { createContext, use } from 'react';
import type { GetListingImagesQuery } from '@/core/graphql/generated';

export type OptInRoutes = { OptInIntro: undefined; OptInNeedMoreTime: undefined; OptInDateSet: undefined };
export type OptInProps<Name extends keyof OptInRoutes> = StackScreenProps<OptInRoutes, Name>;

/**
 * Without null, so whoever provides the flow must have a loaded listing first.
 */
type OptInListing = NonNullable<GetListingImagesQuery['poolPublic']>;

type Flow = {
  listing: OptInListing;
  /** "pool", "court", "space" … */
  arena: string;
  close(): void;
};

/**
 * The undefined default lets `useOptInFlow` notice a missing provider and throw.
 */
export const OptInFlowContext = createContext<Flow | undefined>(undefined);

export function useOptInFlow() {
  const flow = use(OptInFlowContext);
  if (!flow) throw new Error('This step stands outside its flow.');
  return flow;
}

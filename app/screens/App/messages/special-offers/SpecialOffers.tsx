import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { MakeOffer } from './MakeOffer';
import type { SpecialOffersRoutes } from './OfferRoutes';
import { OpenOffer } from './OpenOffer';
import { openOfferOf } from './startOffer';

/** The offer that waits for its guest's answer, or else a new one. */
export function SpecialOffers() {
  const { params } = useRoute<RouteProp<SpecialOffersRoutes, 'SpecialOffer'>>();
  const [offer] = useState(() => openOfferOf(params));
  return offer && !params.isReplacement ? <OpenOffer {...params} offer={offer} /> : <MakeOffer {...params} />;
}

/** Where the membership is offered: inside a booking's checkout, in a promotion, or on the membership's own page. */
export type TouchpointScreen = 'checkout' | 'upsell' | 'details';

export type PassOption = 'Nivlo' | 'Premium';

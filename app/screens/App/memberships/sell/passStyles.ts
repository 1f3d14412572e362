import { colors } from 'korvane';
import type { TouchpointScreen } from './TouchpointScreen';

type Colours = readonly [string, string];

/** The ground of the offer, from top to bottom. */
export const offerBackground: Record<'nivlo' | 'premium', Colours> = {
  nivlo: ['#4F25CC', '#20027B'],
  premium: [colors['pass-promotion-gradient-start'], colors['pass-promotion-gradient-end']],
};

/** The colours of the button that buys a pass: its fill, and the old price that urges. */
interface PassStyle {
  getGradientColors(): Colours;
  getUrgencyColor(): string;
}

export class PremiumPass implements PassStyle {
  constructor(private readonly touchpointScreen: TouchpointScreen) {}

  getGradientColors(): Colours {
    return ['#002548', '#002548'];
  }

  getUrgencyColor() {
    return this.touchpointScreen === 'upsell' ? '#6EFF70' : '#EFFF43';
  }
}

export class NivloPass implements PassStyle {
  getGradientColors(): Colours {
    return ['#0099FF', '#0099FF'];
  }

  getUrgencyColor() {
    return '#FFF947';
  }
}

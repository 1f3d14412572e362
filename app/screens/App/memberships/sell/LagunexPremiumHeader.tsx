/*
 * Draws the picture, the title and the optional description at the head of an offer or of the
 * success message. `isSuccess` is decided first; without it, a checkout names the savings on the
 * booking, and the other touchpoints describe the pass in general terms. `nivloMode` then picks
 * the pass within the chosen set of words, as well as the picture.
 */
import { evenLines, LinearGradient, presets, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { Localization } from '@/core/localization/Localization';
import { offerBackground } from './passStyles';
import type { TouchpointScreen } from './TouchpointScreen';

const GENERAL = {
  premium: {
    title: 'Premium Pass',
    description:
      'Beat the heat and save money this summer as a Premium member on Lagunex. Benefits apply to all bookings.',
  },
  nivlo: {
    title: 'Nivlo Pass',
    description:
      'Escape the cold and save money during the fall and winter as an Nivlo Pass member. Benefits apply to Nivlos only.',
  },
};

const WELCOME = {
  premium: {
    title: 'Welcome to Lagunex Premium!',
    description: 'Enjoy your premium member only benefits.',
  },
  nivlo: { title: "You've got the Nivlo Pass!", description: 'Enjoy your membership benefits.' },
};

/**
 * The listing's country sets the currency: 15 with 'CA' gives "Get CAD $15 off this booking with
 * Lagunex Premium" to a guest in Australia. `description` is spelled out as undefined so that this
 * result has the same keys as a `GENERAL` entry and both can be destructured alike.
 */
const getSavingsText = (kind: keyof typeof GENERAL, savings: number, countryCode?: string) => ({
  title: `Get ${Localization(countryCode).formatCurrency(savings)} off this booking with Lagunex ${kind === 'nivlo' ? 'Nivlo' : 'Premium'}`,
  description: undefined,
});

type Props = {
  /** Welcomes a new member in place of the offer's words. */
  isSuccess?: boolean;
  touchpointScreen?: TouchpointScreen;
  /** Of the booking that is being checked out, in currency units. */
  savings?: number;
  /** Of its listing. */
  countryCode?: string;
  nivloMode?: boolean;
};

export function LagunexPremiumHeader({
  isSuccess = false,
  touchpointScreen = 'checkout',
  savings = 25,
  countryCode,
  nivloMode = false,
}: Props) {
  const kind = nivloMode ? 'nivlo' : 'premium';
  // The default touchpoint is the checkout, so a caller that names none gets the savings title.
  const offer = touchpointScreen === 'checkout' ? getSavingsText(kind, savings, countryCode) : GENERAL[kind];
  const { title, description } = isSuccess ? WELCOME[kind] : offer;

  // The savings title has no description, so the second text is left out instead of leaving an
  // empty line with a margin. The title's top margin follows the touchpoint, and the colours
  // follow `isSuccess`, since the offer has a coloured background.
  return (
    <View style={[styles.column, isSuccess && styles.aboveButton]}>
      {nivloMode ? <NivloPicture /> : <LagunexSvg icon="LagunexPremium" />}
      <Typography
        role="heading"
        variant="title"
        size="lg"
        weight="extrabold"
        color={isSuccess ? 'text-primary' : 'white'}
        style={[styles.centred, evenLines, touchpointScreen === 'checkout' ? styles.farther : styles.near]}
      >
        {title}
      </Typography>
      {!!description && (
        <Typography
          weight={isSuccess ? 'regular' : 'semibold'}
          color={isSuccess ? 'text-secondary' : 'text-on-inverse-secondary'}
          style={[styles.centred, evenLines, styles.near]}
        >
          {description}
        </Typography>
      )}
    </View>
  );
}

/** A hot tub under the winter sky: what the Nivlo pass is for. */
function NivloPicture() {
  // The gradient is the sky behind the drawing, and its `overflow: 'hidden'` cuts the drawing to
  // the rounded corners.
  return (
    <LinearGradient colors={offerBackground.nivlo} style={styles.picture}>
      <LagunexSvg icon="NivloNew" width="100%" height="100%" />
    </LinearGradient>
  );
}

/**
 * The picture takes half the width up to 220, where the ratio of 166 to 110 gives a height of
 * about 146.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  aboveButton: { paddingBottom: presets[2] },
  centred: { textAlign: 'center' },
  near: { marginTop: presets[2] },
  farther: { marginTop: presets[3] },
  picture: {
    width: '50%',
    maxWidth: 220,
    aspectRatio: 166 / 110,
    borderRadius: 10,
    overflow: 'hidden',
  },
});

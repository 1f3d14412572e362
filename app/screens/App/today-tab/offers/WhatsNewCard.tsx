/*
 * Draws one offer and decides what a press on it does. The premium offer is handed to the shared
 * membership card, while the others are laid out here with texts, a picture and a chevron. Both
 * kinds send their press through the same function, which lets the caller act first and then goes
 * by the content's action. Ways to the Profile tab pass through an account gate before they
 * navigate.
 */
import { colors, evenLines, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/components/icon/findDrawing';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { UserAccountProfileDetailsFormViewedEnteredFrom } from '@/core/analytics/plan/enums';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import { PremiumOrNewOrNivloPass } from '@/domain/memberships/promotion/PremiumOrNewOrNivloPass';
import { SnoozeButton } from '@/domain/memberships/promotion/SnoozeButton';
import { PromoCard } from '@/domain/referrals/promo-card/PromoCard';

/**
 * What a card says and where it leads. Several fields matter to one kind of card only, as noted on
 * them.
 */
export type WhatsNewContent = {
  label?: string;
  title: string;
  description: string;
  graphic?: IconName;
  /** Also the name under which the card is snoozed. */
  action: 'get-premium' | 'get-nivlo' | 'earn-credits';
  /** What an invited friend gets, on a gift card. Null while it is not known. */
  giftAmount?: number | null;
  /**
   * One colour, or at least two for a gradient. The premium card can draw a gradient; the others
   * take its first colour.
   */
  backgroundColor?: string | readonly [string, string, ...string[]];
  /**
   * Read for the premium card, where it wins over reorder.
   */
  graphicPosition?: 'left' | 'right';
  whiteText?: boolean;
  /**
   * Read for the premium card only.
   */
  showNewTag?: boolean;
};

type Props = {
  content: WhatsNewContent;
  cardWidth: number;
  /**
   * For places where the offer cannot be snoozed, such as a sheet with a close control of its own.
   */
  hideClose?: boolean;
  /** Puts the graphic before the texts. */
  reorder?: boolean;
  /** Runs before the card's own action: the place to close a sheet. */
  beforeAction?(): void;
  /**
   * Reaches the premium card only; the others ignore it.
   */
  isLoading?: boolean;
  /** Replaces the way to the Profile tab's offer. */
  onGetPremiumPress?(): void;
};

/**
 * Asks for a mobile number before the membership offer. Kept outside the component, so it is the
 * same object on each render.
 */
const GATE = {
  profileCompletionEnteredFrom: UserAccountProfileDetailsFormViewedEnteredFrom.StandardOnboarding,
  requiredKeys: ['mobile_number' as const],
};

const PREMIUM_BACKGROUND = '#1F69D8';

/** An offer of the Home tab, which a press takes up and its close control hides for a week. */
export function WhatsNewCard({
  content,
  cardWidth,
  hideClose = false,
  reorder = false,
  beforeAction,
  isLoading,
  onGetPremiumPress,
}: Props) {
  const navigation = useAppNavigation();
  const { onNeedsAuthOrCompletion } = useNeedsAuth(GATE);
  const { action, label, title, description, graphic, backgroundColor, whiteText, showNewTag } = content;

  // The navigation is handed to the gate as a callback instead of being run here, so the gate
  // decides when it goes ahead.
  const openMembership = (lagunexPremiumType: 'Premium' | 'Nivlo') =>
    onNeedsAuthOrCompletion(() =>
      navigation.navigate('GuestView', {
        screen: 'ProfileTab',
        params: { autoOpenLagunexPremium: true, lagunexPremiumType },
      }),
    );

  // The caller's step comes first, so a sheet can begin to close before the screen changes. The
  // invitation opens without the gate. A caller's own premium handler also replaces the gate, and
  // has no effect on the nivlo offer.
  function act() {
    beforeAction?.();
    if (action === 'earn-credits') navigation.navigate('Invite');
    else if (action === 'get-nivlo') openMembership('Nivlo');
    else if (onGetPremiumPress) onGetPremiumPress();
    else openMembership('Premium');
  }

  if (action === 'get-premium') {
    // An explicit position wins. Without one the graphic stands on the right, or on the left when
    // reorder is set.
    const position = content.graphicPosition ?? (reorder ? 'left' : 'right');
    // The membership card is given a list of colours, so a single one is doubled into a gradient
    // that does not change. Without a colour both ends are the standard blue.
    const solid = typeof backgroundColor === 'string' ? backgroundColor : PREMIUM_BACKGROUND;
    return (
      <View style={[styles.box, { width: cardWidth }]}>
        <PremiumOrNewOrNivloPass
          content={{
            action,
            label,
            title,
            description,
            graphicLeft: position === 'left' ? graphic : undefined,
            graphicRight: position === 'right' ? graphic : undefined,
            backgroundColor: typeof backgroundColor === 'object' ? backgroundColor : [solid, solid],
            whiteText,
            showNewTag,
          }}
          hideClose={hideClose}
          isLoading={isLoading}
          onSelect={act}
          style={styles.fill}
        />
      </View>
    );
  }

  // Plain cards have one flat background: the first colour of a gradient, or the light blue set
  // below when there is none.
  const background = typeof backgroundColor === 'object' ? backgroundColor[0] : backgroundColor;
  // Made once and placed before or after the texts, depending on reorder.
  const picture = <WhatsNewGraphic content={content} />;

  return (
    <View style={[styles.box, { width: cardWidth }]}>
      <Touchable
        pressedOpacity={0.9}
        onPress={act}
        style={[styles.card, { backgroundColor: background ?? colors['blue-50'] }]}
      >
        {reorder && picture}
        <View style={styles.texts}>
          {!!label && (
            <Text preset="subheadline-small" weight="bold" color="blue" style={styles.label}>
              {label}
            </Text>
          )}
          <Text preset="subheadline" weight="bold" color={whiteText ? 'white' : undefined}>
            {title}
          </Text>
          <Text
            preset="caption"
            color={whiteText ? 'white' : 'secondary'}
            textBreakStrategy="balanced"
            style={evenLines}
          >
            {description}
          </Text>
        </View>
        {!reorder && picture}
        <LagunexSvg icon="ChevronRight" color={whiteText ? colors.white : colors['blackAlpha-full']} />
      </Touchable>
      {/* Beside the card, not in it: a screen reader cannot reach a button within a button. */}
      {!hideClose && <SnoozeButton name={action} title={title} />}
    </View>
  );
}

/**
 * For an invitation, undefined and null differ: 15 or null draws the gift card, with null for an
 * amount not yet known, while undefined falls through to the graphic. A gift therefore wins over a
 * graphic when both are given.
 */
function WhatsNewGraphic({ content: { action, giftAmount, graphic } }: Pick<Props, 'content'>) {
  if (action === 'earn-credits' && giftAmount !== undefined)
    return <PromoCard giftAmount={giftAmount} size="compact" />;
  return graphic ? <LagunexSvg icon={graphic} /> : null;
}

/**
 * The box must not shrink, or two cards in a row would be squeezed into the window instead of
 * scrolling. The texts take the width that the picture and chevron leave.
 */
const styles = StyleSheet.create({
  box: { flexShrink: 0, marginVertical: verticalSpacing.medium },
  // Two offers side by side are of one height.
  fill: { flexGrow: 1 },
  card: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: horizontalSpacing.medium,
    paddingHorizontal: horizontalSpacing.medium,
    paddingVertical: verticalSpacing.midLarge,
    borderRadius: moderateScale(radius.lg),
  },
  texts: { flex: 1, gap: 4 },
  label: { textTransform: 'uppercase' },
});

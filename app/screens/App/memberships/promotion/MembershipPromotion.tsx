/*
 * Gives the offer's words to the shared promotion card in a fixed look, leaving the caller to
 * decide the tag, the loading state and what a press does.
 */
import { colors } from 'korvane';
import { PremiumOrNewOrNivloPass } from '@/domain/memberships/promotion/PremiumOrNewOrNivloPass';
import { SUMMER_PASS_GRAPHIC } from '@/domain/memberships/promotion/PromotionGraphic';

type Props = {
  title: string;
  description: string;
  /**
   * Travels inside content, unlike isLoading; the Profile tab sets it for a guest once loading is
   * over.
   */
  showNewTag?: boolean;
  isLoading?: boolean;
  onSelect(): void;
};

/** The way to the membership, with the words of the current offer. */
export const MembershipPromotion = ({ title, description, showNewTag, isLoading, onSelect }: Props) => (
  <PremiumOrNewOrNivloPass
    content={{
      action: 'select-pass',
      title,
      description,
      graphicLeft: SUMMER_PASS_GRAPHIC,
      backgroundColor: [colors['pass-promotion-gradient-start'], colors['pass-promotion-gradient-end']],
      whiteText: true,
      showNewTag,
    }}
    hideClose
    showSummerPass
    isLoading={isLoading}
    onSelect={onSelect}
  />
);

import type { useSummerPass } from '@/domain/memberships/offer/useSummerPass';

export type SummerPassData = Pick<
  ReturnType<typeof useSummerPass>,
  'mobileBanner' | 'title' | 'description' | 'summerPassProps'
>;

type Props = { summerPassData: SummerPassData };

/** Up to two offers, each of which can be closed for a week. */
export function TodayInformationWhatsNew({ summerPassData }: Props) {
  void summerPassData;
  return null;
}

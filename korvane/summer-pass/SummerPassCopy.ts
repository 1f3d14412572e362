/**
 * Describes the texts of the two versions of the pass and answers two questions about them: which
 * copy belongs to the selected version, and whether just one version is on offer. Either copy may
 * be null or missing, and both mean "not on offer".
 */
export type SummerPassVersion = 'summer' | 'monthly';

export type EarlyBirdSpecialCopy = { title: string; percentOff: number; description: string };

/** All that is shown of one version. Prices too are finished texts. */
export type SummerPassCopy = {
  emoji: string;
  modalTitle: string;
  benefitsText: string;
  perks?: readonly string[] | null;
  /** Of the option card. */
  title: string;
  price: string;
  discountedPrice?: string | null;
  saleText?: string | null;
  buttonCopy: string;
  discountedButtonCopy?: string | null;
  disclaimerCopy: string;
  earlyBirdSpecial?: EarlyBirdSpecialCopy | null;
};

/** The versions on offer. */
export type SummerPassCopies = {
  passCopy?: SummerPassCopy | null;
  monthlyCopy?: SummerPassCopy | null;
};

export type SummerPassSelection = SummerPassCopies & { selectedVersion: SummerPassVersion };

export function getShownCopy({ selectedVersion, passCopy, monthlyCopy }: SummerPassSelection) {
  // Turns null into undefined, so callers have one empty value to handle.
  return (selectedVersion === 'summer' ? passCopy : monthlyCopy) ?? undefined;
}

export function findOnlyVersion({ passCopy, monthlyCopy }: SummerPassCopies): SummerPassVersion | undefined {
  if (passCopy && !monthlyCopy) return 'summer';
  if (monthlyCopy && !passCopy) return 'monthly';
  // Reached both when two versions are on offer and when none is; neither case forces a selection.
  return undefined;
}

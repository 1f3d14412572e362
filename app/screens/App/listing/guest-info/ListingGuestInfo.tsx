type Props = {
  onOpenHostProfile(): void;
  showMonthlyPoolPassesRow: boolean;
  onPressMonthlyPoolPasses?(): void;
};

export function ListingGuestInfo(_props: Props) {
  return null;
}

/*
 * Lays out a pass as an option card, with an optional note and one status row for each entry, and
 * hands the remaining props on to the card.
 */
import { Text } from 'korvane';
import { OptionCard, type OptionCardProps } from '@/domain/payments/options/OptionCard';
import { PassIcon } from './PassIcon';
import { type Status, StatusRow } from './StatusRow';

/**
 * Picture and children are left out because this card fills them itself.
 */
type Props = Omit<OptionCardProps, 'picture' | 'children'> & {
  isGray?: boolean;
  note?: string;
  /**
   * The row field of each entry serves as its React key, so it must differ within one list.
   */
  rows: Status[];
};

/** A pass that the guest has, and what it does for the booking. */
export function OwnPassCard({ isGray, note, rows, ...card }: Props) {
  return (
    <OptionCard {...card} picture={<PassIcon isGray={isGray} />}>
      {!!note && (
        <Text preset="caption" color="secondary">
          {note}
        </Text>
      )}
      {rows.map((each) => (
        <StatusRow key={each.row} {...each} />
      ))}
    </OptionCard>
  );
}

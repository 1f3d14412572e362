type Flag = boolean | number | null;

type Verification = {
  passport_drive_url?: string | null;
  img_id_approved?: Flag;
  pool_proof_url?: string | null;
  img_proof_approved?: Flag;
  successful_booking?: Flag;
};

/** A user's grade, by identity, proof of the space and a first booking. `strict` counts only approved documents. */
export function getVerifiedPluses(
  verifications: readonly (Verification | null | undefined)[] | null | undefined,
  isHost: boolean,
  strict = false,
): '' | '+' | '++' {
  const record = verifications?.[0];
  if (!record) return '';
  const points = [
    record.passport_drive_url && (!strict || record.img_id_approved),
    isHost && record.pool_proof_url && (!strict || record.img_proof_approved),
    record.successful_booking,
  ].filter(Boolean).length;
  if (points === 3) return '++';
  return points === 2 ? '+' : '';
}

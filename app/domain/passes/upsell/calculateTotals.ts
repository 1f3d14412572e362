type Hours = { hourlyPrice?: number | null; hoursPerMonth?: number | null };

/** What a month of hours costs with the discount (`total`), and bought one by one (`totalHours`). */
export function calculateTotals(pass: Hours | null | undefined, discountPercent: number) {
  const totalHours = (pass?.hourlyPrice ?? 0) * (pass?.hoursPerMonth ?? 0);
  return { total: (totalHours * (100 - discountPercent)) / 100, totalHours };
}

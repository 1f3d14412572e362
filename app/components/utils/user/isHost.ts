type WithRoles = { roles?: readonly ({ name?: string | null } | null)[] | null };

/** Only the first role counts. */
export const isHost = (user: WithRoles | null | undefined) =>
  user?.roles?.[0]?.name?.toLowerCase() === 'host';

type Talked = { user: { id: string }; poolPrivate: { user: { id: string } } };

/** Which of the two who talk about a booking the viewer is. Where the listing is gone, the host is who didn't book. */
export const isHostOf = ({ user: guest, poolPrivate: { user: host } }: Talked, viewerId?: string) =>
  !!viewerId && (host.id ? host.id === viewerId : guest.id !== viewerId);

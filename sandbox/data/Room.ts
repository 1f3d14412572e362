/** The conversation of two people, about whatever they book with each other. */
export interface Room {
  id: number;
  userIds: [number, number];
}

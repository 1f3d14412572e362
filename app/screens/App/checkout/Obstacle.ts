/** Why the booking can't go out, and the link that leads on. */
export type Obstacle = { words: string; way: string; onPress(): void };

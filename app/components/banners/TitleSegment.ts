/** A piece of a title. Only a highlighted one can be pressed. */
export type TitleSegment = { text: string; highlighted?: boolean; onPress?(): void };

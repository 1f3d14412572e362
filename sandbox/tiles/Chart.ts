/** "latitude,longitude latitude,longitude …": a few true points, between which the drawing finds its own way. */
export type Course = string;

/** By name, which also seeds an outline's irregularities. */
export type Courses = Record<string, Course>;

export interface StreetPlan {
  /** Degrees clockwise from north. */
  angle: number;
  /** Metres between through streets. */
  spacing: number;
  /** 0 is a surveyor's grid, 1 follows the lie of the land. */
  bend: number;
  /** Hillsides with more gardens than houses. */
  leafy?: boolean;
  /** No streets between the main roads. */
  mainOnly?: boolean;
}

/** What the map knows of one part of the world. */
export interface Chart {
  /** Land; what lies outside all of it is sea. */
  shores?: Courses;
  lakes?: Courses;
  /** Dug, and so straighter than lakes. */
  marinas?: Courses;
  /** Land within a lake. */
  islets?: Courses;
  rivers?: Record<string, [metresWide: number, Course]>;
  piers?: Courses;
  mountains?: Courses;
  parks?: Courses;
  airfields?: Courses;
  runways?: Course[];
  /** Later ones lie over earlier ones. */
  districts?: Record<string, [StreetPlan, Course]>;
  /** By the number on their signs; what follows a blank only tells stretches apart. */
  freeways?: Courses;
  avenues?: Courses;
  /** "Name latitude,longitude; …" by the zoom from which they show. Earlier ones win the room. */
  towns?: Record<number, string>;
  parkNames?: Record<number, string>;
  waterNames?: Record<number, string>;
}

/** How the prices of a search's matches are spread. */
export type HistogramData = {
  /** `y` listings cost between `x_min` and `x_max`. */
  data_points: { x_min: number; x_max: number; y: number }[];
  initial_x_min_selection?: number | null;
  initial_x_max_selection?: number | null;
  x_min: number;
  x_max: number;
  y_max: number;
};

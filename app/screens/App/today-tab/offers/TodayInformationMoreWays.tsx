/** Pictures of what a guest could do, each of which opens Explore on it. */
export function TodayInformationMoreWays() {
  return null;
}

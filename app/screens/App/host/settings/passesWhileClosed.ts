/** Said wherever a host closes for a while, or for longer. */
export const passesWhileClosed =
  "Passes can't be used on these days. If you close for more than two weeks, members have to buy them again.";

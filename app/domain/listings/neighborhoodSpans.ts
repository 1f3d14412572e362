/** For a map, in degrees: a listing's neighborhood and what lies around it. */
export const neighborhoodSpans = { latitudeDelta: 0.04864195044303443, longitudeDelta: 0.040142817690068 };

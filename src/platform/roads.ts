interface Place {
  latitude: number;
  longitude: number;
}

/** How long the road to the airport is from a place, in words. The key is that of the distance service. */
type EstimateRoad = (from: Place, apiKey: string) => Promise<string>;

let estimate: EstimateRoad | undefined;

/** A build that has a distance service puts it in place; without one nobody is told of the traffic. */
// Kept, though nothing uses it yet.
export const provideRoads = (service?: EstimateRoad): void => {
  estimate = service;
};

export const readRoads = (): EstimateRoad | undefined => estimate;

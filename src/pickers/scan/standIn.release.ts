/** None in a release: a traveller scans with the camera, or types into the form. */
export const loadStandIn = null;

/** The forms are one download, for check-in and for a trip's own stack. */
export const loadDocuments = () => import('./Documents');

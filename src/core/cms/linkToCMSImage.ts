import { BASEURL, ConfigManager } from '../config/urls';

/** The full address of a picture that the CMS names by its path; empty without one. */
export const getLinkToCMSImage = (path = ''): string =>
  path && ConfigManager.getURL(BASEURL.CMS_URL) + path.replace('/cms/', '');

/** Icons of the trip's menu. */
export const menuImages = {
  share: 'SystemControlsLinkout24',
  refresh: 'SystemControlsRefresh16',
  remove: 'SystemControlsTrashProfile',
};

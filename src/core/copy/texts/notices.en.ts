export const noticesEn = {
  GENERAL_LOADER_LOADING: 'Loading',
} as const;

import { ProfileHub } from '@/loyalty/hub/ProfileHub';
import { profileFlow } from '@/profile/profileFlow';

/** The hub and the screens of the profile by their routes. They are one download: reach this file only through `import()`. */
export const memberScreens = { ...profileFlow, ProfileTabs: ProfileHub, ProfileHub };

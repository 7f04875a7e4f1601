import { Backdrop } from './Backdrop';
import { TabToCome } from './TabToCome';

/** The root of the Profile tab, until members can log in. */
export const ProfileView = () => (
  <Backdrop picture={require('./pictures/profile.jpg')}>
    <TabToCome title="GLOBAL_BOTTOM_NAV_PROFILE" />
  </Backdrop>
);

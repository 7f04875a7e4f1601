import { Backdrop } from '../Backdrop';
import { TabToCome } from '../TabToCome';

const TEST_IDS = {
  screen: 'booker_pnl_bookerWrapper',
  picture: 'booker_img_backgroundImage',
  gradient: 'booker_pnl_backgroundGradient',
};

/** Where a booking starts; the search form takes the place of the notice. */
export const Booker = () => (
  <Backdrop picture={require('../pictures/booker.jpg')} testIDs={TEST_IDS}>
    <TabToCome title="GLOBAL_BOTTOM_NAV_BOOKING" />
  </Backdrop>
);

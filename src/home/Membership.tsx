import LoginComponent from '@/account/home-card/LoginComponent';
import { useNearestTrip } from './trip/useNearestTrip';

/** What the loyalty programme gives, for guests; without a trip the header of the page has the buttons already. */
export default function Membership() {
  return <LoginComponent hasButtons={useNearestTrip() !== null} />;
}

import { ManageSeatsStack } from '@/seatmap/manage-seats/ManageSeatsStack';
import { SeatmapDetailPassengerModal } from '@/seatmap/manage-seats/SeatmapDetailPassengerModal';

/** The seats of a booked trip, which are one download. */
export const seatFlow = {
  Stack: () => <ManageSeatsStack />,
  PassengerModal: SeatmapDetailPassengerModal,
};

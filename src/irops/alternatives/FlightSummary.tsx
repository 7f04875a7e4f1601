import { NotBuiltYet } from '@/design-system/components/screens/NotBuiltYet';

export const FlightSummary = () => <NotBuiltYet />;

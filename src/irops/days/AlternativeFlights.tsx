import { NotBuiltYet } from '@/design-system/components/screens/NotBuiltYet';

export const AlternativeFlights = () => <NotBuiltYet />;

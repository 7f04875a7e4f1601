import { NotBuiltYet } from '@/design-system/components/screens/NotBuiltYet';

export default function RedemptionsStack() {
  return <NotBuiltYet />;
}
